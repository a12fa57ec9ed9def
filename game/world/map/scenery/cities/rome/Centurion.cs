using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A centurion for the visitors.</summary>
internal static class Centurion
{
    private static readonly Color Gold = Color.Hex("#FFC233");

    public static void Paint(SKCanvas canvas, Vector2 foot, float size)
    {
        canvas.Save();
        canvas.Translate(foot.X, foot.Y);
        canvas.Scale(size / 100);
        using (var s = Brush.Soft(EveningLight.Shadow.WithAlpha(0.55f), 3))
        {
            canvas.DrawOval(10, -1, 27, 7, s);
        }

        using (var spear = Brush.Line(Color.Hex("#8A5234"), 4))
        {
            canvas.DrawLine(25, 0, 25, -104, spear);
        }

        using (var tip = Shapes.Polygon(new(20, -102), new(25, -120), new(30, -102)))
        using (var f = Brush.Fill(Color.Hex("#DCE6F5")))
        {
            canvas.DrawPath(tip, f);
        }

        canvas.Limb(-20, -60, 40, 48, 10, "#D81F38");
        canvas.Limb(-11, -24, 10, 24, 4, "#F0B088");
        canvas.Limb(1, -24, 10, 24, 4, "#F0B088");
        canvas.Limb(-12, -7, 11, 7, 3, "#8A4A2E");
        canvas.Limb(1, -7, 11, 7, 3, "#8A4A2E");
        canvas.Limb(-15, -36, 30, 16, 4, "#E5283E");
        foreach (var x in new[] { -13f, -5, 3, 10 })
        {
            canvas.Panel(x, -34, 3, 14, Gold, 1.5f);
        }

        canvas.Limb(-15, -61, 30, 29, 8, "#F6B93A");
        canvas.Limb(17, -56, 9, 24, 4, "#F0B088");
        canvas.Limb(-10, -78, 20, 19, 8, "#F7BE94");
        using (var crest = Shapes.Build(b =>
        {
            b.MoveTo(-19, -82);
            b.CubicTo(-20, -112, 20, -112, 19, -82);
            b.CubicTo(10, -94, -10, -94, -19, -82);
            b.Close();
        }))
        using (var f = Brush.Fill(Brush.Down(-108, -82, (0, Color.Hex("#FF6A5A")), (1, Color.Hex("#C4182E")))))
        {
            canvas.DrawPath(crest, f);
        }

        canvas.Limb(-14, -93, 28, 17, 9, "#E89A28");
        canvas.Limb(-13, -79, 4, 14, 2, "#D48A20");
        canvas.Limb(9, -79, 4, 14, 2, "#B8701C");
        canvas.Panel(-5.5f, -72, 2.8f, 3.8f, Color.Hex("#3A2430"), 1.4f);
        canvas.Panel(2.8f, -72, 2.8f, 3.8f, Color.Hex("#3A2430"), 1.4f);
        canvas.Limb(-32, -56, 23, 40, 6, "#FFD25A");
        canvas.Limb(-29.5f, -53.5f, 18, 35, 4, "#D81F38");
        using (var boss = Brush.Fill(Brush.Around(new(-22, -38), 7, (0, Color.White), (1, Gold))))
        {
            canvas.DrawCircle(-20.5f, -36, 5, boss);
        }

        canvas.Restore();
    }
}
