using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A picture with a margin of nothing: turned on the screen, its edges then stay smooth.</summary>
public sealed record Turnable(Picture Picture) : Picture
{
    public override float Bleed => Math.Max(2, Picture.Bleed);

    public override bool IsSlow => Picture.IsSlow;

    public override void Paint(SKCanvas canvas, Vector2 size) => Picture.Paint(canvas, size);
}
