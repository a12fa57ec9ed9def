/*
 * Draws the road as a stack of strokes along one path, from the widest to the narrowest.
 * FindBridge then looks for the stretch near the river, and a bridge is painted over the road
 * there: arched where the river has quays, plain otherwise. The dots come last so that they run on
 * across the bridge.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The road from level to level. Over the river it runs on a bridge.</summary>
internal static class RoadPainter
{
    public static void Paint(SKCanvas canvas, CityPlan city, RoadLook look, RiverLook river)
    {
        using var road = Paper.Line(city.Road);
        void Line(Color color, float width, float dx, float dy)
        {
            using var stroke = Brush.Line(color, width);
            canvas.DrawPath(road, stroke, dx, dy);
        }

        Line(look.Shadow, 52, 5, 9);
        Line(look.Edge, 50, 0, 3);
        Line(look.Rim, 46, 0, 0);
        Line(look.Way, 38, 0, 2);
        using (var measure = new SKPathMeasure(road, false))
        {
            // The reach is half the water plus some bank: 42 with quays or 47 without, for a river
            // 60 wide. The pattern fails on null, so a road that stays away from the river gets no
            // bridge.
            if (FindBridge(measure, city.River, river.Width / 2 + (river.HasQuays ? 12 : 17)) is var (from, to))
            {
                if (river.HasQuays)
                {
                    new ArchedRoadBridge(canvas, measure, from, to).Paint(city.River, river.Width);
                }
                else
                {
                    PaintBridge(canvas, measure, from, to);
                }
            }
        }

        using var dots = Brush.Line(look.Dots, 6);
        // A dash of 0.1 and a gap of 24 break the stroke into single dots.
        dots.PathEffect = SKPathEffect.CreateDash([0.1f, 24], 0);
        canvas.DrawPath(road, dots, 0, 2);
    }

    /// <summary>
    /// Walks the road in steps of 4 and measures to the river's points, not to the lines between
    /// them, so sparse points can shorten the find. The first hit sets From and each later one
    /// moves To: hits from 100 to 140 give (100, 140). A road that meets the river twice gets one
    /// bridge over both places and all between.
    /// </summary>
    private static (float From, float To)? FindBridge(SKPathMeasure road, IReadOnlyList<Vector2> river, float reach)
    {
        (float From, float To)? bridge = null;
        for (var along = 0f; along < road.Length; along += 4)
        {
            var point = road.GetPosition(along);
            if (river.Any(water => Vector2.Distance(Paper.At(water), new(point.X, point.Y)) < reach))
            {
                bridge = (bridge?.From ?? along, along);
            }
        }

        return bridge;
    }

    private static void PaintBridge(SKCanvas canvas, SKPathMeasure road, float from, float to)
    {
        using var span = road.GetSegment(from, to, true)!;
        void Line(Color color, float width, float lower)
        {
            using var stroke = Brush.Line(color, width);
            stroke.StrokeCap = SKStrokeCap.Butt;
            canvas.DrawPath(span, stroke, 0, lower);
        }

        using (var shadow = Brush.SoftLine(Color.Hex("#083B78").WithAlpha(0.5f), 58, 6))
        {
            shadow.StrokeCap = SKStrokeCap.Butt;
            canvas.DrawPath(span, shadow, 6, 26);
        }

        // The same width at 14, 8 and 0 builds the side of the bridge from below, and the narrower
        // strokes then lay the deck between its rims.
        Line(Color.Hex("#8F83A8"), 66, 14);
        Line(Color.Hex("#B3A8C6"), 66, 8);
        Line(Color.Hex("#F3EEF8"), 66, 0);
        Line(Color.Hex("#B9AECB"), 50, 1);
        Line(Color.Hex("#FFEBC2"), 46, 3);
    }
}
