/*
 * Draws the figure and his easel in a space where the foot is the origin, y grows downwards and
 * 100 units equal the given size. Parts are laid from back to front: shadows, easel and picture,
 * legs, shirt, arms, palette, head and at last the beret. Paint changes the canvas's matrix and
 * restores it at the end, so the caller's drawing is not moved.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A painter in beret and striped shirt; the tower grows on his easel.</summary>
internal static class StreetPainter
{
    public static void Paint(SKCanvas canvas, Vector2 foot, float size)
    {
        canvas.Save();
        canvas.Translate(foot.X, foot.Y);
        // The beret's stalk ends at y = -95, so at size 50 the figure stands about 47.5 canvas
        // units above the foot.
        canvas.Scale(size / 100);
        using (var s = Brush.Soft(Color.Hex("#0F3A32").WithAlpha(0.5f), 3))
        {
            canvas.DrawOval(10, 0, 26, 7, s);
            canvas.DrawOval(64, 2, 30, 7, s);
        }

        void Stick(float x0, float y0, float x1, float y1, float w, string color)
        {
            using var l = Brush.Line(Color.Hex(color), w);
            canvas.DrawLine(x0, y0, x1, y1, l);
        }

        Stick(54, -78, 44, 2, 5, "#8A5232");
        Stick(54, -78, 74, 2, 5, "#8A5232");
        Stick(58, -84, 64, -40, 5, "#A9683F");
        // The tilt of 6 degrees is for the picture on the easel only; without its own Save and
        // Restore the painter himself would lean too.
        canvas.Save();
        canvas.RotateDegrees(6, 56, -50);
        canvas.Limb(32, -82, 50, 46, 2, "#C98A55");
        canvas.Panel(36, -78, 42, 38, Color.Hex("#BDEBFF"));
        canvas.Panel(36, -52, 42, 12, Color.Hex("#8FDA6E"));
        using (var t = Shapes.Polygon(new(57, -76), new(59, -60), new(66, -44), new(61, -44), new(57, -54), new(53, -44), new(48, -44), new(55, -60)))
        {
            using var p = Brush.Fill(Color.Hex("#B5693F"));
            canvas.DrawPath(t, p);
        }

        using (var b = Brush.Fill(Color.Hex("#FF8FB4")))
        {
            canvas.DrawCircle(42, -52, 5, b);
            canvas.DrawCircle(73, -51, 4.4f, b);
        }

        canvas.Restore();
        Stick(38, -35, 72, -32, 4.5f, "#8A5232");
        canvas.Limb(-11, -28, 10, 28, 3, "#35427A");
        canvas.Limb(1, -28, 10, 28, 3, "#35427A");
        canvas.Limb(-14, -60, 28, 36, 8, "#FFFFFF");
        // The stripes start at -55, -47.6, -40.2 and -32.8. The last ends at -29.4, still on the
        // shirt, which reaches down to -24.
        for (var k = 0; k < 4; k++)
        {
            canvas.Panel(-14, -55 + k * 7.4f, 28, 3.4f, Color.Hex("#3F6FD0"), 1);
        }

        // The sleeves come after the stripes and so stay white over them. The right one ends at
        // (24, -50), where the hand starts, and the brush goes on from the hand.
        Stick(-12, -53, -20, -38, 8.5f, "#FFFFFF");
        Stick(11, -54, 24, -50, 8.5f, "#FFFFFF");
        Stick(24, -50, 27, -51, 7, "#F7BE94");
        Stick(26, -50, 36, -57, 2.6f, "#8A5232");
        Stick(35, -56.5f, 38, -58.5f, 4, "#FF5C8A");
        using (var pal = Brush.Fill(Color.Hex("#E0A465")))
        {
            canvas.DrawOval(-22, -35, 12, 8, pal);
        }

        foreach (var (x, y, col) in new[] { (-29, -36, "#F03A4C"), (-23, -39, "#FFC233"), (-17, -37, "#3F8FF0"), (-24, -31, "#5BCB4A") })
        {
            using var d = Brush.Fill(Color.Hex(col));
            canvas.DrawCircle(x, y, 2.5f, d);
        }

        canvas.Limb(-11, -80, 22, 22, 9, "#F7BE94");
        canvas.Panel(-4.5f, -71, 2.8f, 3.8f, Color.Hex("#3A2430"), 1.4f);
        canvas.Panel(4, -71, 2.8f, 3.8f, Color.Hex("#3A2430"), 1.4f);
        Stick(-2, -64.5f, 5, -64.5f, 2, "#6B3A30");
        // The beret must follow the head: it reaches down to y = -73 and hides the top 7 units of
        // the face, which begins at -80.
        using (var b = Brush.Fill(Brush.Around(new(-8, -92), 30, (0, Color.Hex("#FF8A92")), (0.45f, Color.Hex("#EE2B3B")), (1, Color.Hex("#A3122E")))))
        {
            canvas.DrawOval(-3, -82, 18, 9, b);
        }

        Stick(-5, -91, -4, -95, 3, "#B3163A");
        canvas.Restore();
    }
}
