using Korvelin.Framework.Pooling;

namespace Rackmoor;

/// <summary>The assets with which every game starts. Each is found by its class.</summary>
public sealed class BuiltInAssets
{
    public BootstrapSettings bootstrapSettings = new();
    public SimplePoolSettings simplePoolSettings = new();
}
