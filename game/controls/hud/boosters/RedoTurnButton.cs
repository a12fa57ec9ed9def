namespace Rackmoor;

/// <summary>Takes the last shot back. Its arrow turns while the table goes back.</summary>
public sealed class RedoTurnButton(ConsumableProductCommand consumable) : ConsumableCommandButton(consumable)
{
    /// <summary>No longer than the shortest way back: the arrow stands still again when the button can be pressed again.</summary>
    private const float TurnDuration = 1.4f;

    public required RectTransform arrow;

    private static UndoVariables Undo => UndoVariables.Instance;

    protected override bool IsUseful => MatchHistory.Instance.HistorySize >= 2;

    protected override bool IsInSight => !StateIdentifier.OutOfTurnsAdState.IsOpen();

    private HighlightableObject HighlightableObject => GetComponent<HighlightableObject>()!;

    public override bool ShouldAnimate() =>
        (PottedCueBallLastTurn() || FailedToPotTargetBalLastTurn()) && !Service.IsGoingToWin && !Service.HasUsedARedoTurn;

    /// <summary>Lifts the button above a popup.</summary>
    public void HighLightButton(SceneNode newParent)
    {
        ButtonWiggleAnimation.Stop();
        HighlightableObject.ShowHighlight(newParent, createPlaceHolderInParentLayout: true);
        if (ShouldAnimate())
        {
            ButtonWiggleAnimation.Animate();
        }
    }

    protected override void OnWake()
    {
        base.OnWake();
        this.FollowChanges(Undo.isRedoTurnActive, IsRedoTurnActiveOnValueChanged);
    }

    protected override void OnMatchTurnStartEvent()
    {
        if (Service.CurrentMatchState != MatchState.LossOutOfTurns)
        {
            HighlightableObject.HideHighlight();
        }

        base.OnMatchTurnStartEvent();
        if (IsUseful)
        {
            // Only the turn that came back goes without advice.
            Service.HasUsedARedoTurn = false;
        }
    }

    private static bool PottedCueBallLastTurn() =>
        TableVariables.Instance.currentTable.Value?.ShotResults?.PocketCollisions.Any(pot => pot.Ball.Type == BallType.Cue) ?? false;

    private static bool FailedToPotTargetBalLastTurn() => TableVariables.Instance.currentTable.Value?.ShotResults is { PocketCollisions.Count: 0 };

    private void IsRedoTurnActiveOnValueChanged(bool isActive)
    {
        if (isActive && !Undo.isResettingOnPottedCueBall.Value)
        {
            var look = GetComponent<ButtonLook>()!;
            look.LooksUsable = true;
            arrow.TurnBy(360, TurnDuration).WithEase(Ease.InOutCubic).Then(() => look.LooksUsable = false);
        }
    }
}
