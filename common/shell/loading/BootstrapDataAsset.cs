namespace Rackmoor;

/// <summary>An asset that is initialised once, while the game loads.</summary>
public abstract class BootstrapDataAsset : DataAsset
{
    public abstract void Initialize();
}
