namespace Rackmoor;

/// <summary>Names an item of a collection, in a save too. The item itself is looked up each time it is asked for.</summary>
public abstract record IndirectReference<TItem>(string Identifier) where TItem : CollectionItem<TItem>
{
    /// <summary>Null when there is no such item.</summary>
    public TItem? Ref => CollectionItem<TItem>.Values.Find(Identifier);
}
