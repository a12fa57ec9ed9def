using System.Numerics;

namespace Rackmoor;

/// <summary>How the power bar lies at an edge of the screen. Its own top, where the pull begins, always points inwards or up.</summary>
/// <param name="FrameAnchor">The point of the screen that holds it, (0, 0) being the lower left corner.</param>
/// <param name="FrameLocalScale">Negative ones mirror it.</param>
/// <param name="FrameAngle">In degrees.</param>
/// <param name="FrameAnchoredPosition">From the anchor to its middle, in <see cref="UnitsPerPoint"/>.</param>
public sealed record PowerBarFrame(Vector2 FrameAnchor, Vector2 FrameLocalScale, float FrameAngle, Vector2 FrameAnchoredPosition)
{
    public const float UnitsPerPoint = 3;

    public static readonly PowerBarFrame LeftPowerBar = new(new(0, 0.5f), new(1, 1), 0, new(28, -22));
    public static readonly PowerBarFrame RightPowerBar = new(new(1, 0.5f), new(-1, 1), 0, new(-28, -22));
    public static readonly PowerBarFrame LeftBottomPowerBar = new(new(0.3f, 0), new(1, -1), 90, new(0, 11));
    public static readonly PowerBarFrame RightBottomPowerBar = new(new(0.7f, 0), new(1, 1), 90, new(0, 11));

    public static PowerBarFrame Get(OptionsData options) => (options.PowerBarLocation, options.PowerBarOrientation) switch
    {
        (0, 0) => LeftBottomPowerBar,
        (1, 0) => RightBottomPowerBar,
        (1, 1) => RightPowerBar,
        _ => LeftPowerBar,
    };

    public void Place(RectTransform rect)
    {
        rect.AnchorMin = rect.AnchorMax = FrameAnchor;
        rect.AnchoredPosition = FrameAnchoredPosition * UnitsPerPoint;
        rect.LocalScale = new(FrameLocalScale, 1);
        rect.LocalAngle = FrameAngle;
    }

    /// <summary>Just beyond the edge of the screen, seen from the anchor.</summary>
    /// <param name="rect">The bar.</param>
    /// <param name="canvasSize">The screen, in units of the interface.</param>
    /// <param name="safeAreaStart">The lower left corner of what can be seen well, as a share of the screen.</param>
    public Vector2 GetHiddenPosition(RectTransform rect, Vector2 canvasSize, Vector2 safeAreaStart)
    {
        var (reach, inset) = (rect.SizeDelta.X / 2, canvasSize * safeAreaStart);
        return FrameAnchor.Y > 0
            ? rect.AnchoredPosition with { X = (reach + inset.X) * (FrameAnchor.X > 0.5f ? 1 : -1) }
            : rect.AnchoredPosition with { Y = -inset.Y - reach };
    }
}
