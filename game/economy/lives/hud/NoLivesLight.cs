namespace Rackmoor;

/// <summary>Light behind the heart of a player who has no life left.</summary>
internal static class NoLivesLight
{
    public const string Start = "Start";
    public const string End = "End";

    private const string Light = "Light";

    /// <summary>Belongs behind the heart.</summary>
    public static SceneNode Create() => new(Light, Place.At(0, 0.5f, 52, 52, -16, 1)) { new Image { Picture = new SoftLight(Color.Hex("#FF5C74"), 12), IsHitTarget = false } };

    public static Animator CreateAnimator() => new()
    {
        { End, new(End) { { Light, Animated.Alpha, AnimationCurve.Constant(0) } } },
        { Start, new(Start, loops: true) { { Light, Animated.Alpha, AnimationCurve.Smooth((0, 0), (0.8f, 1), (1.6f, 0)) } } },
    };
}
