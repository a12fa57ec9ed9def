namespace Rackmoor;

/// <summary>Rows one below the other. They can be pulled only when there are more than fit.</summary>
public sealed class VerticalScrollList : SceneComponent
{
    private readonly SceneNode rows = new("Rows", Place.Top(0));
    private readonly ScrollView scroll = new() { Movement = ScrollMovement.Clamped };

    public int ChildrenCount => rows.Children.Count;

    public static SceneNode Create(RectTransform place, float spacing = 0)
    {
        var list = new VerticalScrollList();
        list.rows.Add(new VerticalLayout { FillWidth = true, Spacing = spacing });
        list.rows.Add(new ContentSizeFitter { FitHeight = true });
        return new SceneNode("List", place) { new RectMask(), list.scroll, list, list.rows };
    }

    public void AddObject(SceneNode newChild) => newChild.Enter(rows);

    /// <summary>Leaves alone what is no row of this list.</summary>
    public void RemoveObject(SceneNode child)
    {
        if (child.Parent == rows)
        {
            child.DestroyNow();
        }
    }

    public void Clear()
    {
        while (rows.Children is [.., var last])
        {
            last.DestroyNow();
        }
    }

    protected override void OnLateUpdate() =>
        scroll.Movement = rows.Rect.Rect.Height > Node.Rect.Rect.Height ? ScrollMovement.Elastic : ScrollMovement.Clamped;
}
