namespace Rackmoor;

/// <summary>Leads from a match back to the map. An attempt that is still on is lost with it.</summary>
public sealed class CheckForContentUpdateAndLoadSceneCommand : LoadSceneCommand
{
    protected override void OnLeave() => Application.Tweens.KillAll(complete: true);
}
