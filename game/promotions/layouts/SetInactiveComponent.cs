namespace Korvelin.PromoSystem;

/// <summary>Switches its part of the card off, or on again.</summary>
public sealed class SetInactiveComponent : ReloadableComponent
{
    public bool isInactive;

    public void SetShouldDeactivate(bool value) => isInactive = value;

    public override Task<bool> ReloadComponentAsync()
    {
        Node.IsActive = !isInactive;
        IsReady = true;
        return Task.FromResult(true);
    }
}
