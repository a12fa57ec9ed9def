namespace Rackmoor;

/// <summary>Leads from a match back to the map, by way of new content if some waits. An attempt that is still on is lost with it.</summary>
public sealed class CheckForContentUpdateAndLoadSceneCommand : LoadSceneCommand
{
    /// <summary>Null: there is never any.</summary>
    public ContentUpdateCheckOperation? contentUpdateCheckOperation;

    /// <summary>Other content waits to be put in place.</summary>
    public bool LeadsToContentUpdate => contentUpdateCheckOperation?.HasPendingUpdates() ?? false;

    protected override string Target => LeadsToContentUpdate ? contentUpdateCheckOperation!.installScene.name : scene;

    protected override void OnLeave() => Application.Tweens.KillAll(complete: true);
}
