using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The last turn is played and the goal not reached: offers more turns, or to take the last shot back.</summary>
public sealed class OutOfTurnsPopup : ExtraShotsPopup
{
    public required Label getTurnsLabel;
    public required Label turnsTransactionCostLabel;

    /// <summary>Holds the undo button while the popup is open.</summary>
    public required SceneNode safeArea;
    public required PopupBlueprint leaveConfirmationPopup;

    /// <summary>Follows when giving up costs nothing.</summary>
    public required PopupBlueprint losePopup;

    private bool showLeaveConfirmationPopup;

    public void Leave()
    {
        showLeaveConfirmationPopup = true;
        ClosePopup();
    }

    protected override void OnShowing()
    {
        showLeaveConfirmationPopup = false;
        Service.SetCurrentMatchState(MatchState.LossOutOfTurns);
        getTurnsLabel.Text = LocalizationKeys.OUT_OF_TURNS_EXTRA.FormatLocalized(ExtraShots.AmountPerUse);
        turnsTransactionCostLabel.Text = ExtraShots.PriceText;
        base.OnShowing();
        UIMark.GetComponentInTag<RedoTurnButton>(UITag.UndoButton)?.HighLightButton(safeArea);
    }

    protected override void OnClosing()
    {
        UIMark.GetComponentInTag<HighlightableObject>(UITag.UndoButton)?.HideHighlight();
        if (showLeaveConfirmationPopup)
        {
            var isFree = LivesService.Instance.HasInfiniteLivesModifier && !CrownsService.Instance.isCurrentMatchCrownWorth;
            (isFree ? losePopup : leaveConfirmationPopup).Open();
        }
    }

    protected override void OnWake()
    {
        base.OnWake();
        Boosters.Instance.extraShots.Ended += OnBuyingEnded;
        Boosters.Instance.undo.Ended += OnBuyingEnded;
    }

    protected override void OnDestroy()
    {
        Boosters.Instance.extraShots.Ended -= OnBuyingEnded;
        Boosters.Instance.undo.Ended -= OnBuyingEnded;
        base.OnDestroy();
    }

    private void OnBuyingEnded(bool hasSucceeded)
    {
        if (!hasSucceeded)
        {
            getTurnsLabel.Text = LocalizationKeys.SHOP_OUT_OF_COINS_TITLE.Localize();
            getTurnsLabel.Transform.PunchPosition(new(14, 0, 0), 0.5f);
        }
    }
}
