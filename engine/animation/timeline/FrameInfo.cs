namespace Runa;

/// <summary>The part of the timeline that a frame covers: after one second, up to and with another.</summary>
public readonly record struct FrameInfo(double After, double UpTo)
{
    /// <summary>One moment and nothing before it.</summary>
    public static FrameInfo At(double second) => new(Math.BitDecrement(second), second);

    public bool Covers(double second) => After < second && second <= UpTo;
}
