using System.Numerics;

namespace Rackmoor;

/// <summary>
/// Divides the table into small squares and knows for each how far a ball there can go before it meets a cushion or a
/// pocket, and which pieces of cushion it could meet within one step. Most squares never see a ball: each is surveyed
/// when the first one comes.
/// </summary>
internal sealed class CushionMap
{
    /// <summary>Farther than the hardest shot drives a ball in a step.</summary>
    public const float StepReach = 4;

    private const float Square = 2;
    private const float HalfDiagonal = Square * 0.70711f;
    private const float Radius = BallMotions.Radius;

    private readonly IReadOnlyList<Pocket> pockets;
    private readonly Vector2 corner;
    private readonly int columns;
    private readonly int rows;
    private readonly float[] clearances;
    private readonly short[]?[] near;
    private readonly short[] all;

    public CushionMap(IEnumerable<CushionDefinition> cushions, IReadOnlyList<Pocket> pockets, Rect bounds)
    {
        Pieces = [.. cushions.SelectMany(cushion => cushion.Segments).Select(segment => new CushionPiece(segment))];
        this.pockets = pockets;
        corner = bounds.Min;
        columns = (int)(bounds.Width / Square) + 1;
        rows = (int)(bounds.Height / Square) + 1;
        clearances = new float[columns * rows];
        near = new short[columns * rows][];
        all = [.. Enumerable.Range(0, Pieces.Length).Select(i => (short)i)];
    }

    public CushionPiece[] Pieces { get; }

    /// <summary>Below zero where a ball may touch something already.</summary>
    public float GetClearance(float x, float y) => Find(x, y) is >= 0 and var square ? Know(square).Clearance : 0;

    /// <summary>The pieces that a ball there could meet on a way no longer than <see cref="StepReach"/>.</summary>
    public ReadOnlySpan<short> GetNear(float x, float y) => Find(x, y) is >= 0 and var square ? Know(square).Near : all;

    public ReadOnlySpan<short> GetAll() => all;

    private int Find(float x, float y)
    {
        var column = (x - corner.X) * (1 / Square);
        var row = (y - corner.Y) * (1 / Square);
        return column >= 0 && row >= 0 && column < columns && row < rows ? (int)row * columns + (int)column : -1;
    }

    private (float Clearance, short[] Near) Know(int square)
    {
        if (Volatile.Read(ref near[square]) is { } known)
        {
            return (clearances[square], known);
        }

        var found = new List<short>();
        var centre = corner + new Vector2(square % columns + 0.5f, square / columns + 0.5f) * Square;
        clearances[square] = Survey(centre, found) - HalfDiagonal;
        short[] result = [.. found];
        Volatile.Write(ref near[square], result); // last: a shot is foreseen on other threads, too
        return (clearances[square], result);
    }

    /// <summary>Lists what is near the square, and returns how far a ball can go from its centre.</summary>
    private float Survey(Vector2 centre, List<short> found)
    {
        var clearance = float.MaxValue;
        for (var i = 0; i < Pieces.Length; i++)
        {
            var segment = Pieces[i].Segment;
            var distance = Geometry.Math.DistancePointToLine(segment.PointA, segment.PointB, centre, out _) - Radius;
            clearance = MathF.Min(clearance, distance);
            if (distance < StepReach + HalfDiagonal)
            {
                found.Add((short)i);
            }
        }

        foreach (var pocket in pockets)
        {
            clearance = MathF.Min(clearance, Vector2.Distance(centre, pocket.Position) - pocket.Radius);
        }

        return clearance;
    }
}
