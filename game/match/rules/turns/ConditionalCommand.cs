namespace Rackmoor;

/// <summary>A command with a switch: whoever wants it to run at the next turn's start or end turns it on.</summary>
public sealed class ConditionalCommand(BoolVariable isActive, Command command) : DataAsset
{
    public bool IsActive
    {
        get => isActive.Value;
        set => isActive.Value = value;
    }

    public void ExecuteCommand() => command.Execute();
}
