namespace Rackmoor;

/// <summary>How a ribbon sweeps in and leaves.</summary>
internal static class RibbonMoves
{
    /// <summary>The event at which all of it is there.</summary>
    public const string Entered = "OnEnterAnimationEnd";

    /// <param name="subTitleY">Where the lower ribbon comes to rest, seen from the upper one.</param>
    public static Animator CreateAnimator(float subTitleY) => new()
    {
        {
            "Enter", new("Enter")
            {
                { "", Animated.GroupAlpha, AnimationCurve.Lines((0, 0), (0.08f, 1)) },
                { "Ribbon", Animated.ScaleX, AnimationCurve.Smooth((0, 0.2f), (0.22f, 1.08f), (0.32f, 1)) },
                { "Ribbon", Animated.ScaleY, AnimationCurve.Smooth((0, 0.6f), (0.18f, 1.06f), (0.32f, 1)) },
                { "Subtitle", Animated.Scale, AnimationCurve.Smooth((0, 0.5f), (0.22f, 0.5f), (0.4f, 1)) },
                { "Subtitle", Animated.Y, AnimationCurve.Smooth((0, 0), (0.22f, 0), (0.42f, subTitleY * 1.12f), (0.52f, subTitleY)) },
                { 0.52f, Entered },
            }
        },
        {
            "Leave", new("Leave")
            {
                { "", Animated.GroupAlpha, AnimationCurve.Lines((0, 1), (0.1f, 1), (0.3f, 0)) },
                { "Ribbon", Animated.ScaleX, AnimationCurve.Smooth((0, 1), (0.1f, 1.06f), (0.3f, 0.3f)) },
                { "Subtitle", Animated.Y, AnimationCurve.Smooth((0, subTitleY), (0.12f, 0)) },
                { "Subtitle", Animated.Scale, AnimationCurve.Smooth((0, 1), (0.06f, 1), (0.14f, 0)) },
            }
        },
        new Transition("Enter", "Leave") { When = Ribbon.LeaveHash },
    };
}
