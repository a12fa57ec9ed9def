using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The sheet on which the map is painted: its upper left corner is (0, 0), and y grows downwards.</summary>
internal static class Paper
{
    public static Vector2 At(Vector2 place) => new(place.X, TourPlan.Height / 2 - place.Y);

    public static Vector2 At(float x, float y) => At(new Vector2(x, y));

    /// <summary>A line through places of the map.</summary>
    public static SKPath Line(IReadOnlyList<Vector2> places) => Shapes.Build(path =>
    {
        for (var i = 0; i < places.Count; i++)
        {
            var point = At(places[i]);
            if (i == 0)
            {
                path.MoveTo(point.X, point.Y);
            }
            else
            {
                path.LineTo(point.X, point.Y);
            }
        }
    });
}
