using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Where a city's land ends.</summary>
internal static class Coast
{
    private const float Step = 200;

    /// <summary>How far from its ends the land grows to its full height.</summary>
    private const float Round = 260;

    /// <summary>A long island that fills most of the map's height.</summary>
    public static SKPath Outline(float from, float to, Random random)
    {
        List<Vector2> top = [], bottom = [];
        for (var x = from; x <= to; x += Step)
        {
            var share = MathF.Sqrt(Math.Min(1, Math.Min(x - from, to - x) / Round));
            top.Add(Paper.At(x, 80 + (364 + random.Next(-28, 28)) * share));
            bottom.Add(Paper.At(x, -80 - (384 + random.Next(-32, 32)) * share));
        }

        bottom.Reverse();
        return Smooth([.. top, .. bottom]);
    }

    /// <summary>A closed line through the middles between these corners.</summary>
    public static SKPath Smooth(params Vector2[] corners) => Shapes.Build(path =>
    {
        Vector2 Middle(int i) => (corners[(i + corners.Length) % corners.Length] + corners[(i + 1) % corners.Length]) / 2;
        path.MoveTo(Middle(-1).X, Middle(-1).Y);
        for (var i = 0; i < corners.Length; i++)
        {
            path.QuadTo(corners[i].X, corners[i].Y, Middle(i).X, Middle(i).Y);
        }

        path.Close();
    });
}
