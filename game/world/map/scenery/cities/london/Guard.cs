using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A guardsman, bearskin and all.</summary>
internal static class Guard
{
    private static readonly Color Gold = Color.Hex("#FFC233");

    public static void Paint(SKCanvas canvas, Vector2 foot, float size)
    {
        canvas.Save();
        canvas.Translate(foot.X, foot.Y);
        canvas.Scale(size / 100);
        using (var s = Brush.Soft(Color.Hex("#0F3A32").WithAlpha(0.5f), 3))
        {
            canvas.DrawOval(9, -1, 24, 7, s);
        }

        canvas.Limb(-11, -28, 10, 28, 3, "#2B3566");
        canvas.Limb(1, -28, 10, 28, 3, "#2B3566");
        canvas.Limb(-19, -56, 9, 27, 4, "#D81F38");
        canvas.Limb(10, -56, 9, 27, 4, "#C01A34");
        canvas.Limb(-14, -60, 28, 36, 8, "#EE2B3B");
        canvas.Limb(-14, -36, 28, 5, 1, "#FFFFFF");
        foreach (var y in new[] { -52, -45 })
        {
            canvas.Panel(-1.6f, y, 3.4f, 3.4f, Gold, 1.7f);
        }

        canvas.Limb(-9, -74, 18, 17, 7, "#F7BE94");
        canvas.Limb(-14, -104, 28, 36, 13, "#33344E");
        canvas.Panel(-5.5f, -66, 2.6f, 3.4f, Color.Hex("#3A2430"), 1.3f);
        canvas.Panel(2.6f, -66, 2.6f, 3.4f, Color.Hex("#3A2430"), 1.3f);
        canvas.Restore();
    }
}
