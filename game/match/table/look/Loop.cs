using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A closed line around cloth, or around an island in it. Y grows downwards here, as it does for painters.</summary>
internal sealed class Loop
{
    private readonly Vector2[] corners;

    /// <param name="corners">In any order.</param>
    /// <param name="isIsland">The cloth lies outside.</param>
    public Loop(IEnumerable<Vector2> corners, bool isIsland = false)
    {
        (this.corners, IsIsland) = ([.. corners], isIsland);
        if (GetArea() > 0 == isIsland)
        {
            Array.Reverse(this.corners);
        }
    }

    public bool IsIsland { get; }

    public int Count => corners.Length;

    public Vector2 this[int i] => corners[(i + Count) % Count];

    /// <summary>Along the side that begins at this corner.</summary>
    public Vector2 GetDirection(int i) => Vector2.Normalize(this[i + 1] - this[i]);

    /// <summary>From that side away from the cloth.</summary>
    public Vector2 GetOutward(int i)
    {
        var along = GetDirection(i);
        return new(along.Y, -along.X);
    }

    /// <summary>A real corner, not a piece of a curve.</summary>
    public bool IsBend(int i) => Curve.IsBend(this[i - 1], this[i], this[i + 1]);

    public float DistanceTo(Vector2 point)
    {
        var nearest = float.MaxValue;
        for (var i = 0; i < Count; i++)
        {
            nearest = Math.Min(nearest, Geometry.Math.DistancePointToLine(this[i], this[i + 1], point, out _));
        }

        return nearest;
    }

    public SKPath ToPath() => Shapes.Polygon(corners);

    /// <summary>Above zero when it runs clockwise on the screen.</summary>
    private float GetArea()
    {
        var area = 0f;
        for (var i = 0; i < Count; i++)
        {
            area += this[i].X * this[i + 1].Y - this[i + 1].X * this[i].Y;
        }

        return area / 2;
    }
}
