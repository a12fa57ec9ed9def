namespace Rackmoor;

/// <summary>How the pin's body moves while it jumps: it ducks, stretches in the air, and bounces where it lands.</summary>
public static class PinClips
{
    public const string Pin = "Pin";

    /// <summary>Of the pin's tip, seen from the middle of its place.</summary>
    public const float Tip = -62;

    public const float Height = 124;

    /// <summary>The share of a jump for which the pin ducks first.</summary>
    private const float Duck = 0.16f;

    /// <summary>From the share of a jump's time to that of its way.</summary>
    public static AnimationCurve Takeoff => AnimationCurve.Lines((0, 0), (Duck, 0), (1, 1));

    public static AnimationClip CreateJump(float length) => new("Jump")
    {
        { Pin, Animated.ScaleX, AnimationCurve.Smooth((0, 1), (Duck * length, 1.22f), (0.35f * length, 0.84f), (0.6f * length, 0.95f), (length, 0.9f)) },
        { Pin, Animated.ScaleY, AnimationCurve.Smooth((0, 1), (Duck * length, 0.72f), (0.35f * length, 1.2f), (0.6f * length, 1.05f), (length, 1.12f)) },
    };

    public static AnimationClip CreateLanding() => new("Landing")
    {
        { Pin, Animated.ScaleX, AnimationCurve.Smooth((0, 0.95f), (0.06f, 1.26f), (0.17f, 0.92f), (0.27f, 1.04f), (0.35f, 1)) },
        { Pin, Animated.ScaleY, AnimationCurve.Smooth((0, 1.08f), (0.06f, 0.68f), (0.17f, 1.12f), (0.27f, 0.96f), (0.35f, 1)) },
    };

    /// <summary>Three times on the spot, for joy.</summary>
    public static AnimationClip CreateHops()
    {
        var (height, length, breadth) = (new List<(float, float)>(), new List<(float, float)>(), new List<(float, float)>());
        for (var hop = 0; hop < 3; hop++)
        {
            var start = hop * 0.5f;
            height.AddRange([(start, Tip), (start + 0.1f, Tip), (start + 0.28f, Tip + 90), (start + 0.46f, Tip)]);
            length.AddRange([(start, 1), (start + 0.1f, 0.74f), (start + 0.2f, 1.16f), (start + 0.46f, 1.05f)]);
            breadth.AddRange([(start, 1), (start + 0.1f, 1.2f), (start + 0.2f, 0.88f), (start + 0.46f, 0.97f)]);
        }

        height.Add((1.6f, Tip));
        length.Add((1.6f, 1));
        breadth.Add((1.6f, 1));
        return new("Hops")
        {
            { Pin, Animated.Y, AnimationCurve.Smooth(height) },
            { Pin, Animated.ScaleY, AnimationCurve.Smooth(length) },
            { Pin, Animated.ScaleX, AnimationCurve.Smooth(breadth) },
        };
    }
}
