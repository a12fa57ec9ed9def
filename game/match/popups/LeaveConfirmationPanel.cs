using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How the <see cref="LeaveConfirmationPopup"/> is composed.</summary>
public static class LeaveConfirmationPanel
{
    /// <param name="leave">Leads to the other levels.</param>
    /// <param name="again">Starts the level again.</param>
    public static PopupBlueprint<LeaveConfirmationPopup> CreateBlueprint(Command leave, Command again) =>
        new(StateIdentifier.LeaveConfirmationState, () => Compose(leave, again));

    private static SceneNode Compose(Command leave, Command again)
    {
        var (price, animator) = (new Label { Style = TextStyles.Amount }, new ItemsMoveWithEmphasisAnimation());
        var priceTag = new SceneNode("Price", Place.Centre(150, 44, 156, -188)) { new Image { Picture = new CounterPill() }, new SceneNode("Text", Place.Fill(8, 0, 8)) { price } };
        var stakes = new SceneNode("Stakes", Place.Fill()) { new HorizontalLayout { Alignment = new(0.5f, 0.5f) } };
        LeaveConfirmationPopup popup = null!;
        var leaveButton = CreateButton(LocalizationKeys.LEAVE_CONFIRMATION_LEAVE, ButtonColor.Red, -156, () => popup.LeaveMatch());
        var restartButton = CreateButton(LocalizationKeys.INGAME_MENU_RESTART, ButtonColor.Blue, -156, () => popup.OnRestartButtonClicked());
        var keepPlayingButton = CreateButton(LocalizationKeys.LEAVE_CONFIRMATION_KEEP, ButtonColor.Green, 156, () => popup.OnKeepPlayingClicked());
        var panel = Panel.Create("", null, Place.Centre(700, 500, 0, -20),
            new SceneNode("Text", Place.Centre(520, 60, 0, 136)) { new Label { Text = LocalizationKeys.LEAVE_CONFIRMATION_SUBTITLE.Localize(), Style = TextStyles.Body with { Size = 32 }, MinSize = 20 } },
            Card.Create(Place.Centre(604, 150, 0, 18), stakes),
            leaveButton,
            restartButton,
            keepPlayingButton,
            priceTag);
        popup = new()
        {
            itemsAnimator = animator,
            title = Panel.GetTitle(panel),
            price = priceTag,
            priceLabel = price,
            stakes = stakes,
            leaveButton = leaveButton,
            restartButton = restartButton,
            replayCommand = again,
            leaveCommand = leave,
        };
        panel.Add(GameButton.EqualizeWords(leaveButton, restartButton, keepPlayingButton));
        var screen = PopupScreen.Create(popup, panel);
        screen.Add(ExtraShotsPopup.CreateFlight(animator, keepPlayingButton.Rect));
        return screen;
    }

    private static SceneNode CreateButton(LocalizedKey text, Color color, float x, Action clicked) =>
        GameButton.Create(text, color, clicked, Place.Centre(292, 92, x, -134));
}
