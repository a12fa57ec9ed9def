using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The last turn is played and the goal not reached: offers more turns, or to take the last shot back.</summary>
public sealed class OutOfTurnsPopup : ExtraShotsPopup
{
    public required Label getTurnsLabel;
    public required Label turnsTransactionCostLabel;

    /// <summary>Speaks of the undo button, while that can save the match.</summary>
    public required SceneNode undoHint;

    /// <summary>Holds the undo button while the popup is open.</summary>
    public required SceneNode safeArea;

    private bool showLeaveConfirmationPopup;

    public static SceneNode Compose()
    {
        var offer = new Label { Style = TextStyles.Headline, MinSize = 26 };
        var buy = GameButton.Create("Buy", ButtonColor.Green, Boosters.Instance.extraShots.Execute, Place.Centre(370, 100, 0, -68));
        buy.Add(new LockWhileBuying());
        var balls = new SceneNode("Balls", Place.Centre(200, 200, 0, 154)) { new Image { Picture = Icons.ExtraShots } };
        var undo = new SceneNode("Undo", Place.Centre(540, 40, 0, -148)) { new Label { Text = LocalizationKeys.OUT_OF_TURNS_UNDO.Localize(), Style = TextStyles.Body, MinSize = 18 } };
        var animator = new ItemsMoveWithEmphasisAnimation();
        var lifted = new SceneNode("Lifted", Place.Fill());
        var popup = new OutOfTurnsPopup
        {
            itemsAnimator = animator,
            getTurnsLabel = offer,
            turnsTransactionCostLabel = buy.GetComponentInChildren<Label>(includeInactive: true)!,
            undoHint = undo,
            safeArea = lifted,
        };
        var panel = Panel.Create(LocalizationKeys.LOSE_POPUP_TITLE, null, Place.Centre(640, 670, 0, -40),
            balls,
            new SceneNode("Offer", Place.Centre(500, 70, 0, 30)) { offer },
            buy,
            undo,
            GameButton.Create(LocalizationKeys.OUT_OF_TURNS_END, ButtonColor.Red, popup.Leave, Place.Centre(320, 80, 0, -224)));
        var screen = PopupScreen.Create(popup, panel);
        screen.Add(new EscapeAction(StateIdentifier.OutOfTurnsState, popup.Leave));
        screen.Add([lifted, CreateFlight(animator, balls.Rect)]);
        return screen;
    }

    public void Leave()
    {
        showLeaveConfirmationPopup = true;
        ClosePopup();
    }

    protected override void OnShowing()
    {
        showLeaveConfirmationPopup = false;
        Service.SetCurrentMatchState(MatchState.LossOutOfTurns);
        base.OnShowing();
        UIMark.GetComponentInTag<RedoTurnButton>(UITag.UndoButton)?.HighLightButton(safeArea);
    }

    protected override void OnUncovered()
    {
        getTurnsLabel.Text = LocalizationKeys.OUT_OF_TURNS_EXTRA.FormatLocalized(ExtraShots.AmountPerUse);
        turnsTransactionCostLabel.Text = ExtraShots.PriceText;
        base.OnUncovered();
    }

    protected override void OnClosing()
    {
        UIMark.GetComponentInTag<HighlightableObject>(UITag.UndoButton)?.HideHighlight();
        // Turns that he has bought may be flying: then he plays on.
        if (showLeaveConfirmationPopup && IsOutOfTurns)
        {
            (Service.CurrentMatch is { IsAtStake: false } ? StateIdentifier.LosePopupState : StateIdentifier.LeaveConfirmationState).Enter();
        }
    }

    protected override void OnWake()
    {
        base.OnWake();
        Boosters.Instance.extraShots.Ended += OnBuyingEnded;
        AtEnd(() => Boosters.Instance.extraShots.Ended -= OnBuyingEnded);
        Boosters.Instance.undo.Ended += OnBuyingEnded;
        AtEnd(() => Boosters.Instance.undo.Ended -= OnBuyingEnded);
    }

    protected override void OnUpdate() => undoHint.IsActive = UIMark.GetComponentInTag<Button>(UITag.UndoButton) is { Interactable: true };

    private void OnBuyingEnded(bool hasSucceeded)
    {
        if (!hasSucceeded)
        {
            getTurnsLabel.Text = LocalizationKeys.SHOP_OUT_OF_COINS_TITLE.Localize();
            getTurnsLabel.Transform.PunchPosition(new(14, 0, 0), 0.5f);
        }
    }
}
