using System.Collections.Immutable;
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>
/// Houses on a paved square, which points to the viewer with a corner. Its sides run along x, to the lower right, and y,
/// to the lower left.
/// </summary>
/// <param name="centre">The middle of the square.</param>
/// <param name="unit">How wide a plot is.</param>
/// <param name="plots">Along each side.</param>
/// <param name="random">Chooses heights, colours and who is at home.</param>
public sealed class HouseBlock(Vector2 centre, float unit, int plots, Random random)
{
    private const float House = 0.8f;
    private const float Storey = 0.34f;

    private static readonly Color Sunlight = Color.Hex("#FFF3D6");
    private static readonly Color Dusk = Color.Hex("#4B3A9A");
    private static readonly ImmutableArray<Color> Walls = [Color.Hex("#E8798A"), Color.Hex("#B183E8"), Color.Hex("#7D9DF0"), Color.Hex("#F3C877"), Color.Hex("#EFEAF2"), Color.Hex("#E89A62")];
    private static readonly ImmutableArray<Color> Glass = [Color.Hex("#FFE79A"), Color.Hex("#9CDBFF")];

    public void Paint(SKCanvas canvas)
    {
        PaintSquare(canvas);
        for (var (depth, color) = (0, random.Next(Walls.Length)); depth < 2 * plots - 1; depth++)
        {
            for (var x = Math.Max(0, depth - plots + 1); x <= Math.Min(depth, plots - 1); x++)
            {
                // The high ones stand at the back, where they hide nothing.
                var storeys = 2 * plots - depth + random.Next(3);
                PaintHouse(canvas, x, depth - x, storeys, Walls[color++ % Walls.Length]);
            }
        }
    }

    private Vector2 At(float x, float y, float height = 0)
    {
        (x, y) = (x - plots / 2f, y - plots / 2f);
        return centre + unit * new Vector2((x - y) * 0.866f, (x + y) * 0.5f - height);
    }

    private void PaintSquare(SKCanvas canvas)
    {
        ReadOnlySpan<Vector2> corners = [At(-0.2f, -0.2f), At(plots + 0.2f, -0.2f), At(plots + 0.2f, plots + 0.2f), At(-0.2f, plots + 0.2f)];
        using var square = Shapes.Rounded(unit * 0.3f, corners);
        canvas.Save();
        canvas.Translate(unit * 0.2f, unit * 0.2f);
        using (var shadow = Brush.Soft(Color.Hex("#0F5A32").WithAlpha(0.45f), unit * 0.14f))
        {
            canvas.DrawPath(square, shadow);
        }

        canvas.Restore();
        using (var kerb = Brush.Fill(Color.Hex("#8D87A8")))
        {
            canvas.DrawPath(square, kerb);
        }

        canvas.Translate(0, -unit * 0.08f);
        using (var pavement = Brush.Fill(Brush.Down(corners[0].Y, corners[2].Y, (0, Color.Hex("#E9E6F2")), (1, Color.Hex("#C3BDD6")))))
        {
            canvas.DrawPath(square, pavement);
        }

        canvas.Translate(0, unit * 0.08f);
    }

    private void PaintHouse(SKCanvas canvas, int plotX, int plotY, int storeys, Color wall)
    {
        var (x, y) = (plotX + (1 - House) / 2, plotY + (1 - House) / 2);
        var (right, front, top) = (x + House, y + House, storeys * Storey + 0.12f);
        using (var shadow = Brush.Soft(Color.Hex("#3A3163").WithAlpha(0.4f), unit * 0.06f))
        using (var ground = Shapes.Polygon(At(x, y), At(right + 0.2f, y), At(right + 0.2f, front + 0.1f), At(x, front + 0.1f)))
        {
            canvas.DrawPath(ground, shadow);
        }

        var sunny = Color.Lerp(wall, Sunlight, 0.16f);
        var dark = Color.Lerp(wall.Darker(0.1f), Dusk, 0.3f);
        var glass = Glass[random.Next(Glass.Length)];
        PaintWall(canvas, sunny, glass, storeys, (along, height) => At(x + along * House, front, height * top));
        PaintWall(canvas, dark, Color.Lerp(glass, dark, 0.25f), storeys, (along, height) => At(right, front - along * House, height * top));
        PaintRoof(canvas, wall, [At(x, y, top), At(right, y, top), At(right, front, top), At(x, front, top)]);
    }

    /// <param name="place">A place on the wall: how far along and how far up it lies, from 0 to 1.</param>
    private void PaintWall(SKCanvas canvas, Color wall, Color glass, int storeys, Func<float, float, Vector2> place)
    {
        PaintFace(canvas, wall.Lighter(0.08f), wall.Darker(0.16f), place(0, 1), place(1, 1), place(1, 0), place(0, 0));
        for (var storey = 0; storey < storeys; storey++)
        {
            var (sill, lintel) = ((storey + 0.34f) / (storeys + 0.2f), (storey + 0.88f) / (storeys + 0.2f));
            foreach (var (from, to) in new[] { (0.12f, 0.32f), (0.4f, 0.6f), (0.68f, 0.88f) })
            {
                var pane = random.Next(4) > 0 ? glass : wall.Darker(0.3f);
                PaintFace(canvas, pane, pane, place(from, lintel), place(to, lintel), place(to, sill), place(from, sill));
            }
        }
    }

    private void PaintRoof(SKCanvas canvas, Color wall, Vector2[] corners)
    {
        PaintFace(canvas, wall.Lighter(0.45f), wall.Lighter(0.3f), corners);
        using var edge = Brush.Line(Color.White.WithAlpha(0.6f), unit * 0.035f);
        using var eaves = Shapes.Build(path =>
        {
            path.MoveTo(corners[3].X, corners[3].Y);
            path.LineTo(corners[2].X, corners[2].Y);
            path.LineTo(corners[1].X, corners[1].Y);
        });
        canvas.DrawPath(eaves, edge);
    }

    private static void PaintFace(SKCanvas canvas, Color top, Color bottom, params ReadOnlySpan<Vector2> corners)
    {
        var (highest, lowest) = (float.MaxValue, float.MinValue);
        foreach (var corner in corners)
        {
            (highest, lowest) = (Math.Min(highest, corner.Y), Math.Max(lowest, corner.Y));
        }

        using var face = Shapes.Polygon(corners);
        using var paint = Brush.Fill(Brush.Down(highest, lowest, (0, top), (1, bottom)));
        canvas.DrawPath(face, paint);
    }
}
