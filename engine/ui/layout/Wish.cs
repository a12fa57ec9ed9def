namespace Runa;

/// <summary>The size that an element wants along one axis: 0 is X, 1 is Y.</summary>
internal readonly record struct Wish(float Min, float Size, float Flexible)
{
    /// <summary>What it is laid out with. In a group that fills this axis, an element without wishes takes what it gets.</summary>
    public static Wish Of(SceneNode element, int axis, bool fills)
    {
        var asked = element.GetComponent<LayoutElement>() is { Enabled: true } found ? found : null;
        var (min, preferred, flexible) = axis == 0
            ? (asked?.MinWidth, asked?.PreferredWidth, asked?.FlexibleWidth ?? 0)
            : (asked?.MinHeight, asked?.PreferredHeight, asked?.FlexibleHeight ?? 0);
        flexible = Math.Max(flexible, fills ? 1 : 0);
        var size = preferred ?? (min is null && flexible == 0 ? element.Rect.Rect.Size[axis] : 0);
        return new(min ?? size, Math.Max(size, min ?? 0), flexible);
    }

    /// <summary>What it needs to show all of itself.</summary>
    public static float ContentOf(SceneNode element, int axis, bool fills)
    {
        var wish = Of(element, axis, fills);
        if (wish.Size > 0 || !fills)
        {
            return wish.Size;
        }

        return element.GetComponent<IContentSize>() is { } content
            ? axis == 0 ? content.PreferredWidth : content.PreferredHeight
            : element.Rect.Rect.Size[axis];
    }
}
