namespace Rackmoor;

/// <summary>A city's river and its banks.</summary>
/// <param name="Width">Of the water.</param>
internal sealed record RiverLook(float Width)
{
    /// <summary>Broad walks of pale stone along the water in place of a kerb.</summary>
    public bool HasQuays
    {
        get; init;
    }

    public (Color Deep, Color Middle, Color Bright) Water { get; init; } = (Color.Hex("#1E7FD6"), Color.Hex("#37A9F0"), Color.Hex("#6CCBFA"));
}
