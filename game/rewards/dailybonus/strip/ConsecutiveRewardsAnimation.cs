/*
 * Shows a strip of days with its mirror image below, and either plays the passing of the days or
 * stands still. SetSettings has to come before Compose, which builds both strips from the
 * settings; OnStart reads them again to choose between MoveTo and PlayAnimation. The position of
 * the strips is held in middle, as the index of the day in the centre, and MoveTo alone changes
 * it. A tap, the escape action, Return, Space and the end of the animation all close the popup
 * through CloseConsecutiveRewardPopup.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Shows the player how many days he has come in a row: they slide past, today gets its tick, and tomorrow waits. A click closes it.</summary>
public sealed class ConsecutiveRewardsAnimation : Popup
{
    /// <summary>A second click that comes so soon belongs to the one before.</summary>
    private const float DoubleClick = 0.3f;

    private const float FadeOutDuration = 0.3f;

    /// <summary>
    /// Without a call to SetSettings the popup shows a streak of 1, without box sprites and without
    /// movement.
    /// </summary>
    private static readonly PerGame<ConsecutiveRewardAnimationSettings> settings = new(() => new(null, null, 1, true));

    /// <summary>
    /// The mirror image comes first, the real days second.
    /// </summary>
    public required SceneNode[] strips;
    public required SceneNode tick;
    public required SceneNode ribbon;
    public required ConsecutiveRewardAudio consecutiveRewardAudio;
    /// <summary>
    /// Seconds for the slide to today; the one to tomorrow takes three quarters of it.
    /// </summary>
    public float animationTime = 1;

    /// <summary>
    /// Stays null when the intro is skipped.
    /// </summary>
    private Sequence? passing;
    private double shownAt;
    private float middle;

    /// <summary>The ribbon and the days are heard.</summary>
    protected override bool IsSilent => true;

    private static ConsecutiveRewardAnimationSettings Settings => settings.Value;

    /// <summary>What the next opening shows.</summary>
    public static void SetSettings(ConsecutiveRewardAnimationSettings shown) => settings.Value = shown;

    public static SceneNode Compose()
    {
        SceneNode[] strips = [CardDailyBonusContainerManager.Compose(Settings, isMirror: true), CardDailyBonusContainerManager.Compose(Settings, isMirror: false)];
        var (tap, sounds) = (new NonDrawingButton(), new ConsecutiveRewardAudio());
        var heading = new SceneNode("Heading", Place.Fill())
        {
            new CanvasGroup(),
            Ribbon.Create(LocalizationKeys.DAILY_BONUS_RIBBON_TITLE.Localize(), Place.At(0.5f, 1, 420, 84, 0, -26)),
            new SceneNode("Subtitle", Place.At(0.5f, 1, 900, 44, 0, -134)) { new Label { Text = LocalizationKeys.DAILY_BONUS_RIBBON_SUBTITLE.Localize(), Style = TextStyles.Counter with { Size = 32 }, MinSize = 18 } },
        };
        // Today's card is the last child because CardDailyBonusContainerManager adds it after
        // tomorrow's. Another order there would put the tick of a different card here, or none.
        var popup = new ConsecutiveRewardsAnimation { strips = strips, tick = strips[1].Children[^1].FindChild(DailyBonusAnimationCard.Tick)!, ribbon = heading, consecutiveRewardAudio = sounds };
        tap.onClicked += _ => popup.CloseConsecutiveRewardPopup();
        return new(nameof(ConsecutiveRewardsAnimation), Place.Fill())
        {
            new Canvas(),
            new KVCanvasScaler(),
            new CanvasGroup(),
            popup,
            sounds,
            new EscapeAction(StateIdentifier.ConsecutiveRewardState, popup.CloseConsecutiveRewardPopup),
            new NonDrawingGraphic(),
            tap,
            new SceneNode("Hall", Place.Fill()) { new Image { Picture = Hall.Purple, IsHitTarget = false } },
            new SceneNode("Above the floor", new RectTransform { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 1), OffsetMin = new(0, -Hall.Purple.Floor), OffsetMax = default })
            {
                // Cuts the rays off at the floor. This area begins Floor below the middle of the
                // screen, so Floor - 28 puts their centre 28 below that middle, level with the
                // cards.
                new RectMask(),
                new SceneNode("Middle of today", Place.At(0.5f, 0, 0, 0, 0, Hall.Purple.Floor - 28)) { new SceneNode("Rays", Place.Centre(1600, 1600)) { new TurningRays { Color = Color.Hex("#FFD25E").WithAlpha(0.6f), Cover = 0.7f } } },
            },
            new SceneNode("Floor", Place.Fill()) { new CanvasGroup { Alpha = 0.42f }, strips[0] },
            new SceneNode("Depth", new RectTransform { AnchorMin = default, AnchorMax = new(1, 0.5f), OffsetMin = default, OffsetMax = new(0, -Hall.Purple.Floor) }) { new Image { Picture = new FloorDepth(), IsHitTarget = false } },
            strips[1],
            new SceneNode("Sparks", Place.Centre(0, 0, 0, -28)) { new ParticleSystem { Effect = Spark.Twinkle(new(460, 460), 5) }, new ParticleGraphic() },
            CreateCurtain(isRight: false),
            CreateCurtain(isRight: true),
            heading,
        };
    }

    /// <summary>The player has seen it, or wants to go on.</summary>
    public void CloseConsecutiveRewardPopup()
    {
        // The wait is counted from the opening: shown at 10.0, a click at 10.2 is ignored and one
        // at 10.4 closes.
        if (IsShown && Application.Time.Now - shownAt > DoubleClick)
        {
            // Ends the sequence first, so that its later sounds and its own closing don't come
            // during the fade.
            passing?.Kill();
            ClosePopup(null, FadeOutDuration);
        }
    }

    protected override void OnStart()
    {
        shownAt = Application.Time.Now;
        consecutiveRewardAudio.PlayMenuAppear();
        // The number of past days is also today's index in the strip: a streak of 5 shows three
        // past days, 0 to 2, and today is 3. Streaks of 0 and 1 both give 0.
        var past = CardDailyBonusContainerManager.CountPastDays(Settings.Streak);
        if (Settings.SkipIntro)
        {
            MoveTo(past);
        }
        else
        {
            PlayAnimation(past);
        }
    }

    protected override void OnUpdate()
    {
        if (StateIdentifier.IsFocused() && (Application.Input.WentDown(KeyCode.Return) || Application.Input.WentDown(KeyCode.Space)))
        {
            CloseConsecutiveRewardPopup();
        }
    }

    private void PlayAnimation(int past)
    {
        // Heading and tick start hidden, the tick by a scale of zero, and the sequence brings them
        // in together.
        var group = ribbon.GetComponent<CanvasGroup>()!;
        (group.Alpha, tick.Transform.LocalScale) = (0, default);
        // With past days and an animationTime of 1, it lasts 1 + 0.3 + 0.3 + 0.75 + 1 = 3.35
        // seconds after the fade. Without past days the first slide goes from 0 to 0 and is just a
        // pause of 0.35. The sequence closes the popup itself, which a skipped intro doesn't.
        passing = new Sequence()
            .Wait(FadeDuration)
            .Append(SlideTo(past, past > 0 ? animationTime : 0.35f))
            .Append(consecutiveRewardAudio.PlayMenuCheck)
            .Append(tick.Transform.ScaleTo(1, 0.3f).WithEase(Ease.OutBack))
            .Join(group.FadeTo(1, 0.25f))
            .Wait(0.3f)
            .Append(consecutiveRewardAudio.PlayMenuTear)
            .Append(SlideTo(past + 1, 0.75f * animationTime))
            .Append(consecutiveRewardAudio.PlayTomorrow)
            .Wait(1)
            .Append(CloseConsecutiveRewardPopup)
            .LinkedTo(this);
    }

    /// <summary>
    /// The start is given as a function because both slides are created while middle is still 0; a
    /// fixed number would send the second one off from the first day again.
    /// </summary>
    private Tween<float> SlideTo(int day, float duration) => Tween.To(() => middle, MoveTo, day, duration).WithEase(Ease.InOutQuad);

    /// <param name="day">Stands in the middle. The first one that is shown is 0.</param>
    private void MoveTo(float day)
    {
        middle = day;
        // The strips go left as the day grows: day 2 puts them at -804. Moving both by the same
        // amount keeps each image below its card.
        Array.ForEach(strips, strip => strip.Rect.AnchoredPosition = new(-day * CardDailyBonusContainerManager.CardWidth, 0));
    }

    /// <summary>
    /// Anchors and pivot lie on the same side, so the curtain hangs from its edge of the screen at
    /// full height, pushed 4 beyond it.
    /// </summary>
    private static SceneNode CreateCurtain(bool isRight)
    {
        var side = isRight ? 1 : 0;
        return new("Curtain", new RectTransform { AnchorMin = new(side, 0), AnchorMax = new(side, 1), Pivot = new(side, 0.5f), SizeDelta = new(232, 0), AnchoredPosition = new(isRight ? 4 : -4, 0) })
        {
            new Image { Picture = new Curtain(isRight), IsHitTarget = false },
        };
    }
}
