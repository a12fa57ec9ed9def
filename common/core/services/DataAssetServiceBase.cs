namespace Rackmoor;

/// <summary>A service of the game: one asset that holds its settings and is initialised once when the game starts.</summary>
public abstract class DataAssetServiceBase : DataAsset
{
    public abstract void Initialize();
}
