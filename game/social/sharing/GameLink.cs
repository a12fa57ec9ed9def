namespace Rackmoor;

/// <summary>Where others find the game, and can rate it.</summary>
public static class GameLink
{
    private static readonly PerGame<StoreLinksConfigurationObserver> storeLinks = new(static () => DataAsset.Load(new StoreLinksConfigurationObserver { entityKey = "default" }));

    public static string Address => storeLinks.Value.Entity.Playstore;

    /// <summary>Off as long as there is no such page: addresses of this kind belong to nobody.</summary>
    public static bool LeadsSomewhere => Uri.TryCreate(Address, UriKind.Absolute, out var page) && !page.Host.EndsWith(".example", StringComparison.OrdinalIgnoreCase);
}
