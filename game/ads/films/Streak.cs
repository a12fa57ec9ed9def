using System.Numerics;
using System.Runtime.InteropServices;

namespace Rackmoor;

/// <summary>The way that a ball has just come: bright and broad at the ball, gone at its end.</summary>
internal sealed class Streak : Graphic
{
    private const float Seconds = 0.42f;
    private const float Bright = 0.55f;

    /// <summary>Corners across: a soft edge on both sides.</summary>
    private const int Across = 4;

    private static ReadOnlySpan<int> BetweenCuts => [0, 1, 5, 0, 5, 4, 1, 2, 6, 1, 6, 5, 2, 3, 7, 2, 7, 6];

    private readonly float radius;
    private readonly List<(Vector2 Place, float Age)> way = [];
    private readonly List<Vertex> corners = [];
    private readonly List<int> order = [];

    /// <param name="radius">The ball's.</param>
    /// <param name="color">The ball's.</param>
    public Streak(float radius, Color color)
    {
        this.radius = radius;
        Color = color.Lighter(0.55f);
        IsHitTarget = false;
    }

    /// <param name="place">Where the ball is now; null when it is on the cloth no longer.</param>
    /// <param name="seconds">Since the last place.</param>
    public void Follow(Vector2? place, float seconds)
    {
        for (var i = 0; i < way.Count; i++)
        {
            way[i] = way[i] with { Age = way[i].Age + seconds };
        }

        way.RemoveAll(static point => point.Age > Seconds);
        if (place is { } next && (way.Count == 0 || way[^1].Place != next))
        {
            way.Add((next, 0));
        }
    }

    protected override void Draw(DrawList list, in Matrix4x4 toPixels, Color tint)
    {
        corners.Clear();
        order.Clear();
        for (var i = 1; i < way.Count; i++)
        {
            // Where it turned, the cut lies between both directions.
            AddCut(way[i], way[Math.Min(i + 1, way.Count - 1)].Place - way[i - 1].Place, toPixels, tint);
        }

        if (corners.Count > Across)
        {
            list.Triangles(null, CollectionsMarshal.AsSpan(corners), CollectionsMarshal.AsSpan(order));
        }
    }

    private void AddCut((Vector2 Place, float Age) point, Vector2 direction, in Matrix4x4 toPixels, Color tint)
    {
        var share = 1 - point.Age / Seconds;
        if (direction == Vector2.Zero)
        {
            return;
        }

        var side = Vector2.Normalize(new(-direction.Y, direction.X)) * (radius * MathF.Pow(share, 0.7f));
        var (clear, core) = (tint.WithAlpha(0).ToPremultiplied(), tint.WithAlpha(tint.A * Bright * share * share).ToPremultiplied());
        if (corners.Count > 0)
        {
            foreach (var corner in BetweenCuts)
            {
                order.Add(corners.Count - Across + corner);
            }
        }

        corners.Add(new(Vector2.Transform(point.Place + side, toPixels), clear, default));
        corners.Add(new(Vector2.Transform(point.Place + side * 0.6f, toPixels), core, default));
        corners.Add(new(Vector2.Transform(point.Place - side * 0.6f, toPixels), core, default));
        corners.Add(new(Vector2.Transform(point.Place - side, toPixels), clear, default));
    }
}
