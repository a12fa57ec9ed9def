namespace Rackmoor;

/// <summary>An asset that the code and the saves know by an identifier that never changes. Its class names itself as the kind.</summary>
public abstract class CollectionItem<TItem> : DataAsset where TItem : CollectionItem<TItem>
{
    private readonly string? identifier;

    /// <summary>The asset's name, where it has none of its own.</summary>
    public string Identifier
    {
        get => identifier ?? name;
        init => identifier = value;
    }

    /// <summary>All that there are of this kind.</summary>
    public static AssetCollection<TItem> Values => AssetCollection<TItem>.Instance;

    public static IEnumerable<T> GetValues<T>() where T : TItem => Values.Items.OfType<T>();
}
