/*
 * Builds the profile popup and keeps its content up to date. Compose creates the popup object
 * first and then hands its labels, cue frame and edit button to the panel, so that the methods
 * which run later can write to the same fields. The statistics are copied from the profile each
 * time ShowPopup runs. Name and cue are set on waking and from then on follow their own change
 * notifications. ComposeStatistics only lays out the cards and leaves the value labels empty.
 */
using Korvelin.Localization;
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>Who the player is: his name, his cue, and what he has done in all his matches.</summary>
public sealed class PlayerProfilePopup : Popup
{
    /// <summary>
    /// The two columns share the panel's width of 1260: 28 margin + 284 cue + 860 right side + 28
    /// margin = 1200, which leaves 60 between them. Widening one means narrowing the other or the
    /// panel.
    /// </summary>
    private const float CueWidth = 284;
    private const float RightWidth = 860;
    /// <summary>
    /// Two rows of cards with one gap take 2 * 212 + 16 = 440. They start 34 above the panel's
    /// lower edge and so end at 474, below the banner, whose lower edge lies at 760 - 46 - 170 =
    /// 544.
    /// </summary>
    private const float CardHeight = 212;
    private const float Gap = 16;

    private readonly SceneNode equippedCue = BaseCueUIFrame.Create(Place.At(0, 0, CueWidth, 640, 28, 34));
    /// <summary>
    /// Markup is off because the text is a name the player picks: a tag typed into it is shown as
    /// written instead of changing the label.
    /// </summary>
    private readonly Label nameText = new() { Style = TextStyles.Heading(58, Color.White, Color.Hex("#1C3F9E")), Align = TextAlign.Left, MinSize = 24, HasMarkup = false };
    private readonly Label maximumUnlockedLevel = CreateValue();
    private readonly Label totalStarsValue = CreateValue();
    private readonly Label ballPottedValue = CreateValue();
    private readonly Label accuracyValue = CreateValue();
    private readonly Label totalComboShotsValue = CreateValue();
    private readonly Label totalCushionShotsValue = CreateValue();
    private readonly Label totalMultiShotsValue = CreateValue();
    private readonly Label highestPotStreakValue = CreateValue();

    private readonly SceneNode nameEditButton = IconButton.Create(Glyphs.Pencil, ButtonColor.Blue, StateIdentifier.PickNameInputPopupState.Enter, Place.At(1, 0.5f, 74, 74, -24));

    /// <summary>
    /// Looked up anew on each use, so PlayerDataService must have its data before this popup wakes.
    /// </summary>
    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    public static SceneNode Compose()
    {
        var popup = new PlayerProfilePopup();
        var name = new SceneNode("Banner", Place.At(1, 1, RightWidth, 170, -28, -46))
        {
            new Image { Picture = new NameBanner() },
            Avatar.CreateOwn(Place.At(0, 0.5f, 146, 146, 18)),
            PlayerCrowsCountDisplayGUI.Create(Place.At(0, 0, 110, 38, 36, -6)),
            new SceneNode("Name", Place.Fill(190, 0, 112)) { popup.nameText },
            popup.nameEditButton,
        };
        return PopupScreen.Create(popup, Panel.Create(MENU_PROFILE_TITLE, popup.ClosePopup, Place.Centre(1260, 760, 0, -16), popup.equippedCue, name, popup.ComposeStatistics()));
    }

    public override void ShowPopup()
    {
        // Nothing here follows changes of these figures, so they are copied afresh at each
        // showing. They appear as the profile holds them: no unit is added, not even to the
        // accuracy.
        base.ShowPopup();
        maximumUnlockedLevel.Text = $"{Profile.MaximumUnlockedLevelIndex}";
        totalStarsValue.Text = $"{Profile.TotalStars}";
        ballPottedValue.Text = $"{Profile.TotalBallsPotted}";
        accuracyValue.Text = $"{Profile.TotalAccuracy}";
        totalComboShotsValue.Text = $"{Profile.TotalComboShots}";
        totalCushionShotsValue.Text = $"{Profile.TotalCushionShots}";
        totalMultiShotsValue.Text = $"{Profile.TotalMultiShots}";
        highestPotStreakValue.Text = $"{Profile.HighestPotStreak}";
    }

