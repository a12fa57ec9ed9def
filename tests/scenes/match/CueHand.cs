using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>Plays a shot as the player's controls do.</summary>
public static class CueHand
{
    /// <param name="at">A place on the table.</param>
    /// <param name="force">From 0 to 1.</param>
    public static void Strike(Vector2 at, float force)
    {
        var cue = CueVariables.Instance.currentCue.Value!;
        cue.LookAt(at);
        cue.SetSwingForceMultiplier(force);
        cue.Swing(animated: true);
    }
}
