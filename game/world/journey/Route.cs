using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The dotted way across an island: down to the beach, past the landmark, and up again.</summary>
/// <param name="Stops">How many levels lie along it.</param>
public sealed record Route(int Stops) : Picture
{
    public override float Bleed => 12;

    /// <summary>Places at equal distances along the way, from its lower left corner, both ends among them.</summary>
    public static Vector2[] Divide(int count, Vector2 size)
    {
        const int Samples = 400;
        var ways = new float[Samples + 1];
        for (var i = 1; i <= Samples; i++)
        {
            ways[i] = ways[i - 1] + Vector2.Distance(At(i - 1), At(i));
        }

        var places = new Vector2[count];
        for (int i = 0, sample = 0; i < count; i++)
        {
            while (sample < Samples && ways[sample] < ways[Samples] * i / Math.Max(1, count - 1))
            {
                sample++;
            }

            places[i] = At(sample);
        }

        return places;

        Vector2 At(int sample)
        {
            var x = (float)sample / Samples;
            return size * new Vector2(x, 0.5f + 0.42f * MathF.Cos(x * MathF.Tau) - 0.08f * MathF.Cos(x * 3 * MathF.Tau));
        }
    }

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var shadow = Brush.Fill(Color.Hex("#1B5E37").WithAlpha(0.35f));
        using var dot = Brush.Fill(Color.Hex("#FFF3CF"));
        var places = Divide((Stops - 1) * 5 + 1, size);
        for (var i = 0; i < places.Length; i++)
        {
            // Two between a level and the next.
            if (i % 5 is 2 or 3)
            {
                canvas.DrawCircle(places[i].X, size.Y - places[i].Y + 3, 6.5f, shadow);
                canvas.DrawCircle(places[i].X, size.Y - places[i].Y, 6.5f, dot);
            }
        }
    }
}
