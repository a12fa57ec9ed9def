using System.Collections;

namespace Runa;

/// <summary>Runs every routine of the game, each in the phase of the frame that it waits for.</summary>
public sealed class Routines
{
    private readonly List<RunningRoutine> running = [];
    private readonly List<RunningRoutine> starting = [];

    /// <summary>The first step runs at once, inside this call. The routine ends with its owner's activity.</summary>
    public RunningRoutine Start(IEnumerator body, SceneComponent? owner = null)
    {
        var routine = new RunningRoutine(body, owner);
        if (owner is { IsDestroyed: true } or { Node.IsActiveInScene: false })
        {
            Application.Log.Error($"A routine can't start on {owner}: its object is not active.", owner);
            routine.Stop();
            return routine;
        }

        // Its first step may switch its own object off.
        starting.Add(routine);
        routine.Resume();
        starting.Remove(routine);
        if (routine.IsRunning)
        {
            running.Add(routine);
        }

        return routine;
    }

    internal void StopAllOf(SceneComponent owner)
    {
        StopAllOf(owner, running);
        StopAllOf(owner, starting);
    }

    internal void Resume(RoutinePhase phase)
    {
        var hasEnded = false;
        for (int i = 0, count = running.Count; i < count; i++)
        {
            var routine = running[i];
            if (routine.Phase == phase)
            {
                routine.Resume();
            }

            hasEnded |= !routine.IsRunning;
        }

        if (hasEnded)
        {
            running.RemoveAll(static routine => !routine.IsRunning);
        }
    }

    private static void StopAllOf(SceneComponent owner, List<RunningRoutine> routines)
    {
        // What ends may start others.
        for (int i = 0, count = routines.Count; i < count; i++)
        {
            if (routines[i].Owner == owner)
            {
                routines[i].Stop();
            }
        }
    }
}
