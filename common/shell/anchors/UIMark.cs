using System.Collections;

namespace Rackmoor;

/// <summary>Lets others find its object by a tag while it is switched on.</summary>
public sealed class UIMark(UITag tag) : SceneComponent
{
    private static readonly PerGame<List<UIMark>> marks = new(() => []);
    private static readonly PerGame<List<Waiting>> waiting = new(() => []);

    /// <summary>Of several the one that was switched on first; null when there is none.</summary>
    public static Transform? Find(UITag tag) => marks.Value.Find(mark => mark.Tag == tag)?.Transform;

    /// <summary>A component of the object with this tag.</summary>
    public static T? GetComponentInTag<T>(UITag tag) where T : class => Find(tag)?.Node.GetComponent<T>();

    /// <param name="owner">Waits no longer than it exists.</param>
    /// <param name="tag">Of the object.</param>
    /// <param name="found">Called at once when the object is there, or else for each that comes.</param>
    public static void WaitForFirstElementWithTag(SceneComponent owner, UITag tag, Action<Transform> found)
    {
        if (Find(tag) is { } element)
        {
            found(element);
            return;
        }

        var entry = new Waiting(tag, found);
        waiting.Value.Add(entry);
        owner.AtEnd(() => waiting.Value.Remove(entry));
    }

    /// <summary>The same for a component of the object: null when the object is there without it. One that comes later without it is passed over.</summary>
    public static void WaitForFirstComponentWithTag<T>(SceneComponent owner, UITag tag, Action<T?> found) where T : class
    {
        if (Find(tag) is { } there)
        {
            found(there.Node.GetComponent<T>());
            return;
        }

        WaitForFirstElementWithTag(owner, tag, element =>
        {
            if (element.Node.GetComponent<T>() is { } component)
            {
                found(component);
            }
        });
    }

    /// <summary>Ends when there is an object with each of the tags.</summary>
    public static IEnumerator WaitForElementsEnumerator(params UITag[] tags)
    {
        while (tags.Any(tag => Find(tag) is null))
        {
            yield return null;
        }
    }

    private UITag Tag => tag;

    protected override void OnEnable()
    {
        marks.Value.Add(this);
        foreach (var entry in waiting.Value.FindAll(entry => entry.Tag == tag))
        {
            entry.Found(Transform);
        }
    }

    protected override void OnDisable() => marks.Value.Remove(this);

    private sealed record Waiting(UITag Tag, Action<Transform> Found);
}
