using System.Numerics;

namespace Rackmoor;

/// <summary>
/// All that the painter needs to know of a table, in the table's own units, Y growing upwards. It paints the cushions
/// where the balls bounce.
/// </summary>
public sealed class TableShape
{
    /// <summary>The corners of the line where balls bounce, clockwise, as if there were no pockets.</summary>
    public required IReadOnlyList<Vector2> Outline { get; init; }

    /// <summary>The same with the pocket mouths cut out of the cushions, as the balls feel it.</summary>
    public required IReadOnlyList<Vector2> CutOutline { get; init; }

    public required IReadOnlyList<PocketHole> Pockets { get; init; }

    /// <summary>Cushioned islands in the cloth: the corners of each.</summary>
    public required IReadOnlyList<IReadOnlyList<Vector2>> Islands { get; init; }

    /// <summary>What the table takes with its rails. Show its picture in this rectangle.</summary>
    public Rect Bounds => new TableGeometry(this).Bounds;
}

/// <summary>A round hole: where it lies, and how far it reaches.</summary>
public readonly record struct PocketHole(Vector2 Centre, float Radius);
