/*
 * Shows the days of the period and lets the player collect the one that is due. OnStart fills the
 * cards from DailyBonusOperation, and UpdateCardStatus gives each its state by comparing its index
 * with the number of days already collected. A gift that is ready at the start is collected
 * through Film.OnRewarded; one that becomes ready while the screen is open is noticed by OnUpdate
 * and collected by the click itself. Both ways end in OnPrizeCollected, which closes the screen.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The calendar: seven gifts, the last one larger. Today's costs a film, or nothing for who waited here for midnight.</summary>
public sealed class SevenDayLoginRewardsScreen : Popup
{
    private const int MaxColumns = 3;
    private const float Width = 220;
    private const float Height = 264;
    private const float Gap = 20;
    private const float RowGap = 16;

    private readonly SevenDayLoginRewardCard[] cards;

    /// <summary>It counts down.</summary>
    private SevenDayLoginRewardCard? nextUnlockCard;

    /// <summary>
    /// Six small cards fill two rows of three: i = 4 is column 1, row 1, at x = -400 + 240 = -160
    /// and y = 118 - 280 = -162. The large one is as high as both rows with their gap, 544, and its
    /// y of -22 is midway between 118 and -162.
    /// </summary>
    private SevenDayLoginRewardsScreen() => cards =
    [
        .. Enumerable.Range(0, DailyBonusOperation.PeriodDurationInDays - 1).Select(i => Create(isLarge: false, Place.Centre(Width, Height, -400 + i % MaxColumns * (Width + Gap), 118 - i / MaxColumns * (Height + RowGap)))),
        Create(isLarge: true, Place.Centre(300, 2 * Height + RowGap, 362, -22)),
    ];

    private static DailyBonusOperation Bonus => StartUp.Instance.dailyBonus;

    private static RewardedVideoAd Film => RewardedVideoAd.DailyRewardedVideo;

    public static SceneNode Compose()
    {
        var screen = new SevenDayLoginRewardsScreen();
        // A click beside the panel closes the screen; inside has no handler and keeps clicks on
        // the panel from doing so.
        var (outside, inside) = (new NonDrawingButton(), new NonDrawingButton());
        outside.onClicked += _ => screen.ClosePopup();
        return PopupScreen.Create(
            screen,
            new SceneNode("Outside", Place.Fill()) { new NonDrawingGraphic(), outside },
            new SceneNode("Rays", Place.Centre(1900, 1900)) { new TurningRays { Color = Color.Hex("#FFC85A").WithAlpha(0.4f) } },
            new SceneNode("Panel", Place.Centre(1120, 660, 0, -20))
            {
                new Image { Picture = PanelFrame.Orange },
                inside,
                screen.cards.Select(card => card.Node),
                new[] { -462, -372, 372, 462 }.Select(x => new SceneNode("Ring", Place.Centre(112, 112, x, 330)) { new Image { Picture = new CalendarRing(), IsHitTarget = false } }),
                Ribbon.Create(LocalizationKeys.DAILY_BONUS_RIBBON_TITLE.Localize(), Place.At(0.5f, 1, 400, 84, 0, 40)),
            });
    }

    public void InitializeRewards()
    {
        // The rewards must be fetched before the states are set: this call can begin a new period
        // and reset the count of days that UpdateCardStatus reads.
        var (days, isAvailable) = (DailyBonusOperation.GetRewardsForPeriod(), Bonus.IsDailyBonusAvailable());
        for (var day = 0; day < cards.Length; day++)
        {
            cards[day].SetDay(day + 1);
            ShowReward(cards[day], days[day].FirstOrDefault());
            UpdateCardStatus(cards[day], day, isAvailable);
        }
    }

    protected override void OnStart()
    {
        InitializeRewards();
        Film.OnRewarded += OnPrizeCollected;
        AtEnd(() => Film.OnRewarded -= OnPrizeCollected);
    }

    protected override void OnUpdate()
    {
        if (nextUnlockCard is null)
        {
            return;
        }

        if (Bonus.IsDailyBonusAvailable())
        {
            nextUnlockCard.SetToClaim(OnPrizeCollected, needsFilm: false);
            // Forgetting the card ends the countdown and keeps the next frame from adding the
            // handler again.
            nextUnlockCard = null;
        }
        else
        {
            nextUnlockCard.SetNextUnlockedTime(DailyBonusEntryButton.GetTimeLeftToCollectText(-Bonus.SimulatedTimeToNextReward));
        }
    }

    private static SevenDayLoginRewardCard Create(bool isLarge, RectTransform place) => SevenDayLoginRewardCard.Create(isLarge, place).GetComponent<SevenDayLoginRewardCard>()!;

    private static void ShowReward(SevenDayLoginRewardCard card, RewardInfo? reward)
    {
        if (reward is null)
        {
            return;
        }

        if (CuesService.TryGetCueDataByProductId(reward.Id, out var cue))
        {
            card.SetCueRewardVisual(cue);
            return;
        }

        var visual = RewardService.Instance.GetRewardVisualDataForProductID(reward.Id, reward.Amount, reward.QelBundleKey);
        // Coins show the bare number, such as 500, and a box its title; others show the visual's
        // own text or, if that is empty, an amount such as x3.
        card.SetRewardVisual(visual, reward.Id == ProductIds.Coins ? $"{reward.Amount}" : MysteryBoxesService.IsBox(reward.Id) ? visual.title : visual.iconText.Length > 0 ? visual.iconText : $"x{visual.amount}");
    }

    private void UpdateCardStatus(SevenDayLoginRewardCard card, int day, bool isDailyBonusAvailable)
    {
        // The count is also the index of the next gift: at 2, days 0 and 1 are collected, day 2 is
        // due and the later ones are locked.
        var next = PlayerDataService.Instance.PlayerData.MetaGame.ConsecutiveDailyBonusCount;
        if (day < next)
        {
            card.SetCollected();
        }
        else if (day > next)
        {
            card.SetLocked();
        }
        else if (isDailyBonusAvailable)
        {
            // The click only starts the film; the gift follows when OnRewarded is raised.
            card.SetToClaim(() => Film.Watch(), needsFilm: true);
        }
        else
        {
            card.SetNextUnlocked();
            nextUnlockCard = card;
        }
    }

    private void OnPrizeCollected()
    {
        Bonus.CalculateDailyBonus();
        ClosePopup();
    }
}
