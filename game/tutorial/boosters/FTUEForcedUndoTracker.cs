using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Teaches to take a failed shot back. It may come after the last turn: then it saves the match.</summary>
public sealed class FTUEForcedUndoTracker : FTUEPopupTracker
{
    private bool showing;

    public FTUEForcedUndoTracker() =>
        Gift = new(BoosterVariables.Instance.undoDefinition, UITag.UndoButton, record => record.HasCreditedFTUEUndo, (record, isGiven) => record.SetCreditedFTUEUndo(isGiven));

    private static TurnVariables Turns => TurnVariables.Instance;

    private static bool IsUndoUnlocked => ConfigurationService.Get<LevelUnlockables>().TryGetValue("undo", out var undo) && undo.HasBeenReached();

    public override bool ShouldShowFTUE() => !IsComplete && Turns.didFailShot.Value && Turns.currentTurn.Value > 1 && IsUndoUnlocked;

    public override void OnStep(int stepNumber)
    {
        if (stepNumber == 0)
        {
            Gift!.Give();
        }
    }

    /// <summary>However the lesson ends, the shot is taken back.</summary>
    public override void MarkComplete()
    {
        var wasShowing = showing;
        showing = false;
        var isTakenBack = wasShowing && Gift!.TryUse() && UndoVariables.Instance.isRedoTurnActive.Value;
        base.MarkComplete();
        if (wasShowing && !isTakenBack)
        {
            // The match has waited for the lesson. There may be no turn left to play.
            MatchVariables.Instance.currentRuleset.Value?.TurnRule.StartTurn();
        }
    }

    protected override void ShowFTUE()
    {
        showing = true;
        base.ShowFTUE();
    }
}
