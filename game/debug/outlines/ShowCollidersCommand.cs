namespace Rackmoor;

/// <summary>Switches the outlines on and off.</summary>
public sealed class ShowCollidersCommand : ToggleCommand
{
    public required StandalonePlayerColliderRenderer renderer;

    public override void Execute()
    {
        base.Execute();
        renderer.Enabled = Active;
    }
}
