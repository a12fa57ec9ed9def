namespace Rackmoor;

public sealed class KVFetchablesProjectSpecificSettings : DataAsset
{
    /// <summary>After so many tries a version that doesn't load is passed over. 0: never.</summary>
    public int maxAttemptsToInstallConfiguration = 3;
}
