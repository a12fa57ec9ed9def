namespace Rackmoor;

/// <summary>Leads from a match back to the levels. An attempt that is still on is lost with it.</summary>
public sealed class LeaveLevelCommand : LoadSceneCommand
{
    public LeaveLevelCommand()
    {
        scene = JourneyScene.Name;
        shouldFade = true;
    }

    protected override void OnLeave() => Application.Tweens.KillAll(complete: true);
}
