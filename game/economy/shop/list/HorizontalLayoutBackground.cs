namespace Korvelin.Shop;

/// <summary>Lies behind a row of cards, and moves with them: a direct child of the list, whose items are drawn over it.</summary>
public sealed class HorizontalLayoutBackground : SceneComponent
{
    /// <summary>Between its edges and the cards.</summary>
    public Padding padding;

    private RecyclingList? list;

    /// <summary>From the start of the list's content to its own.</summary>
    public float Inset { get; set; }

    /// <summary>Places it, and hides it when it is out of sight.</summary>
    public void UpdatePosition()
    {
        var (rt, viewport) = (Node.Rect, list!.Viewport);
        var (position, size) = (list.InsetFromStart + Inset, rt.Rect.Width);
        var isVisible = position > -size && position < viewport.Rect.Width;
        if (Node.IsActive != isVisible)
        {
            Node.IsActive = isVisible;
        }

        rt.AnchoredPosition = rt.AnchoredPosition with { X = position };
    }

    protected override void OnWake()
    {
        list = Node.GetComponentInParent<RecyclingList>() ?? throw new InvalidOperationException("Component implementing IRCY not found in parents");
        if (Node.Parent != list.Viewport.Node)
        {
            throw new InvalidOperationException("HorizontalLayoutBackground can only work when attached to a direct child of RCY's Viewport.");
        }
    }
}
