namespace Korvelin.Core;

/// <summary>A data asset with hooks for the time in which the game runs.</summary>
public abstract class KVDataAsset : DataAsset
{
    protected virtual void OnRuntimeEnable()
    {
    }

    protected virtual void OnRuntimeDisable()
    {
    }

    protected override void OnEnable() => OnRuntimeEnable();

    protected override void OnDisable() => OnRuntimeDisable();
}
