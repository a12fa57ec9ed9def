namespace Rackmoor;

/// <summary>The next way to the map leads past the scene for new content, whether there is some or not.</summary>
public sealed class ToggleContentUpdateCommand : Command
{
    public required ContentUpdateCheckOperation contentUpdateCheckOperation;

    public override void Execute()
    {
        contentUpdateCheckOperation.ToggleContentUpdate();
        DebugMenu.Instance?.Log(contentUpdateCheckOperation.HasPendingUpdates() ? "The next way to the map leads past new content." : "No new content waits.");
    }
}

/// <summary>Shows which versions of the content have come, and when.</summary>
public sealed class PrintContentLogCommand : Command
{
    public override void Execute() => DebugMenu.Instance?.Log(StartUp.Instance.content.kvFetchablesDebugLog.Value);
}
