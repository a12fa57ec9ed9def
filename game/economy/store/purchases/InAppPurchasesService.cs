namespace Korvelin.InAppPurchases;

/// <summary>Where the game finds its store.</summary>
public static class InAppPurchasesService
{
    private static readonly PerGame<IInAppPurchasesService?> implementation = new(() => null);

    /// <summary>Null until the game's tables are loaded.</summary>
    public static IInAppPurchasesService? Implementation
    {
        get => implementation.Value;
        set => implementation.Value = value;
    }
}
