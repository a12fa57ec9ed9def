using System.Numerics;

namespace Runa;

/// <summary>Triangles in an object's own space. Empty until it is filled.</summary>
public sealed class Mesh : RunaObject
{
    public Vector3[] Positions { get; set; } = [];

    /// <summary>One for each position, or none: then all are white.</summary>
    public Color[] Colors { get; set; } = [];

    /// <summary>
    /// Where each position lies in the texture, or none. (0, 0) is the texture's upper left corner.
    /// </summary>
    public Vector2[] TexCoords { get; set; } = [];

    /// <summary>The corners of the triangles, as places in <see cref="Positions"/>: a list for each material.</summary>
    public int[][] Triangles { get; set; } = [];

    /// <summary>The rectangle around all positions, seen through a matrix.</summary>
    public Rect GetBounds(in Matrix4x4 matrix)
    {
        if (Positions.Length == 0)
        {
            return default;
        }

        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var position in Positions)
        {
            var point = Vector3.Transform(position, matrix).AsVector2();
            min = Vector2.Min(min, point);
            max = Vector2.Max(max, point);
        }

        return Rect.Between(min, max);
    }
}
