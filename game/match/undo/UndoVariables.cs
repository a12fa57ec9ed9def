namespace Rackmoor;

/// <summary>How a turn is taken back.</summary>
public sealed class UndoVariables
{
    private static readonly PerGame<UndoVariables> instance = new(() => Application.Assets.LoadAll(new UndoVariables()));

    public static UndoVariables Instance => instance.Value;

    /// <summary>A turn is being taken back.</summary>
    public readonly BoolVariable isRedoTurnActive = new();

    /// <summary>It is taken back by a lesson, which counts the shot all the same.</summary>
    public readonly BoolVariable isResettingOnPottedCueBall = new();

    /// <summary>A turn is about to be taken back.</summary>
    public readonly ScriptableEvent onRedoWillLoadPreviousMemento = new();
    public readonly ScriptableEvent onRedoFinished = new();

    /// <summary>A lesson wants its shot played again.</summary>
    public readonly ResetOnPottedCueBallEvent resetOnPottedCueBallEvent = new();
}
