namespace Rackmoor;

/// <summary>All assets of one kind, in an order that may mean something. It is one of the game's built-in assets.</summary>
public abstract class AssetCollection<TItem> : ResourceDataAssetSingleton<AssetCollection<TItem>> where TItem : CollectionItem<TItem>
{
    private TItem[] items = [];
    private bool isLoaded;

    /// <summary>Saves name it beside the item's own.</summary>
    public virtual string Identifier => GetType().Name;

    public IReadOnlyList<TItem> Items => Loaded;

    /// <summary>For an item that must be there.</summary>
    public TItem this[string identifier] =>
        Find(identifier) ?? Substitute ?? throw new KeyNotFoundException($"{GetType().Name} has no item {identifier}.");

    /// <summary>Stands in for an item that a damaged file has lost.</summary>
    protected virtual TItem? Substitute => null;

    private TItem[] Loaded => isLoaded ? items : LoadItems();

    /// <summary>Null when there is no such item: a save may name one that is gone.</summary>
    public TItem? Find(string? identifier) => Array.Find(Loaded, item => item.Identifier == identifier);

    /// <summary>-1 for an item that is not listed.</summary>
    public int IndexOf(TItem item) => Array.IndexOf(Loaded, item);

    /// <summary>Called when the first item is asked for.</summary>
    protected abstract IEnumerable<TItem> CreateItems();

    /// <summary>The next one who asks gets new items. Until then the old ones stay.</summary>
    protected void Renew() => isLoaded = false;

    private TItem[] LoadItems()
    {
        Array.ForEach(items, Application.Assets.Unload);
        items = [.. CreateItems()];

        // An item may look for another while it wakes.
        isLoaded = true;
        Array.ForEach(items, item => Load(item));
        return items;
    }
}
