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
    /// <param name="fields">Of the record.</param>
    /// <param name="name">The field's.</param>
    /// <param name="identifier">The item's.</param>
    /// <param name="collection">The collection's: it may be gone when the game saves for the last time.</param>
    public static string Item(this RecordFields fields, string name, string identifier, string collection)
    {
        var reference = new ItemReference { Item = identifier, Collection = collection };
        fields.Record(name, reference);
        return reference.Item;
    }
}
