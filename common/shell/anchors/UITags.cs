namespace Rackmoor;

public static class UITags
{
    /// <summary>For tags that stand in a file, written exactly as they are named here.</summary>
    public static bool TryFindUITagByName(string tagName, out UITag tag) => Enum.TryParse(tagName, out tag) && tag.ToString() == tagName;
}
