namespace Rackmoor;

/// <summary>Runs a command that switches something, and shows whether it is on.</summary>
public sealed class ToggleCommandButton : CommandTextButton
{
    /// <summary>Lies on the button; only the button changes it.</summary>
    public required KVSwitch toggle;

    private ToggleCommand? toggleCommand;

    public override void Initialize(Command newCommand)
    {
        base.Initialize(newCommand);
        toggleCommand = newCommand as ToggleCommand;
        Show();
    }

    public override void OnPress()
    {
        base.OnPress();
        Show();
    }

    private void Show() => toggle.IsOn = toggleCommand is { Active: true };
}
