using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A quarter of a ribbon: one half of its front, or one of its tails. Each fills the whole ribbon's rectangle.</summary>
public sealed record RibbonPiece(Color Color, bool IsFront, bool IsRight) : Picture
{
    public override float Bleed => 66;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        if (!IsFront)
        {
            RibbonBand.PaintTail(canvas, size.Y, IsRight ? size.X : 0, IsRight ? 1 : -1, Color);
            return;
        }

        // Cut between whole pixels, or a line would show where the halves meet.
        var middle = size.X / 2;
        canvas.ClipRect(IsRight ? new(middle, -Bleed, size.X + Bleed, size.Y + Bleed) : new(-Bleed, -Bleed, middle, size.Y + Bleed));
        RibbonBand.PaintFront(canvas, size, Color);
    }
}
