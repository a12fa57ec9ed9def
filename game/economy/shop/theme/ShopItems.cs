
namespace Rackmoor;

/// <summary>The look of a city's shop.</summary>
public sealed class ShopItems : DataAsset
{
    /// <summary>The file of the city's roofs.</summary>
    public required string Skyline { get; init; }

    /// <summary>Of the ribbon's tails.</summary>
    public required Color RibbonBackgroundColor { get; init; }

    /// <summary>Of the ribbon's front, and of all that is lit.</summary>
    public required Color RibbonForegroundColor { get; init; }

    public required KVGradientSlicedImageColors BackgroundColor { get; init; }

    /// <summary>The key of the shop's name.</summary>
    public required string ShopTag { get; init; }

    /// <summary>What floats in the air: one of <see cref="Korvelin.Rackmoor.Shop.ShopAir"/>.</summary>
    public required string ParticleEffect { get; init; }
}
