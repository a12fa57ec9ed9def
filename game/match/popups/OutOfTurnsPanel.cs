using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How the <see cref="OutOfTurnsPopup"/> is composed.</summary>
public static class OutOfTurnsPanel
{
    public static PopupBlueprint<OutOfTurnsPopup> CreateBlueprint(PopupBlueprint leaveConfirmation, PopupBlueprint lose) =>
        new(StateIdentifier.OutOfTurnsState, () => Compose(leaveConfirmation, lose));

    private static SceneNode Compose(PopupBlueprint leaveConfirmation, PopupBlueprint lose)
    {
        var offer = new Label { Style = TextStyles.Headline, MinSize = 26 };
        var buy = GameButton.Create("Buy", ButtonColor.Green, Boosters.Instance.extraShots.Execute, Place.Centre(320, 100, 0, -88));
        var balls = new SceneNode("Balls", Place.Centre(200, 200, 0, 134)) { new Image { Picture = Icons.ExtraShots } };
        var animator = new ItemsMoveWithEmphasisAnimation();
        var lifted = new SceneNode("Lifted", Place.Fill());
        var popup = new OutOfTurnsPopup
        {
            itemsAnimator = animator,
            getTurnsLabel = offer,
            turnsTransactionCostLabel = buy.GetComponentInChildren<Label>(includeInactive: true)!,
            safeArea = lifted,
            leaveConfirmationPopup = leaveConfirmation,
            losePopup = lose,
        };
        var panel = Panel.Create(LocalizationKeys.LOSE_POPUP_TITLE, null, Place.Centre(640, 630, 0, -20),
            balls,
            new SceneNode("Offer", Place.Centre(500, 70, 0, 10)) { offer },
            buy,
            GameButton.Create(LocalizationKeys.OUT_OF_TURNS_END, ButtonColor.Red, popup.Leave, Place.Centre(320, 80, 0, -208)));
        var screen = PopupScreen.Create(popup, panel);
        screen.Add(new EscapeAction(StateIdentifier.OutOfTurnsState, popup.Leave));
        screen.Add([lifted, ExtraShotsPopup.CreateFlight(animator, balls.Rect)]);
        return screen;
    }
}
