using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The water to the left of the first city, which shows while the player drags the map beyond its end.</summary>
internal sealed record OpenSea : Picture
{
    private const float Width = 1000;

    public static SceneNode Create() =>
        new("Open sea", new RectTransform { SizeDelta = new(Width, TourPlan.Height), Pivot = new(1, 0.5f) }) { new Image { Picture = new OpenSea(), IsHitTarget = false } };

    /// <summary>The map need not wait for it: at rest nobody sees it.</summary>
    public override bool IsSlow => true;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Translate(size.X, 0);
        SeaPainter.Paint(canvas, -size.X, 0, SeaPainter.Blue);
    }
}
