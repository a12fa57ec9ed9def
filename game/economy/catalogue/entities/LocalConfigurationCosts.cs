/*
 * Gives the two ways to pay for a transaction from the tables. The product cost gathers its rows
 * once and keeps them, while the store cost looks its row up again at each read.
 * LocalConfigurationTransaction chooses between them by whether inapp_costs has the cost's id.
 */
using Korvelin.Configuration;
using Qel;

namespace Korvelin.Qel;

public sealed class LocalConfigurationProductCost(Cost cost) : LocalConfigurationBaseEntity(cost.Id, cost.Name), IProductCost
{
    private readonly Lazy<IProductAmount[]> productAmounts = Later<IProductAmount[]>(() =>
        [.. ConfigurationService.Get<ProductCosts>().Values
            .Where(row => row.CostId == cost.Id)
            .Select(row => new LocalProductAmount(new LocalConfigurationProduct(row.Product), row.Amount))]);

    /// <summary>A cost without rows is free.</summary>
    public IReadOnlyCollection<IProductAmount> ProductAmounts => productAmounts.Value;
}

public sealed class LocalConfigurationInAppPurchaseCost(Cost cost) : LocalConfigurationBaseEntity(cost.Id, cost.Name), IInAppPurchaseCost
{
    public string? InAppPurchaseId => Inapp?.Name;

    /// <summary>
    /// A cost without a store row and a type word that isn't listed here both come out as null.
    /// </summary>
    public InAppPurchaseType? Type => Inapp?.InappType switch
    {
        "consumable" => InAppPurchaseType.Consumable,
        "non-consumable" => InAppPurchaseType.NonConsumable,
        "subscription" => InAppPurchaseType.Subscription,
        _ => null,
    };

    /// <summary>
    /// Id is the cost's number, which is also the key of inapp_costs. Without a row this is null,
    /// and the store id, the type and the price are then null too.
    /// </summary>
    private Inapp? Inapp => ConfigurationService.Get<InappCosts>().GetValueOrDefault(Id)?.Inapp;

    public double? GetAmount() => GetAmountForCurrency("USD");

    /// <summary>By way of a decimal, or 2.99 would become 2.9900000095.</summary>
    public double? GetAmountForCurrency(string currencyCode) =>
        Inapp is { } inapp ? (double?)(decimal?)ConfigurationService.Get<InappPriceTierLocales>().GetValueOrDefault(new(inapp.InappPriceTierId, currencyCode))?.Amount : null;
}
