namespace Rackmoor;

/// <summary>
/// The small irregularities of racked and dropped balls. Each rack starts a new one, so that a level is the same in every
/// attempt and nothing else is drawn from it.
/// </summary>
public sealed class RackRandom
{
    private uint state = 42;

    /// <summary>From -0.5 to 0.5.</summary>
    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state >> 8) / (float)(1 << 24) - 0.5f;
    }
}
