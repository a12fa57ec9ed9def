namespace Rackmoor;

/// <summary>Lets others find its object by a tag while it is switched on.</summary>
public sealed class UIMark(UITag tag) : SceneComponent
{
    private static readonly PerGame<List<UIMark>> marks = new(() => []);

    /// <summary>Of several the one that was switched on first; null when there is none.</summary>
    public static Transform? Find(UITag tag) => marks.Value.Find(mark => mark.Tag == tag)?.Transform;

    /// <summary>A component of the object with this tag.</summary>
    public static T? GetComponentInTag<T>(UITag tag) where T : class => Find(tag)?.Node.GetComponent<T>();

    private UITag Tag => tag;

    protected override void OnEnable() => marks.Value.Add(this);

    protected override void OnDisable() => marks.Value.Remove(this);
}
