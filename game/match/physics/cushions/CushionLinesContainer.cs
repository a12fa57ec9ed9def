/*
 * Finds the cushions near a ball's path without testing all of them. GenerateCushionLines flattens
 * the loops into points and index pairs, and the constructor lays a grid over them and enters each
 * line, widened by the ball's radius, into the cells it touches. VisitItemsInLine can therefore
 * treat the path as a thin line and hand the contents of the cells it crosses to the callbacks.
 * The marks for what was visited belong to the container, so one visit must end before the next
 * begins, and a callback must not start another.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>
/// All cushion lines of a table, sorted into the cells of a grid: whoever follows a line meets only the cushions that a
/// ball could touch on the way.
/// </summary>
public sealed class CushionLinesContainer
{
    /// <summary>
    /// Widens the radius a little, so that rounding does not keep a line out of a cell that a
    /// ball's edge just reaches.
    /// </summary>
    private const float RadiusEpsilonMultiplier = 1.0001f;
    private const int MaxDivisions = 1000;

    /// <summary>
    /// A cell stays null until a line is entered, and visits skip it.
    /// </summary>
    private readonly List<int>[,] cells;
    /// <summary>
    /// Lines and points are marked by index, not by place: two points at the same spot under
    /// different indices are both named.
    /// </summary>
    private readonly bool[] visitedLines;
    private readonly bool[] visitedPoints;

    /// <param name="points">The points of every outline.</param>
    /// <param name="lines">Each as the indices of its two points.</param>
    /// <param name="minDivisionSize">No cell is smaller.</param>
    /// <param name="linesRadius">Of the largest ball that asks.</param>
    public CushionLinesContainer(Vector2[] points, (int Start, int End)[] lines, float minDivisionSize, float linesRadius)
    {
        Points = points;
        Lines = lines;
        LinesRadius = linesRadius;
        visitedLines = new bool[lines.Length];
        visitedPoints = new bool[points.Length];

        var radius = linesRadius * RadiusEpsilonMultiplier;
        // Starting from the first point keeps the origin out of the bounds unless a point lies
        // there. Without points both corners are zero, and the minimum size still gives a grid of
        // at least one cell.
        var min = points.Aggregate(points.FirstOrDefault(), Vector2.Min);
        var max = points.Aggregate(points.FirstOrDefault(), Vector2.Max);
        Bounds = new(min - new Vector2(radius), Vector2.Max(max - min + new Vector2(2 * radius), new(minDivisionSize)));
        Divisions = (Divide(Bounds.Width), Divide(Bounds.Height));
        DivisionSize = new(Bounds.Width / Divisions.X, Bounds.Height / Divisions.Y);
        cells = new List<int>[Divisions.X, Divisions.Y];
        for (var i = 0; i < lines.Length; i++)
        {
            Enter(i, radius);
        }

        // Rounding down keeps cells from getting smaller than asked: a length of 254 with a
        // minimum of 10 gives 25 cells of 10.16. Above the cap the cells grow instead.
        int Divide(float length) => (int)float.Clamp(MathF.Floor(length / minDivisionSize), 1, MaxDivisions);
    }

    public Vector2[] Points { get; }

    public (int Start, int End)[] Lines { get; }

    public Rect Bounds { get; }

    public (int X, int Y) Divisions { get; }

    public Vector2 DivisionSize { get; }

    public float LinesRadius { get; }

    public static CushionLinesContainer GenerateCushionLines(IEnumerable<CushionDefinition> cushions)
    {
        var points = new List<Vector2>();
        var lines = new List<(int, int)>();
        foreach (var cushion in cushions)
        {
            points.Add(cushion.Segments[0].PointA);
            foreach (var segment in cushion.Segments)
            {
                lines.Add((points.Count - 1, points.Count));
                points.Add(segment.PointB);
            }
        }

        return new([.. points], [.. lines], 10, BallMotions.Radius);
    }

    /// <summary>
    /// Not clamped: callers must limit the index before they use a cell. Floor matters left of the
    /// grid, where -0.3 has to become -1; a plain cast would make it 0, a real column.
    /// </summary>
    public int GetXIndex(float x) => (int)MathF.Floor((x - Bounds.X) / DivisionSize.X);

    public int GetYIndex(float y) => (int)MathF.Floor((y - Bounds.Y) / DivisionSize.Y);

    public Rect GetBounds(int xIndex, int yIndex) => new(Bounds.Min + DivisionSize * new Vector2(xIndex, yIndex), DivisionSize);

    /// <summary>Names every cushion line, and every end of one, that a ball could touch on its way; each once.</summary>
    public void VisitItemsInLine(Vector2 lineStart, Vector2 lineEnd, Action<Vector2, Vector2> visitLine, Action<Vector2>? visitPoint = null)
    {
        var (min, max) = (Vector2.Min(lineStart, lineEnd), Vector2.Max(lineStart, lineEnd));
        var (x0, x1, y0, y1) = (GetXIndex(min.X), GetXIndex(max.X), GetYIndex(min.Y), GetYIndex(max.Y));
        if (x1 < 0 || y1 < 0 || x0 >= Divisions.X || y0 >= Divisions.Y)
        {
            return;
        }

        // A path that stays in one row or column crosses each cell of its range, so the test
        // against the cell's bounds is needed just for the others.
        var isSlanted = x0 != x1 && y0 != y1;
        Array.Clear(visitedLines);
        Array.Clear(visitedPoints);
        for (var x = Math.Max(x0, 0); x <= Math.Min(x1, Divisions.X - 1); x++)
        {
            for (var y = Math.Max(y0, 0); y <= Math.Min(y1, Divisions.Y - 1); y++)
            {
                if (cells[x, y] is { } cell && (!isSlanted || Geometry.Math.LineIntersectsRect(lineStart, lineEnd, GetBounds(x, y))))
                {
                    VisitCell(cell, visitLine, visitPoint);
                }
            }
        }
    }

    private void VisitCell(List<int> cell, Action<Vector2, Vector2> visitLine, Action<Vector2>? visitPoint)
    {
        foreach (var line in cell)
        {
            if (visitedLines[line])
            {
                continue;
            }

            // A long line is entered in many cells; the mark lets the first of them name it and
            // the rest pass over it.
            visitedLines[line] = true;
            var (start, end) = Lines[line];
            visitLine(Points[start], Points[end]);
            VisitPoint(start, visitPoint);
            VisitPoint(end, visitPoint);
        }
    }

    private void VisitPoint(int point, Action<Vector2>? visitPoint)
    {
        if (!visitedPoints[point])
        {
            visitedPoints[point] = true;
            visitPoint?.Invoke(Points[point]);
        }
    }

    /// <summary>Notes a line in every cell that it touches, as thick as a ball.</summary>
    private void Enter(int line, float radius)
    {
        var (a, b) = (Points[Lines[line].Start], Points[Lines[line].End]);
        var (min, max) = (Vector2.Min(a, b) - new Vector2(radius), Vector2.Max(a, b) + new Vector2(radius));
        // A line's far edge can fall on the end of the grid, where the index equals the number of
        // divisions, so it is held to the last cell.
        var (lastX, lastY) = (Math.Min(GetXIndex(max.X), Divisions.X - 1), Math.Min(GetYIndex(max.Y), Divisions.Y - 1));
        for (var x = Math.Max(GetXIndex(min.X), 0); x <= lastX; x++)
        {
            for (var y = Math.Max(GetYIndex(min.Y), 0); y <= lastY; y++)
            {
                // The box around a slanted line also holds cells far from it; this test leaves
                // them out.
                if (Geometry.Math.CapsuleIntersectsRect(a, b, radius, GetBounds(x, y)))
                {
                    (cells[x, y] ??= []).Add(line);
                }
            }
        }
    }
}
