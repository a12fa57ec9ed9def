using System.Numerics;

namespace Rackmoor;

/// <summary>
/// The shape of a pocket's mouth, which is cut out of every cushion it touches. It stands anywhere on the table, turned
/// as the pocket is.
/// </summary>
public abstract class CushionCutter
{
    private Vector2[] borderPoints = [];

    public Vector2 Position { get; set; }

    /// <summary>In degrees, counter-clockwise.</summary>
    public float Rotation { get; set; }

    /// <summary>The cushion is led around the shape's border, in place of ending at it.</summary>
    public bool AddBorderPoints { get; set; } = true;

    /// <summary>Walks the border clockwise.</summary>
    public bool InvertBorderPoints { get; set; }

    /// <summary>The piece of border that became cushion in the last cut that met one.</summary>
    public Vector2[] BorderPoints
    {
        get => borderPoints;
        set
        {
            borderPoints = value;
            var corners = GetCorners();
            IntersectPoints = [.. value.Where(point => !corners.Contains(point))];
        }
    }

    /// <summary>Where the border crosses the cushions.</summary>
    public IReadOnlyList<Vector2> IntersectPoints { get; private set; } = [];

    public abstract bool IsPointContained(Vector2 point);

    /// <summary>The outline, in the table's coordinates.</summary>
    public abstract List<Vector2> GetCorners();

    /// <summary>Cuts the shape out of a closed cushion, or of an open one.</summary>
    public List<Vector2> CutPoints(IReadOnlyList<Vector2> points, bool isOpenEnded = false) => new CushionCutting(this, points, isOpenEnded).Cut();

    /// <summary>Cuts every shape out of every cushion, in order. The shapes then know their border.</summary>
    public static List<CushionDefinition> CutAll(IEnumerable<IReadOnlyList<Vector2>> cushions, IReadOnlyList<CushionCutter> cuts) =>
        [.. cushions.Select(cushion => new CushionDefinition(cuts.Aggregate(cushion, (points, cut) => cut.CutPoints(points))))];

    public Vector2 ToTable(Vector2 local) => Position + Geometry.Math.RotateVector(local, Rotation);

    protected Vector2 ToLocal(Vector2 point) => Geometry.Math.RotateVector(point - Position, -Rotation);
}
