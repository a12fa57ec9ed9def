namespace Rackmoor;

/// <summary>
/// Takes the last shot back: the table is again as it was when the cue struck, and the player shoots anew. What he paid for
/// stays paid.
/// </summary>
public sealed partial class RedoTurnSystem : SceneComponent
{
    /// <summary>Two balls' places are the same up to here; squared.</summary>
    private const float Nearest = 1e-10f;

    private readonly MatchVariables variables = MatchVariables.Instance;

    private static WalletVariables Wallet => WalletVariables.Instance;

    private static TurnVariables Turns => TurnVariables.Instance;

    private static UndoVariables Undo => UndoVariables.Instance;

    /// <summary>There is a shot to take back.</summary>
    public bool CanRedo => MatchHistory.Instance.HistorySize >= 2 && !Undo.isRedoTurnActive.Value;

    private static GameplayService Service => GameplayService.Instance;

    private IntVariableMemento SavedTurn => ((IntVariableHistoryElement)Turns.currentTurn.GetHistoryElement()).CurrentMemento!;

    public void Redo()
    {
        if (!CanRedo)
        {
            return;
        }

        Undo.isRedoTurnActive.Value = true;
        Service.HasUsedARedoTurn = true;
        ResumableSurrogate.StartResumable(RedoTurn(FindMovedBalls()), this);
    }

    protected override void OnWake()
    {
        Undo.resetOnPottedCueBallEvent.OnResetOnPottedCueBallEvent += OnResetOnPottedCueBall;
        AtEnd(() => Undo.resetOnPottedCueBallEvent.OnResetOnPottedCueBallEvent -= OnResetOnPottedCueBall);
        Turns.extraShotsEventDelegate.OnExtraShotsPurchasedOnOutOfTurnsEvent += OnExtraShotsPurchasedOnOutOfTurns;
        AtEnd(() => Turns.extraShotsEventDelegate.OnExtraShotsPurchasedOnOutOfTurnsEvent -= OnExtraShotsPurchasedOnOutOfTurns);
        Wallet.permanentCoinMovementEvent.OnPermanentCoinMovementEvent += OnPermanentCoinMovementEvent;
        AtEnd(() => Wallet.permanentCoinMovementEvent.OnPermanentCoinMovementEvent -= OnPermanentCoinMovementEvent);
        Service.OnRedoTurnSystemAwake(this);
    }

    protected override void OnDestroy()
    {
        Undo.isRedoTurnActive.Value = false;
        Undo.isResettingOnPottedCueBall.Value = false;
        Service.OnRedoTurnSystemDestroyed();
    }

    /// <summary>A lesson takes the shot back by itself, but counts it: its turn is saved as a later one.</summary>
    private void OnResetOnPottedCueBall()
    {
        SavedTurn.Value++;
        MatchHistory.Instance.SaveMemento();
        Undo.isResettingOnPottedCueBall.Value = true;
        Redo();
    }

    /// <summary>The turn that could not be played begins anew, and is saved anew.</summary>
    private void OnExtraShotsPurchasedOnOutOfTurns()
    {
        MatchHistory.Instance.DeletePreviousMemento();
        Service.SetCurrentMatchState(MatchState.Ongoing);
    }

    private void OnPermanentCoinMovementEvent(long amount) =>
        ((WalletProductVariableHistoryElement)Wallet.coins.GetHistoryElement()).AddToMementos(amount);

    /// <summary>Those that the last shot has moved.</summary>
    private List<Ball> FindMovedBalls()
    {
        var saved = ((BallVariablesHistoryElement)TableVariables.Instance.currentBalls.GetHistoryElement()).Mementos.ElementAt(1);
        return [.. saved.BallMementos
            .Where(memento => memento.Target.Exists() && (memento.Target.Position - memento.Position).LengthSquared() >= Nearest)
            .Select(memento => memento.Target)];
    }
}
