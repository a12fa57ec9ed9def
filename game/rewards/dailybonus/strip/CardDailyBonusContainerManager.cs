namespace Rackmoor;

/// <summary>Lays out the days: up to three that are over, today and tomorrow, each over its mirror image in the floor.</summary>
internal static class CardDailyBonusContainerManager
{
    public const int MaxYesterdayCards = 3;

    /// <summary>From one day to the next.</summary>
    public const float CardWidth = 402;

    private const float Y = -28;

    /// <summary>So far below a card lies its image.</summary>
    private const float Mirror = DailyBonusAnimationCard.Height + 24;

    /// <param name="streak">Today included.</param>
    public static int CountPastDays(int streak) => Math.Clamp(streak - 1, 0, MaxYesterdayCards);

    /// <param name="settings">The first of the days stands at 0.</param>
    /// <param name="isMirror">Upside down, in the floor.</param>
    public static SceneNode Compose(ConsecutiveRewardAnimationSettings settings, bool isMirror)
    {
        var strip = new SceneNode(isMirror ? "Mirrors" : "Days", Place.Centre(0, 0));
        var past = CountPastDays(settings.Streak);
        for (var i = 0; i < past; i++)
        {
            var day = settings.Streak - past + i;
            strip.Add(DailyBonusAnimationCard.CreatePast(day, RewardBoxVisual.Values.Find(DailyBonusRewardHandler.GetBoxName(day))?.Sprite, PlaceOf(i, isMirror)));
        }

        strip.Add(DailyBonusAnimationCard.CreateTomorrow(settings.TomorrowBoxSprite, PlaceOf(past + 1, isMirror)));

        // Its light falls on its neighbours.
        strip.Add(DailyBonusAnimationCard.CreateToday(settings.TodayBoxSprite, PlaceOf(past, isMirror)));
        foreach (var day in strip.Children)
        {
            // They move.
            day.FindChild(DailyBonusAnimationCard.Tick)?.IsActive = !isMirror;
        }

        return strip;
    }

    private static RectTransform PlaceOf(int day, bool isMirror)
    {
        var place = Place.Centre(DailyBonusAnimationCard.Width, DailyBonusAnimationCard.Height, day * CardWidth, isMirror ? Y - Mirror : Y);
        place.LocalScale = new(1, isMirror ? -1 : 1, 1);
        return place;
    }
}
