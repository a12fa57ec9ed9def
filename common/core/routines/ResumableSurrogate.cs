using System.Collections;

namespace Korvelin.Core;

/// <summary>Runs the routines of objects that can't run their own, and of components that may be switched off meanwhile.</summary>
public static class ResumableSurrogate
{
    private static readonly PerGame<ResumableBehaviour?> cachedResumableBehaviour = new(() => null);

    private static ResumableBehaviour Runner
    {
        get
        {
            if (!cachedResumableBehaviour.Value.Exists())
            {
                var node = SceneNode.Create("ResumableSurrogate");
                cachedResumableBehaviour.Value = node.AddComponent<ResumableBehaviour>();
                node.KeepAcrossLoads();
            }

            return cachedResumableBehaviour.Value;
        }
    }

    /// <summary>The body runs to its first wait inside this call. While the game ends, nothing starts: the answer is null.</summary>
    /// <param name="enumerator">The routine's body.</param>
    /// <param name="ownerBehaviour">The routine ends when this component is destroyed.</param>
    public static Routine? StartResumable(IEnumerator enumerator, SceneComponent? ownerBehaviour = null)
    {
        if (ApplicationEvents.IsQuitting)
        {
            return null;
        }

        var runner = Runner;
        var routine = new Routine(enumerator, ownerBehaviour ?? runner, ownerBehaviour != runner);
        routine.driver = runner.StartRoutine(routine.Drive());
        return routine;
    }

    /// <summary>The routine's body is never advanced again, and its finished event stays out.</summary>
    public static void StopAndClear(ref Routine? routine)
    {
        if (!ApplicationEvents.IsQuitting)
        {
            routine?.Stop();
            routine = null;
        }
    }

    /// <summary>Replaces the routine that a field holds.</summary>
    public static void StopAndStart(ref Routine? routine, IEnumerator enumerator, SceneComponent? ownerBehaviour = null)
    {
        StopAndClear(ref routine);
        routine = StartResumable(enumerator, ownerBehaviour);
    }
}

/// <summary>Holds the routines.</summary>
public sealed class ResumableBehaviour : SceneComponent;
