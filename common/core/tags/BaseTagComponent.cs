/*
 * Keeps a table from tag to the components that carry it, shared by all subclasses with the same
 * TagType. Components enter it on waking and leave it when destroyed, and a change through Tag
 * moves them from one list to the other.
 */
namespace Korvelin.TestAutomation.Release.Tags;

/// <summary>Lets anyone find this object by a tag, from its waking to its end, switched off or not.</summary>
public abstract class BaseTagComponent<TagType> : SceneComponent
    where TagType : notnull
{
    private static readonly PerGame<Dictionary<TagType, List<BaseTagComponent<TagType>>>> ExistingObjects = new(() => []);

    /// <summary>
    /// Set this directly only before the component wakes. Later the table would still hold it under
    /// the old value, so use Tag.
    /// </summary>
    public required TagType automationTag;

    public TagType Tag
    {
        get => automationTag;
        set
        {
            // Must come before the assignment, since the old tag is the key under which the
            // component is found.
            UnregisterTag();
            automationTag = value;
            RegisterTag();
        }
    }

    /// <summary>In the order in which they took the tag.</summary>
    public static BaseTagComponent<TagType>[] FindAll(TagType tag)
    {
        if (!ExistingObjects.Value.TryGetValue(tag, out var tagged))
        {
            return [];
        }

        RemoveNullInstances(tagged);
        // A copy, so the caller can change tags or destroy objects while going through it.
        return [.. tagged];
    }

    public static int Count(TagType tag) => FindAll(tag).Length;

    public static void RemoveNullInstances(List<BaseTagComponent<TagType>> list) => list.RemoveAll(static tagged => !tagged.Exists());

    public void RegisterTag()
    {
        if (!ExistingObjects.Value.TryGetValue(automationTag, out var tagged))
        {
            ExistingObjects.Value[automationTag] = tagged = [];
        }

        // Nothing checks for a repeat: each call adds an entry, which needs an UnregisterTag of
        // its own.
        tagged.Add(this);
    }

    public void UnregisterTag()
    {
        // The list goes with its last component, so unused tags don't pile up in the table.
        if (ExistingObjects.Value.TryGetValue(automationTag, out var tagged) && tagged.Remove(this) && tagged.Count == 0)
        {
            ExistingObjects.Value.Remove(automationTag);
        }
    }

    protected override void OnWake() => RegisterTag();

    protected override void OnDestroy() => UnregisterTag();
}