    protected override void OnWake()
    {
        base.OnWake();
        this.Follow(CueVariables.Instance.currentCueData, ShowCue);
        // The profile holds a reference to this popup through the event. Without the matching
        // removal at the end, it would go on calling a popup that is gone.
        Profile.OnProfileDisplayNameChanged += ShowName;
        AtEnd(() => Profile.OnProfileDisplayNameChanged -= ShowName);
        // The handlers above serve later changes. These two calls fill in what is true now, so
        // that cue and name are there before anything changes.
        ShowCue(CueVariables.Instance.currentCueData.Value);
        ShowName(Profile.DisplayName);
        // Decided on waking, not at each showing: the pencil appears only if the step in which the
        // player first picks his name is complete.
        nameEditButton.IsActive = FTUETracker.FtuePickYourNameTracker.IsComplete;
    }

    private static Label CreateValue() => new() { Style = TextStyles.Amount with { Size = 44 }, MinSize = 24 };

    private SceneNode ComposeStatistics()
    {
        // The order here is the order on screen: the first four fill the upper row from left to
        // right, the next four the lower. The labels are the popup's own fields, which ShowPopup
        // fills later.
        ReadOnlySpan<(Picture Icon, Label Value, LocalizedKey Text)> all =
        [
            (Icons.Flag, maximumUnlockedLevel, MENU_PROFILE_LEVELS),
            (Icons.Star, totalStarsValue, MENU_PROFILE_STARS),
            (Icons.Rack, ballPottedValue, MENU_PROFILE_BALLS_POTTED),
            (Icons.Bullseye, accuracyValue, MENU_PROFILE_ACCURACY),
            (Icons.Combination, totalComboShotsValue, MENU_PROFILE_COMBO),
            (Icons.CushionShot, totalCushionShotsValue, MENU_PROFILE_CUSHION),
            (Icons.MultiShot, totalMultiShotsValue, MENU_PROFILE_MULTI),
            (Icons.Fire, highestPotStreakValue, MENU_PROFILE_STREAK),
        ];
        const int Columns = 4;
        // Four cards and the three gaps between them fill the right side exactly: (860 - 3 * 16) /
        // 4 = 203.
        const float Width = (RightWidth - (Columns - 1) * Gap) / Columns;
        // The height is made for two rows. A ninth entry would begin a third row, for which this
        // node has no room.
        var (cards, names) = (new SceneNode("Statistics", Place.At(1, 0, RightWidth, 2 * CardHeight + Gap, -28, 34)), new List<Label>());
        for (var i = 0; i < all.Length; i++)
        {
            var (icon, value, text) = all[i];
            var name = new Label { Style = TextStyles.Body with { Size = 21 }, MinSize = 14 };
            names.Add(name);
            // Remainder and whole division turn the index into column and row. For i = 5 that is
            // column 1, row 1: x = 219 and y = -228, negative because rows go down from the upper
            // edge.
            cards.Add(Card.Create(Place.At(0, 1, Width, CardHeight, i % Columns * (Width + Gap), -(i / Columns) * (CardHeight + Gap)),
                new SceneNode("Icon", Place.At(0.5f, 1, 98, 98, 0, -14)) { new Image { Picture = icon } },
                new SceneNode("Value", Place.At(0.5f, 0, Width - 20, 52, 0, 46)) { value },
                new SceneNode("Text", Place.At(0.5f, 0, Width - 24, 30, 0, 17)) { name, new GTX_LocalizedKey(text) }));
        }

        // Gets all the captions together, so that a long translation does not leave one card with
        // smaller words than its neighbours. The limits repeat the captions' own sizes, 14 and 21:
        // change them together.
        cards.Add(new FontSizeEqualizer([.. names]) { minSize = 14, maxSize = 21 });
        return cards;
    }

    /// <summary>
    /// The cue may be null and is passed on as it is. The lookup relies on the frame's node
    /// carrying a BaseCueUIFrame.
    /// </summary>
    private void ShowCue(CueData? cue) => equippedCue.GetComponent<BaseCueUIFrame>()!.SetData(cue);

    private void ShowName(string name) => nameText.Text = name;
}
