using System.Numerics;

namespace Runa;

/// <summary>Sizes or places rectangles by a rule. Rules are applied before the frame is drawn, and touch only what changed.</summary>
public abstract class LayoutRule : SceneComponent
{
    protected internal override void OnEnable() => Application.Layouts.Add(this);

    protected internal override void OnDisable() => Application.Layouts.Remove(this);

    /// <summary>Returns true when it changed anything, which other rules may depend on.</summary>
    protected internal abstract bool Apply();

    /// <summary>Returns false, and leaves the rectangle alone, when it has that size but for a rounding error.</summary>
    private protected static bool Resize(RectTransform rect, Vector2 size)
    {
        if (Vector2.DistanceSquared(rect.Rect.Size, size) < 1e-4f)
        {
            return false;
        }

        rect.SetSize(size);
        return true;
    }
}

/// <summary>Knows how large its content is, in units.</summary>
public interface IContentSize
{
    /// <summary>As wide as it likes, and as high as it then is at its present width.</summary>
    float PreferredWidth { get; }

    float PreferredHeight { get; }
}
