namespace Rackmoor;

/// <summary>The colours of a frame, from its upper to its lower edge.</summary>
public sealed record KVGradientSlicedImageColors(Color FillTopColor, Color FillBottomColor)
{
    /// <summary>How bright the light along the edge is; 0 for none.</summary>
    public float TopBorderIntensity { get; init; } = 1;

    public float BottomBorderIntensity { get; init; } = 1;
}
