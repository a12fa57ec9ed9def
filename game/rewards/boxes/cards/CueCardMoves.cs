/*
 * Defines the animator for a cue's card: a Locked state and two ways out of it, Unlock with the
 * whole animation and Show with its result at once. CardPrizeCue names its nodes after the
 * constants here, sets the triggers and listens for the two reported moments. No transition leads
 * back to Locked.
 */
namespace Rackmoor;

/// <summary>How the card of a new cue is unlocked and turns over.</summary>
internal static class CueCardMoves
{
    // The triggers.
    public const string Unlock = "Unlock";
    /// <summary>
    /// Its clip only hides the back and the lock. It has no curve for the front, which thus relies
    /// on returning to the width it was composed with.
    /// </summary>
    public const string Show = "Show";

    // The objects.
    public const string Back = "Back";
    public const string Front = "Front";
    public const string Lock = "Lock";

    // What it tells.
    public const string SpringsOpen = "Springs open";
    public const string ShowsFront = "Shows front";

    /// <summary>
    /// In Unlock the back narrows to 0 at 0.36, just when the front starts to widen, so the two
    /// look like one turning card. Move one of these keys and the other must follow, or both sides
    /// show at once or neither does.
    /// </summary>
    public static Animator CreateAnimator() => new()
    {
        // The front is there from the start, if too thin to be seen: its pictures are painted meanwhile.
        { "Locked", new("Locked") { { Front, Animated.ScaleX, AnimationCurve.Constant(0) } } },
        {
            Unlock, new(Unlock)
            {
                { Lock, Animated.Angle, AnimationCurve.Smooth((0, 0), (0.04f, 9), (0.09f, -9), (0.14f, 0), (0.3f, 0), (0.5f, -40)) },
                { Lock, Animated.Scale, AnimationCurve.Smooth((0, 1), (0.12f, 0.92f), (0.2f, 1.25f), (0.3f, 1.12f)) },
                { Lock, Animated.Y, AnimationCurve.Smooth((0, 0), (0.28f, 0), (0.52f, -260)) },
                { Lock, Animated.GroupAlpha, AnimationCurve.Lines((0, 1), (0.34f, 1), (0.5f, 0)) },
                { $"{Lock}/Shackle", Animated.Y, AnimationCurve.Smooth((0, 0), (0.14f, 0), (0.2f, 20), (0.28f, 14)) },
                { $"{Lock}/Shackle", Animated.Angle, AnimationCurve.Smooth((0, 0), (0.14f, 0), (0.22f, -38), (0.3f, -28)) },
                { Back, Animated.ScaleX, AnimationCurve.Smooth((0, 1), (0.26f, 1), (0.36f, 0)) },
                { Front, Animated.ScaleX, AnimationCurve.Smooth((0, 0), (0.36f, 0), (0.48f, 1.06f), (0.58f, 1)) },
                { 0.14f, SpringsOpen },
                { 0.4f, ShowsFront },
            }
        },
        { Show, new(Show) { { Back, Animated.ScaleX, AnimationCurve.Constant(0) }, { Lock, Animated.GroupAlpha, AnimationCurve.Constant(0) } } },
        new Transition("Locked", Unlock) { When = Unlock },
        new Transition("Locked", Show) { When = Show },
    };
}
