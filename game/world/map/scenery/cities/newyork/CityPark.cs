using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A park as wide as two blocks: a pond with a bridge, paths, and trees in all colours of autumn.</summary>
internal sealed class CityPark(CityGrowth growth, SolidPainter solid)
{
    private const float Width = 8.05f;
    private const float Depth = 3;
    private const float Back = -1.12f;

    private readonly SKCanvas canvas = growth.Canvas;

    public void TakeGround()
    {
        using var area = Area(0.1f);
        growth.Ground.Take(area);
        growth.Sights.Take(area);
    }

    public void Paint()
    {
        using (var wall = Area(0.1f))
        using (var stone = Brush.Fill(Color.Hex("#EFE7F3")))
        {
            canvas.DrawPath(wall, stone);
        }

        using var lawn = Area(-0.08f);
        using (var grass = Brush.Fill(Brush.Down(lawn.Bounds.Top, lawn.Bounds.Bottom, (0, Color.Hex("#B6EC6C")), (1, Color.Hex("#63C94F")))))
        {
            canvas.DrawPath(lawn, grass);
        }

        canvas.Save();
        canvas.ClipPath(lawn, SKClipOperation.Intersect, true);
        PaintPaths();
        PaintPond();
        canvas.Restore();
        var (middle, swan, cart) = (solid.At(4.6f, 0.8f), solid.At(3.5f, 1.1f), solid.At(2.55f, 2.25f));
        growth.Add(middle.Y, PaintBridge);
        growth.Add(swan.Y, () => MapImage.Draw(canvas, "swan", SKRect.Create(swan.X - 13, swan.Y - 20, 26, 26)));
        growth.Add(cart.Y, () => HotDogCart.Paint(canvas, cart, 19));
        PlantTrees();
    }

    private SKPath Area(float grow) => Shapes.Rounded(
        6, solid.At(-grow, Back - grow), solid.At(Width + grow, Back - grow), solid.At(Width + grow, Depth + grow), solid.At(-grow, Depth + grow));

    private void PaintPaths()
    {
        using var paths = Shapes.Build(path =>
        {
            void Start(float x, float y)
            {
                var point = solid.At(x, y);
                path.MoveTo(point.X, point.Y);
            }

            void Bend(float x0, float y0, float x1, float y1, float x2, float y2)
            {
                var (a, b, c) = (solid.At(x0, y0), solid.At(x1, y1), solid.At(x2, y2));
                path.CubicTo(a.X, a.Y, b.X, b.Y, c.X, c.Y);
            }

            Start(-0.2f, 1.5f);
            Bend(1.6f, 1.2f, 1.8f, 2.6f, 3.4f, 2.6f);
            Bend(5.4f, 2.75f, 6.8f, 2.6f, 7.2f, 1.6f);
            Bend(7.5f, 0.8f, 8, 1.2f, 8.8f, 1.5f);
            Start(2, -1.2f);
            Bend(2.1f, 0.2f, 1.2f, 0.6f, 1.3f, 1.7f);
            Start(7.2f, 1.6f);
            Bend(7, 0.8f, 7.3f, -0.3f, 7, -1.2f);
        });
        using (var edge = Brush.Line(Color.Hex("#D9A96A"), 13))
        {
            canvas.DrawPath(paths, edge, 0, 2);
        }

        using var sand = Brush.Line(Color.Hex("#FFEFC8"), 11);
        canvas.DrawPath(paths, sand);
    }

    private void PaintPond()
    {
        SKPath Pond(float grow) => Coast.Smooth([.. new Vector2[] {
            new(2.5f, 0.7f), new(3.2f, -0.15f), new(4.4f, 0.15f), new(5.7f, -0.25f), new(6.5f, 0.7f), new(6, 1.85f), new(4.8f, 1.55f),
            new(3.5f, 2)
        }.Select(corner => Around(corner, grow))]);
        Vector2 Around(Vector2 corner, float grow)
        {
            var middle = new Vector2(4.5f, 0.85f);
            var grown = middle + (corner - middle) * (1 + grow);
            return solid.At(grown.X, grown.Y);
        }

        using (var shore = Pond(0.12f))
        using (var sand = Brush.Fill(Color.Hex("#FFE9B8")))
        {
            canvas.DrawPath(shore, sand);
        }

        using (var edge = Pond(0.03f))
        using (var deep = Brush.Fill(Color.Hex("#2086C8")))
        {
            canvas.DrawPath(edge, deep);
        }

        using (var pond = Pond(0))
        using (var water = Brush.Fill(Brush.Down(pond.Bounds.Top, pond.Bounds.Bottom, (0, Color.Hex("#9BE6FF")), (1, Color.Hex("#36A6EA")))))
        {
            canvas.DrawPath(pond, water, 0, 3);
        }

        using var ripple = Brush.Line(Color.White.WithAlpha(0.7f), 1.8f);
        foreach (var (x, y) in new[] { (3.3f, 0.7f), (3.9f, 1.3f), (5.6f, 0.5f), (5.8f, 1.2f) })
        {
            var place = solid.At(x, y);
            canvas.DrawLine(place.X - 7, place.Y, place.X + 7, place.Y, ripple);
        }
    }

    private void PaintBridge()
    {
        var (from, top, to) = (solid.At(4.6f, -0.25f), solid.At(4.6f, 0.8f, 0.95f), solid.At(4.6f, 1.85f));
        using var arch = Shapes.Build(path =>
        {
            path.MoveTo(from.X, from.Y);
            path.QuadTo(top.X, top.Y, to.X, to.Y);
        });
        foreach (var (color, width, dx, dy) in new[] {
            (Color.Hex("#0B4A86").WithAlpha(0.3f), 10, 5, 12), (Color.Hex("#A9825E"), 11, 1, 4), (Color.White, 12, 0, 0),
            (Color.Hex("#F3D3A0"), 8, 0, 0)
        })
        {
            using var line = Brush.Line(color, width);
            line.StrokeCap = SKStrokeCap.Butt;
            canvas.DrawPath(arch, line, dx, dy);
        }
    }

    private void PlantTrees()
    {
        for (var x = 0.3f; x < Width - 0.2f; x += 0.72f)
        {
            if (x is < 1.7f or (> 2.3f and < 6.7f) or > 7.4f)
            {
                Plant(x, Back + 0.18f);
            }
        }

        foreach (var (x, y) in new[] {
            (0.35f, -0.4f), (0.3f, 0.4f), (1.1f, 0), (1.5f, -0.5f), (2.6f, -0.4f), (6.6f, -0.5f), (7.7f, -0.4f), (7.75f, -0.2f), (0.3f, 2.3f),
            (0.9f, 2.5f), (1.5f, 2.75f), (0.8f, 0.75f), (7.75f, 0.6f), (7.75f, 2f), (7.45f, 2.55f), (7f, 2.1f), (6.9f, 2.75f), (6.7f, 1.9f),
            (5, 2.95f)
        })
        {
            Plant(x, y);
        }
    }

    private void Plant(float x, float y)
    {
        var place = solid.At(x + growth.Random.NextSingle() * 0.16f, y + growth.Random.NextSingle() * 0.12f);
        var (leaves, size) = (AutumnLeaves.ChooseTurned(growth.Random), 35 + growth.Random.Next(9));
        growth.Add(place.Y, () => RoundTree.Paint(canvas, place, size, leaves));
    }
}
