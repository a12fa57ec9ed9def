namespace Rackmoor;

/// <summary>How a city's padlock hangs, rattles, springs open and falls.</summary>
internal static class CityLockMoves
{
    /// <summary>The trigger that opens it.</summary>
    public const string Unlock = "Unlock";

    public const string Rattles = "Rattles";
    public const string SpringsOpen = "SpringsOpen";
    public const string IsGone = "IsGone";

    /// <summary>Of the sign, over the padlock.</summary>
    public const float PlateHeight = 126;

    private const string Locked = "Locked";
    private const string Padlock = "Padlock";
    private const string Shackle = "Padlock/Shackle";
    private const string Plate = "Plate";
    private const string Glow = "Glow";

    public static Animator CreateAnimator() => new()
    {
        {
            Locked, new(Locked, 3, loops: true)
            {
                { Padlock, Animated.Angle, AnimationCurve.Smooth((0, -3), (1.5f, 3), (3, -3)) },
                { Padlock, Animated.Y, AnimationCurve.Smooth((0, 0), (0.75f, 5), (1.5f, 0), (2.25f, 5), (3, 0)) },
                { Plate, Animated.Y, AnimationCurve.Constant(PlateHeight) },
            }
        },
        {
            Unlock, new(Unlock, 1)
            {
                // It resists until its sign has gone, which it would cover, springs open, hangs for a moment, and falls out of sight.
                { Padlock, Animated.Angle, AnimationCurve.Smooth((0, 0), (0.05f, 12), (0.11f, -12), (0.17f, 12), (0.23f, -8), (0.3f, 0), (0.62f, 0), (1, -48)) },
                { Padlock, Animated.Scale, AnimationCurve.Smooth((0, 1), (0.24f, 0.92f), (0.36f, 1.28f), (0.5f, 1.14f), (0.64f, 1.16f), (1, 0.7f)) },
                { Padlock, Animated.Y, AnimationCurve.Smooth((0, 0), (0.3f, 0), (0.4f, 34), (0.62f, 20), (1, -330)) },
                { Shackle, Animated.Y, AnimationCurve.Smooth((0, 0), (0.27f, 0), (0.35f, 24), (0.44f, 16)) },
                { Shackle, Animated.Angle, AnimationCurve.Smooth((0, 0), (0.27f, 0), (0.38f, -38), (0.48f, -28)) },
                { Glow, Animated.Alpha, AnimationCurve.Lines((0, 0), (0.26f, 0), (0.34f, 1), (0.6f, 0.8f), (0.85f, 0)) },
                { Glow, Animated.Scale, AnimationCurve.Smooth((0, 0.4f), (0.26f, 0.4f), (0.5f, 1.25f), (0.85f, 1.5f)) },
                { Plate, Animated.Scale, AnimationCurve.Smooth((0, 1), (0.1f, 1.08f), (0.27f, 0)) },
                { "", Animated.GroupAlpha, AnimationCurve.Lines((0, 1), (0.82f, 1), (1, 0)) },
                { 0.02f, Rattles },
                { 0.28f, SpringsOpen },
                { 1, IsGone },
            }
        },
        new Transition(Locked, Unlock) { When = Unlock },
    };
}
