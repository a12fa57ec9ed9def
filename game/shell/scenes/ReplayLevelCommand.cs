namespace Rackmoor;

/// <summary>Starts the level again, by loading its scene anew.</summary>
public sealed class ReplayLevelCommand : LoadSceneCommand
{
    /// <summary>The old attempt is about to go: a match that is still being played counts as restarting.</summary>
    public event Action? Restarting;

    protected override void OnLeave()
    {
        Restarting?.Invoke();
        Application.Tweens.KillAll(complete: true);
    }
}
