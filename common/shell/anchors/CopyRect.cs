namespace Rackmoor;

/// <summary>Lies in its parent as another interface element lies in its own.</summary>
public sealed class CopyRect : SceneComponent
{
    public RectTransform? otherTransform;

    /// <summary>Tells the other element unless it is given.</summary>
    public TransformVariable? otherTransformVariable;

    protected override void OnStart()
    {
        if ((otherTransform ?? otherTransformVariable?.Value) is RectTransform other)
        {
            var own = Node.Rect;
            (own.AnchorMin, own.AnchorMax) = (other.AnchorMin, other.AnchorMax);
            (own.AnchoredPosition, own.SizeDelta) = (other.AnchoredPosition, other.SizeDelta);
        }
    }
}
