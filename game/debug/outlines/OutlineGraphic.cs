/*
 * Turns outlines into thin rectangles and draws them in one batch. Draw empties the shared buffers
 * and calls DrawOutlines, in which a subclass calls Outline once per shape with its own matrix to
 * pixels. Outline appends to the buffers, so it belongs only inside DrawOutlines.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Rackmoor;

/// <summary>Draws thin closed lines over everything.</summary>
public abstract class OutlineGraphic : Graphic
{
    /// <summary>In pixels of a window of 900.</summary>
    private const float Width = 2.5f;

    private readonly List<Vertex> corners = [];
    private readonly List<int> order = [];

    protected OutlineGraphic() => IsHitTarget = false;

    protected override void Draw(DrawList list, in Matrix4x4 toPixels, Color tint)
    {
        corners.Clear();
        order.Clear();
        DrawOutlines();
        if (corners.Count > 0)
        {
            list.Triangles(null, CollectionsMarshal.AsSpan(corners), CollectionsMarshal.AsSpan(order));
        }
    }

    protected abstract void DrawOutlines();

    protected void Outline(IReadOnlyList<Vector2> points, in Matrix4x4 toPixels, Color color)
    {
        // The width follows the window's height: at 1800 pixels a line is 5 wide, and half is 2.5.
        var (paint, half) = (color.ToPremultiplied(), Width * Application.Screen.Size.Y / 900 / 2);
        for (var i = 0; i < points.Count; i++)
        {
            var from = Vector2.Transform(points[i], toPixels);
            // The remainder leads from the last point back to the first. Two points give the same
            // line there and back.
            var to = Vector2.Transform(points[(i + 1) % points.Count], toPixels);
            // Normalising a zero vector would give corners that aren't numbers.
            if (from == to)
            {
                continue;
            }

            // Also lengthens each line by half its width at both ends, so neighbouring lines
            // overlap at the corners.
            var along = Vector2.Normalize(to - from) * half;
            var side = new Vector2(-along.Y, along.X);
            var first = corners.Count;
            order.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
            corners.AddRange([new(from - along + side, paint, default), new(to + along + side, paint, default), new(to + along - side, paint, default), new(from - along - side, paint, default)]);
        }
    }
}
