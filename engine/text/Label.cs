using System.Numerics;
using SkiaSharp;

namespace Runa;

/// <summary>Shows a text in its rectangle.</summary>
public class Label : Graphic
{
    private PaintedPicture? painted;

    public string Text { get; set; } = "";

    public TextStyle Style { get; set; } = new();

    public TextAlign Align { get; set; } = TextAlign.Centre;

    protected internal override void Draw(DrawList list, in Matrix4x4 toPixels, Color tint)
    {
        var area = Node.Rect.Rect;
        painted = Application.Pictures.Get(painted, new Painting(Text, Style), area.Size, PixelsPerUnit);
        list.Quad(painted.Texture, area, toPixels, tint, Material);
    }

    private sealed record Painting(string Text, TextStyle Style) : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            using var font = new SKFont(SKTypeface.Default, Style.Size);
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
            canvas.DrawText(Text, size.X / 2, size.Y / 2 + Style.Size * 0.35f, SKTextAlign.Center, font, paint);
        }
    }
}
