/*
 * Maps product ids to the sprites that stand for them. GetVisualForProductByID searches the fixed
 * list in order, ignoring case, and returns the first match or null. The visual it returns also
 * looks up the key of the product's name.
 */
using System.Numerics;
using Korvelin.Configuration;
using Rackmoor;

namespace Korvelin.Rackmoor;

/// <summary>How each product is shown.</summary>
public sealed class ProductVisuals : DataAsset
{
    private static readonly Vector2 Size = new(256);

    /// <summary>
    /// Ids are compared as whole texts. Nothing here fills in the {0}, so those entries match only
    /// an id that contains it literally.
    /// </summary>
    private readonly ProductVisual[] visuals =
    [
        new(ProductIds.Coins, new(Icons.Coin, Size)),
        new(ProductIds.Life, new(Icons.Heart, Size)),
        new(ProductIds.LifeRefill, new(Icons.Heart, Size)),
        new(ProductIds.InfiniteLives, new(Icons.EndlessHeart, Size)),
        new(ProductIds.ExtraShots, new(Icons.ExtraShots, Size)),
        new(ProductIds.Undo, new(Icons.Undo, Size)),
        new(ProductIds.AimBoost, new(Icons.AimBoost, Size)),
        new(ProductIds.Reposition, new(Icons.MoveBall, Size)),
        new("box_{0}_1", new(Chest.Gold, Size)),
        new("box_{0}_2", new(Chest.Silver, Size)),
        new("box_{0}_3", new(Chest.Bronze, Size)),
        new("box_{0}_10", new(Chest.Teal, Size)),
        new("box_{0}_20", new(Chest.Slate, Size)),
        new("box_star_road_cue", new(Chest.Purple, Size)),
        new("box_progressive_video_rewards", new(Chest.Green, Size)),
        new("box_login_chest", new(Chest.Red, Size)),
    ];

    /// <summary>Null for a product without a picture.</summary>
    public ProductVisual? GetVisualForProductByID(string productId) =>
        Array.Find(visuals, visual => visual.ProductID.Equals(productId, StringComparison.OrdinalIgnoreCase));
}

/// <summary>
/// The key is read from the configuration at each call. A product without a row, or without a tag
/// in it, gets its own id as the key, so the result isn't null.
/// </summary>
public sealed record ProductVisual(string ProductID, Sprite Sprite)
{
    /// <summary>The key of its name.</summary>
    public string LocalizationKey => ConfigurationService.Get<ProductsLocalization>().GetValueOrDefault(ProductID)?.LocalizationTag ?? ProductID;
}
