using Rackmoor;

namespace Korvelin.Rackmoor;

/// <summary>How a record names an item of a collection.</summary>
internal sealed class ItemReference : IRecord
{
    public string Item { get; set; } = "";

    public string Collection { get; init; } = "";

    public void NameFields(RecordFields fields)
    {
        Item = fields.Value("collectionItemGUID", Item);
        fields.Value("collectionGUID", Collection);
    }
}

public static class ItemFields
{
    /// <summary>An item of a collection. Returns the identifier that the field is to hold.</summary>
    public static string Item<TItem>(this RecordFields fields, string name, string identifier) where TItem : CollectionItem<TItem>
    {
        var reference = new ItemReference { Item = identifier, Collection = CollectionItem<TItem>.Values.Identifier };
        fields.Record(name, reference);
        return reference.Item;
    }
}
