namespace Runa;

/// <summary>
/// What is painted on a sphere, in its own space. Seen from the front it has a band around its middle between two caps, a
/// disc in the middle and another one at the back, and six spots where the axes leave it. Lengths are shares of the radius.
/// </summary>
public sealed record SphereSkin(Color Color)
{
    /// <summary>How far the band reaches above and below the middle; from 1 on there are no caps.</summary>
    public float BandHeight { get; init; } = 2;

    public Color CapColor { get; init; } = Color.White;

    /// <summary>Its upper edge points up while the sphere isn't turned.</summary>
    public Picture? Disc { get; init; }

    public float DiscRadius { get; init; } = 0.56f;

    public Color SpotColor { get; init; } = Color.Black;

    public float SpotRadius { get; init; }
}
