namespace Korvelin.InAppPurchases;

/// <summary>How something ended that the store was asked to do.</summary>
public abstract class OperationResult(string? error)
{
    public string? Error { get; } = error;

    public bool Success => Error is null;
}

/// <summary>What was asked for; after a success only what the store really sells.</summary>
public sealed class RegisterOperationResult(IEnumerable<string>? consumableProductIds, IEnumerable<string>? nonConsumableProductIds, IEnumerable<string>? subscriptionProductIds, string? error) : OperationResult(error)
{
    public IEnumerable<string>? ConsumableProductIds { get; } = consumableProductIds;

    public IEnumerable<string>? NonConsumableProductIds { get; } = nonConsumableProductIds;

    public IEnumerable<string>? SubscriptionProductIds { get; } = subscriptionProductIds;
}

public sealed class RestoreOperationResult(string? error) : OperationResult(error);
