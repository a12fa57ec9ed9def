/*
 * Builds one card of the calendar and redraws it for the state of its day. Create makes the
 * component together with the scene nodes that show its parts; the owner then fills in day and
 * gift, and picks a state with SetLocked, SetCollected, SetToClaim or SetNextUnlocked. These end
 * in SetCardState, which chooses colours, texts and visible parts and leaves the positions to
 * MakeRoom. The card doesn't decide which day is due, and what a click does is handed to it as a
 * callback.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>A day of the calendar, with its gift.</summary>
public sealed class SevenDayLoginRewardCard : SceneComponent
{
    private const float Band = 52;
    private const float LargeBand = 62;

    /// <summary>Below the picture of a cue.</summary>
    private const float PaperOfCue = 150;
    private const float Corner = 24;

    private static readonly Color Blue = Color.Hex("#123C8F");
    private static readonly Color Brown = Color.Hex("#9A4A06");
    private static readonly Color Faded = Color.Hex("#7C8DB8");

    /// <summary>
    /// In this class only SetToClaim gives it a handler, so a card that was never set to claim has
    /// nothing to run on a click.
    /// </summary>
    public readonly Button cardButton = new();

    private readonly bool isLarge;
    private readonly Image face = new();
    private readonly Image prizeImage = new() { IsHitTarget = false };
    private readonly Image cueStage = new() { IsHitTarget = false };
    private readonly Image cueImage = new() { IsHitTarget = false };
    private readonly Label cardTitle;
    private readonly Label amount;
    private readonly Label lockedOrClaimedLabel;
    private readonly SceneNode tick;
    private readonly SceneNode claimUI;
    private readonly SceneNode filmSign = new("Film", Place.At(0, 0.5f, 30, 30, 16)) { new Image { Picture = Glyphs.Play, IsHitTarget = false } };

    private SevenDayLoginRewardCard(bool isLarge)
    {
        this.isLarge = isLarge;
        (cardTitle, amount, lockedOrClaimedLabel) = (new() { MinSize = 16 }, new() { MinSize = 14, Wraps = isLarge }, new() { MinSize = 13, Wraps = true });
        tick = new("Tick", Place.At(1, 0, 58, 58, -1, 5)) { new Image { Picture = Icons.Done, IsHitTarget = false } };
        var word = new Label { Text = LocalizationKeys.DAILY_BONUS_COLLECT_NOW.Localize(), Style = TextStyles.OnButton(ButtonColor.Green, 30), MinSize = 14 };
        claimUI = GameButton.Create("Collect", new SceneNode("Top", Place.Fill()) { filmSign, new SceneNode("Text", Place.Fill(50, 0, 16)) { word } }, ButtonColor.Green, isRound: false, null, Place.At(0.5f, 0, isLarge ? 250 : 208, 68, 0, -9));
        // The green button passes its click on to the card's, so both run the same handler.
        claimUI.GetComponent<Button>()!.Clicked += () => cardButton.Click();
    }

    public enum CardState
    {
        Locked = 0,
        Claim = 1,
        ClaimInTime = 2,
        Collected = 3,
    }

    /// <summary>
    /// Reads Locked before the first SetCardState, though the face has no picture until then.
    /// </summary>
    public CardState State { get; private set; }

    /// <param name="isLarge">That of the last day.</param>
    public static SceneNode Create(bool isLarge, RectTransform place)
    {
        var card = new SevenDayLoginRewardCard(isLarge);
        var icon = isLarge ? 210 : 112;
        // The component sits on the same node as the face, so its Node is the whole card. Texts
        // are 30 narrower than the card: 190 on one that is 220 wide. The pictures above the face
        // are no hit targets, which leaves the clicks to cardButton.
        return new("Day", place)
        {
            card.face,
            card.cardButton,
            card,
            new SceneNode("Stage", Place.Fill(11, PaperOfCue, 11, LargeBand)) { card.cueStage, new SceneNode("Cue", Place.Fill()) { card.cueImage } },
            new SceneNode("Icon", Place.Centre(icon, icon)) { card.prizeImage },
            new SceneNode("Title", Place.At(0.5f, 1, place.SizeDelta.X - 30, 46, 0, isLarge ? -9 : -4)) { card.cardTitle },
            new SceneNode("Amount", Place.At(0.5f, 0, place.SizeDelta.X - 30, isLarge ? 92 : 42)) { card.amount },
            new SceneNode("Status", Place.At(0.5f, 0, place.SizeDelta.X - 30, 0)) { card.lockedOrClaimedLabel },
            card.tick,
            card.claimUI,
        };
    }

    public void SetDay(int day) => cardTitle.Text = LocalizationKeys.DAILY_BONUS_CONSECUTIVE_COLLECT_DAYS_COUNT.FormatLocalized(day);

    public void SetRewardVisual(RewardVisualData visual, string text) => (prizeImage.Sprite, amount.Text) = (visual.sprite, text);

    /// <summary>Its sleeve fills the card.</summary>
    public void SetCueRewardVisual(CueData cue)
    {
        (cueStage.Picture, cueImage.Picture) = (new CueStage(CueStage.GetHue(cue.Colors), HasRays: true, Corner), new LeaningCue(cue.Colors, cue.Pattern, 96, 62, Corner));
        amount.Text = cue.LocalizedName;
        // The cue replaces the icon, and SetRewardVisual doesn't switch this node on again.
        prizeImage.Node.IsActive = false;
    }

    public void SetLocked() => SetCardState(CardState.Locked);

    public void SetCollected() => SetCardState(CardState.Collected);

    /// <param name="onClaim">A click on the card collects it.</param>
    /// <param name="needsFilm">The button says so.</param>
    public void SetToClaim(Action onClaim, bool needsFilm)
    {
        // Each call adds a handler that stays until the card ends, so call it once per card: after
        // two calls a click would run both.
        cardButton.Clicked += onClaim;
        AtEnd(() => cardButton.Clicked -= onClaim);
        filmSign.IsActive = needsFilm;
        SetCardState(CardState.Claim);
    }

    public void SetNextUnlocked() => SetCardState(CardState.ClaimInTime);

    /// <summary>
    /// Has to come after SetNextUnlocked, because SetCardState empties this label.
    /// </summary>
    public void SetNextUnlockedTime(string timeText) => lockedOrClaimedLabel.Text = $"{LocalizationKeys.DAILY_BONUS_COLLECT_IN.Localize()}\n{timeText}";

    public void SetCardState(CardState state)
    {
        State = state;
        var (isPast, isToday) = (state == CardState.Collected, state == CardState.Claim);
        var band = isLarge ? LargeBand : Band;
        // The order counts: today and past are asked before the size, so the large card is Night
        // only while locked or counting down, and White once collected.
        face.Picture = isToday ? GiftCard.Gold(band) : isPast ? GiftCard.White(band) : isLarge ? GiftCard.Night(band) : GiftCard.Blue(band);
        prizeImage.SetAlpha(isPast ? 0.5f : 1);
        cueStage.SetAlpha(isPast ? 0.5f : 1);
        cueImage.SetAlpha(isPast ? 0.5f : 1);
        var outline = isToday ? Brown : isPast ? Color.White : Blue;
        cardTitle.Style = TextStyles.Heading(isLarge ? 38 : 31, isPast ? Faded : Color.White, outline);
        // A collected day swaps the colours of its title: there faded letters have a white
        // outline, here white letters have a faded one.
        amount.Style = TextStyles.Heading(isLarge ? 40 : 34, Color.White, isPast ? Faded : outline);
        lockedOrClaimedLabel.Style = TextStyles.Body with { Font = "heading", Size = isLarge ? 27 : 24, Color = isPast ? Faded : isLarge ? Color.Hex("#CFE4FF") : Color.Hex("#28559E"), HasEvenDigits = state == CardState.ClaimInTime };
        // Claim has its button in this place, and ClaimInTime gets its text from
        // SetNextUnlockedTime, so both begin empty.
        lockedOrClaimedLabel.Text = state switch
        {
            CardState.Locked => LocalizationKeys.DAILY_BONUS_LOCKED.Localize(),
            CardState.Collected => LocalizationKeys.DAILY_BONUS_COLLECTED.Localize(),
            _ => "",
        };
        MakeRoom(state);
        tick.IsActive = isPast;
        claimUI.IsActive = isToday;
    }

    /// <summary>The button and the countdown are higher than a word.</summary>
    private void MakeRoom(CardState state)
    {
        // The first number is how high the amount stands, the second how high the status text's
        // box is. On the large card a countdown puts the amount at 58 + 6 = 64 and makes the box
        // 52 * 1.15 = 59.8 high.
        var (foot, status) = state switch
        {
            CardState.Claim => (62, 0),
            CardState.ClaimInTime => (58, 52),
            _ => (50, 36),
        };
        amount.Node.Rect.AnchoredPosition = new(0, isLarge ? foot + 6 : foot);
        lockedOrClaimedLabel.Node.Rect.SizeDelta = lockedOrClaimedLabel.Node.Rect.SizeDelta with { Y = isLarge ? status * 1.15f : status };
        // A collected card moves its word 14 to the left, away from the tick in the lower right
        // corner.
        lockedOrClaimedLabel.Node.Rect.AnchoredPosition = new(state == CardState.Collected ? -14 : 0, state == CardState.ClaimInTime ? 9 : 14);
        prizeImage.Node.Rect.AnchoredPosition = new(0, isLarge ? 34 : state is CardState.Claim or CardState.ClaimInTime ? 24 : 15);
    }
}
