/*
 * Builds the animator that scales a badge: it stays at zero in Away, pops in on the entrance
 * trigger, shrinks on the exit trigger and ends in Gone.
 */
namespace Korvelin.Rackmoor.Promos;

/// <summary>How a badge comes to the map's edge, and leaves it for the next one.</summary>
internal static class BadgeMoves
{
    public static Animator CreateAnimator() => new()
    {
        { "Away", Scale("Away", (0, 0)) },
        { "Entrance", Scale("Entrance", (0, 0), (0.2f, 1.12f), (0.32f, 0.96f), (0.42f, 1)) },
        new AnimationState("Exit", Scale("Exit", (0, 1), (0.08f, 1.06f), (0.24f, 0)), new ExitStateMachine()),
        { "Gone", Scale("Gone", (0, 0)) },
        new Transition("Away", "Entrance") { When = DefaultAutoRotatingDisplaysManager.EntranceTrigger },
        new Transition("Entrance", "Exit") { When = DefaultAutoRotatingDisplaysManager.ExitTrigger },
        new Transition("Exit", "Gone"),
    };

    /// <summary>
    /// Keys are pairs of time and scale: Entrance overshoots to 1.12 at 0.2, dips to 0.96 and
    /// settles at 1.
    /// </summary>
    private static AnimationClip Scale(string name, params (float, float)[] keys) => new(name) { { "", Animated.Scale, AnimationCurve.Smooth(keys) } };
}
