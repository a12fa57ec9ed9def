namespace Rackmoor;

/// <summary>The order in which balls are to be potted, in levels that have one.</summary>
public sealed class SequenceVariables
{
    private static readonly PerGame<SequenceVariables> instance = new(() => Application.Assets.LoadAll(new SequenceVariables()));

    public static SequenceVariables Instance => instance.Value;

    /// <summary>All balls that have a place in the order, the first one first.</summary>
    public readonly BallVariables currentBallSequence = new();

    /// <summary>What is left of each group, in their order.</summary>
    public readonly BallVariablesArrayVariable ballSequencesValues = new();
    public readonly IntVariable currentSequenceIndex = new();
}
