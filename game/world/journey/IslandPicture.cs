using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>An island with a beach, and its city's landmark on the grass.</summary>
/// <param name="Landmark">One of <see cref="Landmarks"/>.</param>
public sealed record IslandPicture(string? Landmark) : Picture
{
    private const float Cliff = 34;

    /// <summary>Each city has its own houses, and one of two coasts with one of two kinds of trees.</summary>
    public int Seed => Landmark?.Sum(letter => letter) ?? 0;

    public bool HasBlossoms => Seed % 2 == 1;

    public override float Bleed => 90;

    public override bool IsSlow => true;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var shore = Shore(size - new Vector2(0, Cliff), isMirrored: HasBlossoms);
        PaintSurf(canvas, shore);
        PaintCliff(canvas, shore);
        PaintGround(canvas, shore, size.Y);
        if (Landmark is not null)
        {
            PaintHouses(canvas, size / 2, new(Seed));
            PaintLandmark(canvas, Landmark, new(size.X / 2, size.Y * 0.53f), size.Y * 0.66f);
        }
    }

    /// <summary>Runs smoothly through the middles of the sides.</summary>
    private static SKPath Shore(Vector2 size, bool isMirrored)
    {
        Vector2[] corners =
        [
            new(-0.01f, 0.62f), new(-0.01f, 0.12f), new(0.13f, -0.03f), new(0.30f, 0.06f), new(0.52f, -0.03f), new(0.74f, 0.05f), new(0.90f, -0.04f), new(1.01f, 0.16f),
            new(1.01f, 0.66f), new(0.93f, 1.02f), new(0.74f, 0.93f), new(0.52f, 1.04f), new(0.27f, 0.94f), new(0.07f, 1.03f),
        ];
        using var path = new SKPathBuilder();
        var middle = (At(-1) + At(0)) / 2;
        path.MoveTo(middle.X, middle.Y);
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = At(i);
            middle = (corner + At(i + 1)) / 2;
            path.QuadTo(corner.X, corner.Y, middle.X, middle.Y);
        }

        path.Close();
        return path.Detach();

        Vector2 At(int i)
        {
            var corner = corners[(i + corners.Length) % corners.Length];
            return size * (isMirrored ? corner with { X = 1 - corner.X } : corner);
        }
    }

    private static void PaintSurf(SKCanvas canvas, SKPath shore)
    {
        canvas.Save();
        canvas.Translate(0, Cliff * 0.6f);
        foreach (var (width, alpha) in new[] { (150, 0.10f), (100, 0.14f), (52, 0.34f) })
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

    private static void PaintGround(SKCanvas canvas, SKPath shore, float height)
    {
        canvas.Save();
        canvas.ClipPath(shore, SKClipOperation.Intersect, true);
        using (var grass = Brush.Fill(Brush.Down(0, height, (0, Color.Hex("#A2E36C")), (0.55f, Color.Hex("#66C955")), (1, Color.Hex("#34A958")))))
        {
            canvas.DrawPath(shore, grass);
        }

        using (var shade = Brush.SoftLine(Color.Hex("#16723F").WithAlpha(0.5f), 72, 12))
        {
            canvas.DrawPath(shore, shade);
        }

        using (var sand = Brush.Line(Brush.Down(0, height, (0, Color.Hex("#FFF4D2")), (1, Color.Hex("#FFDF9E"))), 46))
        {
            canvas.DrawPath(shore, sand);
        }

        canvas.Restore();
    }

    /// <summary>Between the bends of the way.</summary>
    private static void PaintHouses(SKCanvas canvas, Vector2 middle, Random random)
    {
        foreach (var (x, y, unit, plots) in new[] { (-162, -72, 43, 3), (162, -72, 43, 3), (-424, 108, 40, 2), (424, 108, 40, 2) })
        {
            new HouseBlock(middle + new Vector2(x, y), unit, plots, random).Paint(canvas);
        }
    }

    /// <summary>It stands on the ground with its foot.</summary>
    private static void PaintLandmark(SKCanvas canvas, string name, Vector2 foot, float side)
    {
        using var outline = SKPath.ParseSvgPathData(Landmarks.GetOutline(name))!;
        var bounds = outline.TightBounds;
        using (var shadow = Brush.Soft(Color.Hex("#0F5A32").WithAlpha(0.45f), 9))
        {
            var reach = bounds.Width / Landmarks.Side * side * 0.56f;
            canvas.DrawOval(foot.X + 12, foot.Y, reach, 17, shadow);
        }

        void Draw(SKCanvas drawing)
        {
            drawing.Scale(100 / Landmarks.Side);
            using var stone = Brush.Fill(Brush.Down(bounds.Top, bounds.Bottom, (0, Color.Hex("#FFF3D6")), (1, Color.Hex("#F6CD92"))));
            drawing.DrawPath(outline, stone);
        }

        // The outlines are cut into pieces: a wall behind them holds them together.
        void DrawWall(SKCanvas drawing)
        {
            drawing.Scale(100 / Landmarks.Side);
            using var wall = Brush.Line(Color.Hex("#CF9160"), 28);
            wall.Style = SKPaintStyle.StrokeAndFill;
            drawing.DrawPath(outline, wall);
        }

        canvas.Save();
        canvas.Translate(foot.X - side / 2, foot.Y - bounds.Bottom / Landmarks.Side * side);
        new Relief(new ReliefLayer(DrawWall, 3) { Gloss = 0.2f }, new ReliefLayer(Draw, 2.2f) { Gloss = 0.35f }).Paint(canvas, new(side));
        canvas.Restore();
    }
}
