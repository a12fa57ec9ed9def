using Rackmoor;

namespace Korvelin.TestAutomation.Release.Tags;

/// <summary>Tags that are assets: two of them are the same only if they are one object.</summary>
public class TagsCollection : AssetCollection<TagCollectionItem>
{
    public TagCollectionItem[] items = [];

    protected override IEnumerable<TagCollectionItem> CreateItems() => items;
}

public class TagCollectionItem : CollectionItem<TagCollectionItem>;

public class TagComponent : BaseTagComponent<TagCollectionItem>;
