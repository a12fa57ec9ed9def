using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The small pearl diamonds in the rails, by which players measure.</summary>
internal static class DiamondInlays
{
    private const float Spacing = 150;
    private const float ToMiddleOfRail = TableGeometry.CushionWidth + TableGeometry.RailWidth / 2;

    /// <summary>Where the rails of two sides meet in a narrow corner, none fits.</summary>
    private const float LeastDistance = ToMiddleOfRail - 3;

    /// <summary>From the joint of two planks.</summary>
    private const float LeastDistanceToMitre = 14;

    public static void Paint(SKCanvas canvas, TableGeometry table)
    {
        for (var i = 0; i < table.Sides.Count; i++)
        {
            var (start, end) = (table.Sides[i], table.Sides[i + 1]);
            // Even, so that a pocket in the middle takes the place of one.
            var count = 2 * Math.Max(1, (int)MathF.Round(Vector2.Distance(start, end) / (2 * Spacing)));
            for (var k = 1; k < count; k++)
            {
                var outward = table.Sides.GetOutward(i);
                var centre = Vector2.Lerp(start, end, (float)k / count) + outward * ToMiddleOfRail;
                if (table.Sides.DistanceTo(centre) > LeastDistance
                    && table.Frame.Mitres.All(mitre => Geometry.Math.DistancePointToLine(mitre.From, mitre.To, centre, out _) > LeastDistanceToMitre)
                    && !table.Pockets.Any(pocket => Vector2.Distance(pocket.Centre, centre) < pocket.Radius + 26))
                {
                    Paint(canvas, centre, table.Sides.GetDirection(i) * 8, outward * 5);
                }
            }
        }
    }

    private static void Paint(SKCanvas canvas, Vector2 centre, Vector2 along, Vector2 across)
    {
        using var diamond = Shapes.Polygon(centre + along, centre + across, centre - along, centre - across);
        using (var edge = Brush.Line(Color.Black.WithAlpha(0.55f), 2.6f))
        {
            canvas.DrawPath(diamond, edge);
        }

        using var pearl = Brush.Fill(Brush.Along(
            centre - new Vector2(7, 6),
            centre + new Vector2(7, 6),
            (0, Color.White), (0.45f, Color.Hex("#F4E7D3")), (0.55f, Color.Hex("#CFE3EA")), (1, Color.Hex("#B99F86"))));
        canvas.DrawPath(diamond, pearl);
    }
}
