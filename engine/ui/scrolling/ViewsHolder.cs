namespace Runa;

/// <summary>The view of one item of a <see cref="RecyclingList"/>. It shows another item when its own is out of sight.</summary>
public class ViewsHolder(SceneNode root)
{
    public SceneNode Root { get; } = root;

    /// <summary>The item that it shows.</summary>
    public int ItemIndex { get; internal set; } = -1;
}
