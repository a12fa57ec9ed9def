namespace Korvelin.TestAutomation.Release.Tags;

/// <summary>Tags that are assets: two of them are the same only if they are one object.</summary>
public class TagsCollection : DataAsset
{
    public TagCollectionItem[] items = [];
}

public class TagCollectionItem : DataAsset;

public class TagComponent : BaseTagComponent<TagCollectionItem>;
