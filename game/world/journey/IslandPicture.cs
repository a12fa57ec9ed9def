using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>An island with a beach, and its city's landmark on the grass.</summary>
/// <param name="Landmark">One of <see cref="Landmarks"/>.</param>
public sealed record IslandPicture(string? Landmark) : Picture
{
    private const float Cliff = 34;

    public override float Bleed => 70;

    public override bool IsSlow => true;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var shore = Shore(size - new Vector2(0, Cliff));
        PaintSurf(canvas, shore);
        PaintCliff(canvas, shore);

        canvas.Save();
        canvas.ClipPath(shore, SKClipOperation.Intersect, true);
        using (var grass = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Hex("#9BE06B")), (0.55f, Color.Hex("#62C653")), (1, Color.Hex("#2FA356")))))
        {
            canvas.DrawPath(shore, grass);
        }

        PaintLandmark(canvas, size);
        using (var shade = Brush.SoftLine(Color.Hex("#16723F").WithAlpha(0.55f), 74, 12))
        {
            canvas.DrawPath(shore, shade);
        }

        using (var sand = Brush.Line(Brush.Down(0, size.Y, (0, Color.Hex("#FFF4D2")), (1, Color.Hex("#FFDF9E"))), 46))
        {
            canvas.DrawPath(shore, sand);
        }

        canvas.Restore();
    }

    private static SKPath Shore(Vector2 size) => Shapes.Rounded(150,
        size * new Vector2(0, 0.42f), size * new Vector2(0.07f, 0.08f), size * new Vector2(0.27f, 0.05f), size * new Vector2(0.44f, 0), size * new Vector2(0.70f, 0.05f),
        size * new Vector2(0.93f, 0.02f), size * new Vector2(1, 0.38f), size * new Vector2(0.97f, 0.83f), size * new Vector2(0.78f, 0.94f), size * new Vector2(0.55f, 1),
        size * new Vector2(0.28f, 0.93f), size * new Vector2(0.06f, 0.97f));

    private static void PaintSurf(SKCanvas canvas, SKPath shore)
    {
        canvas.Save();
        canvas.Translate(0, Cliff * 0.6f);
        foreach (var (width, alpha) in new[] { (124, 0.12f), (84, 0.16f), (46, 0.34f) })
        {
            using var surf = Brush.Line(Color.Hex("#BDF1FF").WithAlpha(alpha), width);
            canvas.DrawPath(shore, surf);
        }

        canvas.Restore();
    }

    private static void PaintCliff(SKCanvas canvas, SKPath shore)
    {
        canvas.Save();
        canvas.Translate(0, Cliff);
        for (var depth = Cliff; depth > 0; depth--)
        {
            using var earth = Brush.Fill(Color.Lerp(Color.Hex("#DFA06A"), Color.Hex("#9C5B3B"), depth / Cliff));
            canvas.DrawPath(shore, earth);
            canvas.Translate(0, -1);
        }

        canvas.Restore();
    }

    private void PaintLandmark(SKCanvas canvas, Vector2 size)
    {
        if (Landmark is null)
        {
            return;
        }

        using var outline = SKPath.ParseSvgPathData(Landmarks.GetOutline(Landmark))!;
        var scale = size.Y * 0.78f / Landmarks.Side;
        canvas.Save();
        canvas.Translate((size.X - Landmarks.Side * scale) / 2, size.Y * 0.08f);
        canvas.Scale(scale);
        using var light = Brush.Fill(Color.White.WithAlpha(0.30f));
        canvas.DrawPath(outline, light);
        canvas.Restore();
    }
}
