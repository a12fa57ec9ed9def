using System.Collections.Immutable;

namespace Rackmoor;

/// <summary>Something to buy, and what it costs.</summary>
public sealed record Purchase(string Product, int Amount, int CoinPrice)
{
    public string Id => IdOf(Product);

    public static string IdOf(string product) => $"buy {product}";
}

/// <summary>All that can be bought, with its price.</summary>
public static class Catalogue
{
    public static ImmutableArray<Purchase> Purchases { get; } =
    [
        new(ProductIds.Undo, 1, 120),
        new(ProductIds.Reposition, 1, 150),
        new(ProductIds.AimBoost, 1, 100),
        new(ProductIds.ExtraShots, 3, 300),
    ];

    public static Purchase? Find(string purchaseId) => Purchases.FirstOrDefault(purchase => purchase.Id == purchaseId);
}
