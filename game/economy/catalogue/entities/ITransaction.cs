namespace Korvelin.Qel;

/// <summary>What is given together.</summary>
public interface IBundle : IBaseEntity
{
    IReadOnlyCollection<IProductAmount> ProductAmounts { get; }

    IReadOnlyCollection<IProduct> Products { get; }

    long GetAmount(IProduct product);
}

public interface ICost : IBaseEntity;

/// <summary>Is taken from the wallet; nothing at all for what is free.</summary>
public interface IProductCost : ICost
{
    IReadOnlyCollection<IProductAmount> ProductAmounts { get; }
}

/// <summary>Is paid in the store.</summary>
public interface IInAppPurchaseCost : ICost
{
    /// <summary>What the store calls it. Null when the store sells no such thing.</summary>
    string? InAppPurchaseId { get; }

    InAppPurchaseType? Type { get; }

    /// <summary>The price while the store hasn't named its own.</summary>
    double? GetAmount();

    double? GetAmountForCurrency(string currencyCode);
}

public enum InAppPurchaseType
{
    Consumable,
    NonConsumable,
    Subscription,
}

/// <summary>One cost, paid for one bundle.</summary>
public interface ITransaction : IBaseEntity
{
    IBundle Bundle { get; }

    ICost Cost { get; }

    string Tag { get; }

    /// <summary>What reports call it.</summary>
    string AnalyticsTag { get; }
}
