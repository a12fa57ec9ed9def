/*
 * Joins a transactions row to its bundle and its cost, each built on first use and then kept.
 */
using Korvelin.Configuration;
using Qel;

namespace Korvelin.Qel;

public sealed class LocalConfigurationTransaction(Transaction transaction) : LocalConfigurationBaseEntity(transaction.Id, transaction.Name), ITransaction
{
    private readonly Lazy<IBundle> bundle = Later<IBundle>(() => new LocalConfigurationBundle(transaction.Bundle));
    /// <summary>
    /// A row in inapp_costs decides: a cost id listed there is paid in the store, and another
    /// becomes a product cost, which is free if product_costs has no rows for it.
    /// </summary>
    private readonly Lazy<ICost> cost = Later<ICost>(() => ConfigurationService.Get<InappCosts>().ContainsKey(transaction.CostId)
        ? new LocalConfigurationInAppPurchaseCost(transaction.Cost)
        : new LocalConfigurationProductCost(transaction.Cost));

    public IBundle Bundle => bundle.Value;

    public ICost Cost => cost.Value;

    public string Tag => transaction.Tag;

    public string AnalyticsTag => transaction.AnalyticsTag;
}
