namespace Runa;

/// <summary>Makes the rectangle as large as what it holds: a text, or children in a layout.</summary>
public sealed class ContentSizeFitter : LayoutRule
{
    public bool FitWidth { get; set; }

    public bool FitHeight { get; set; }

    protected internal override bool Apply()
    {
        if (GetComponent<IContentSize>() is not { } content)
        {
            return false;
        }

        var rect = Node.Rect;
        var hasChanged = FitWidth && Resize(rect, rect.Rect.Size with { X = content.PreferredWidth });

        // The height of a text follows from its width.
        hasChanged |= FitHeight && Resize(rect, rect.Rect.Size with { Y = content.PreferredHeight });
        return hasChanged;
    }
}
