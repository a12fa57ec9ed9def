using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Stands for any of the balls that wear the golden ring: it has neither number nor colour.</summary>
public sealed record MarkedBall : Picture
{
    public override float Bleed => 6;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (middle, radius) = (size / 2, size.X / 2);
        using (var shadow = Brush.Soft(Color.Hex("#0A1233").WithAlpha(0.55f), radius * 0.08f))
        {
            canvas.DrawCircle(middle.X + radius * 0.03f, middle.Y + radius * 0.09f, radius, shadow);
        }

        using (var pearl = Brush.Fill(Brush.Around(middle - new Vector2(radius * 0.3f), radius * 1.35f, (0, Color.Hex("#EEF2FF")), (0.4f, Color.Hex("#C3CEEE")), (0.75f, Color.Hex("#8B9ACB")), (1, Color.Hex("#5B699F")))))
        {
            canvas.DrawCircle(middle.X, middle.Y, radius, pearl);
        }

        using (var glint = Brush.Soft(Color.White, radius * 0.03f))
        {
            canvas.Save();
            canvas.RotateDegrees(-38, middle.X, middle.Y);
            canvas.DrawOval(middle.X, middle.Y - radius * 0.54f, radius * 0.2f, radius * 0.1f, glint);
            canvas.Restore();
        }

        new BallMark().Paint(canvas, size);
    }
}
