namespace Korvelin.PurchaseComplete;

/// <summary>With which card a product is shown, and what that card is told.</summary>
public sealed record PurchaseCompleteConfigurationData(Blueprint Blueprint)
{
    /// <summary>Under this name the card gets the product's id.</summary>
    public string labelToInjectProductId { get; init; } = "product";

    /// <summary>Under this name the card gets the purchase's id.</summary>
    public string labelToInjectTransactionId { get; init; } = "transaction";

    public IReadOnlyDictionary<string, object?> ConfigurationData { get; init; } = new Dictionary<string, object?>();
}

/// <summary>A product that was bought.</summary>
public sealed class PurchaseCompleteModel(PurchaseCompleteConfigurationData configuration, string transactionId, string productId)
{
    public Blueprint Blueprint => configuration.Blueprint;

    public IReadOnlyDictionary<string, object?> ConfigurationData { get; } = new Dictionary<string, object?>(configuration.ConfigurationData)
    {
        [configuration.labelToInjectTransactionId] = transactionId,
        [configuration.labelToInjectProductId] = productId,
    };
}
