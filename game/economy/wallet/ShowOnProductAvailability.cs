namespace Rackmoor;

/// <summary>Hides its object from a player who has none of a product.</summary>
public sealed class ShowOnProductAvailability : SceneComponent
{
    public WalletProductVariable? product;

    protected override void OnStart() => Node.IsActive = product is { Value: > 0 };
}

/// <summary>The same, but with a condition that shows it to everybody.</summary>
public sealed class ShowOnProductOrConditionAvailability : SceneComponent
{
    public required WalletProductVariable product;
    public required IReadOnlyVariable<bool> condition;

    protected override void OnStart() => Node.IsActive = product.Value > 0 || condition.Value;
}
