using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A white balloon whose tail points to the speaker.</summary>
public sealed record SpeechBalloon(bool IsFromRight = false) : Picture
{
    public override float Bleed => 36;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        if (IsFromRight)
        {
            canvas.Scale(-1, 1, size.X / 2, 0);
        }

        using var balloon = Outline(size);
        PaintBalloon(canvas, balloon, size.Y, Color.Black.WithAlpha(0.35f));
    }

    /// <summary>White paper with a blue edge.</summary>
    /// <param name="canvas">Takes the drawing.</param>
    /// <param name="balloon">Its outline, with the tail.</param>
    /// <param name="height">Without the tail.</param>
    /// <param name="shade">What it throws on the ground.</param>
    public static void PaintBalloon(SKCanvas canvas, SKPath balloon, float height, Color shade)
    {
        using (var shadow = Brush.Soft(shade, 7))
        {
            canvas.DrawPath(balloon, shadow, 0, 7);
        }

        using (var face = Brush.Fill(Brush.Down(0, height, (0, Color.White), (1, Color.Hex("#E3EEFF")))))
        {
            canvas.DrawPath(balloon, face);
        }

        using var edge = Brush.Line(Color.Hex("#3A63C8"), 3);
        canvas.DrawPath(balloon, edge);
    }

    private static SKPath Outline(Vector2 size)
    {
        var radius = Math.Min(30, size.Y / 2);
        var middle = size.Y / 2;
        using var body = Shapes.Build(path => path.AddRoundRect(new(0, 0, size.X, size.Y), radius, radius));
        using var tail = Shapes.Build(path =>
        {
            path.MoveTo(10, middle - 12);
            path.QuadTo(-8, middle + 2, -26, middle);
            path.QuadTo(-6, middle + 20, 22, middle + 20);
            path.Close();
        });
        return body.Op(tail, SKPathOp.Union);
    }
}
