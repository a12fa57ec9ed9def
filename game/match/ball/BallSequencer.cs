namespace Rackmoor;

/// <summary>A ball's place in the order in which the level wants its balls potted.</summary>
public sealed class BallSequencer : SceneComponent
{
    public bool useBallSequence;
    public int sequence;

    public bool UseBallSequence => useBallSequence;

    public int Sequence => sequence;
}
