namespace Rackmoor;

/// <summary>Knows the one pocket that counts, in levels where not every pocket does.</summary>
public sealed class TargetPocketSystem : DataAsset
{
    /// <summary>Null while no pocket is chosen.</summary>
    public Pocket? CachedSelectedPocket { get; set; }

    public bool IsTargetPocket(Pocket pocket) => pocket == CachedSelectedPocket;

    public void ClearCachedVariables() => CachedSelectedPocket = null;
}
