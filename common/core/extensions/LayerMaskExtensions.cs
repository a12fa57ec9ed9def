namespace Korvelin.Core;

public static class LayerMaskExtensions
{
    public static bool IsInLayerMask(this uint mask, int layer) => (mask & (1u << layer)) != 0;
}
