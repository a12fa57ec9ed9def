using System.Numerics;

namespace Rackmoor;

/// <summary>Lays an interface element elsewhere while the window is nearly as high as wide.</summary>
public sealed class AspectRatioAdapter : SceneComponent
{
    /// <summary>The height divided by the width from which on the other place counts.</summary>
    public float minimumAspectRatio = 0.68f;

    /// <summary>Anchors that are null are left as they are.</summary>
    public Vector2? anchorMin;
    public Vector2? anchorMax;
    public Vector2? anchoredPosition;
    public Vector3? localScale;

    /// <summary>Of the canvas scaler beside it.</summary>
    public float? matchWidthOrHeight;

    private (Vector2 AnchorMin, Vector2 AnchorMax, Vector2 AnchoredPosition, Vector3 LocalScale, float Match) wide;

    private CanvasScaler? Scaler => GetComponent<CanvasScaler>();

    protected override void OnWake()
    {
        var rect = Node.Rect;
        wide = (rect.AnchorMin, rect.AnchorMax, rect.AnchoredPosition, rect.LocalScale, Scaler?.Match ?? 0);
    }

    protected override void OnEnable()
    {
        Application.Screen.Resized += Adapt;
        AtEnd(() => Application.Screen.Resized -= Adapt);
        Adapt();
    }

    private void Adapt()
    {
        var (rect, size) = (Node.Rect, Application.Screen.Size);
        var isHigh = size.Y / size.X >= minimumAspectRatio;
        rect.AnchorMin = Choose(anchorMin, wide.AnchorMin);
        rect.AnchorMax = Choose(anchorMax, wide.AnchorMax);
        rect.AnchoredPosition = Choose(anchoredPosition, wide.AnchoredPosition);
        rect.LocalScale = Choose(localScale, wide.LocalScale);
        if (matchWidthOrHeight is not null)
        {
            Scaler?.Match = Choose(matchWidthOrHeight, wide.Match);
        }

        T Choose<T>(T? high, T wide) where T : struct => isHigh ? high ?? wide : wide;
    }
}
