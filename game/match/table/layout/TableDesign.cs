using System.Numerics;

namespace Rackmoor;

/// <summary>A table as it is drawn in a file of content/tables: cushions without holes, and where pockets go.</summary>
public sealed class TableDesign
{
    public required CushionDesign[] Cushions { get; init; }

    /// <summary>The shapes that this table's pockets have, by name.</summary>
    public required Dictionary<string, PocketShape> PocketShapes { get; init; }

    public required PocketDesign[] Pockets { get; init; }

    public TableCloth Cloth { get; init; }

    /// <summary>Reads a table by its file's name, and refuses one that balls could not be played on.</summary>
    public static TableDesign Load(string name)
    {
        var address = $"tables/{name}.json";
        var design = Application.Content.ReadJson<TableDesign>(address);
        var faults = new TableCheck(design).FindFaults();
        return faults.Count == 0 ? design : throw new ContentException(address, string.Join("; ", faults));
    }

    /// <summary>Cuts the pocket mouths out of the cushions.</summary>
    public TableModel Cut() => Cut(out _);

    /// <param name="cuts">The shapes that were cut out, one for each pocket.</param>
    internal TableModel Cut(out IReadOnlyList<CushionCutter> cuts)
    {
        var made = Pockets.Select(pocket => ShapeOf(pocket).CreateCut(pocket.At, pocket.Turn)).ToArray();
        var cushions = CushionCutter.CutAll(Cushions.Select(cushion => cushion.Points), made);
        cuts = made;
        return new(cushions, [.. Pockets.Select((pocket, i) => ShapeOf(pocket).CreatePocket(made[i], pocket.MoreAims))]) { Cuts = made };
    }

    /// <summary>The same cushions for the painter.</summary>
    public TableShape CreateShape(TableModel model) => new()
    {
        Outline = Cushions[0].GetCorners(),
        Islands = [.. Cushions.Skip(1).Select(cushion => cushion.GetCorners())],
        CutOutline = [.. model.Cushions[0].Segments.Select(segment => segment.PointA)],
        Pockets = [.. Pockets.Select(pocket => ShapeOf(pocket).CreateHole(pocket.At, pocket.Turn))],
    };

    public PocketShape ShapeOf(PocketDesign pocket) => PocketShapes[pocket.Shape];
}

/// <summary>
/// A loop of cushion, drawn where the balls bounce. The outer one runs clockwise, islands run counter-clockwise. It begins
/// in the middle of a rail, and has a point in every pocket's mouth.
/// </summary>
public sealed record CushionDesign(string Name, Vector2[] Points)
{
    /// <summary>The points where the cushion bends.</summary>
    public Vector2[] GetCorners() => [.. Points.Where((point, i) =>
    {
        var (before, after) = (point - Points[(i + Points.Length - 1) % Points.Length], Points[(i + 1) % Points.Length] - point);
        return MathF.Abs(before.X * after.Y - before.Y * after.X) > 0.001f * before.Length() * after.Length();
    })];
}

/// <param name="Name">No two pockets of a table share one.</param>
/// <param name="Shape">One of the table's pocket shapes.</param>
/// <param name="At">The middle of the hole.</param>
/// <param name="Turn">In degrees, counter-clockwise; without a turn the mouth opens downwards.</param>
public sealed record PocketDesign(string Name, string Shape, Vector2 At, float Turn)
{
    /// <summary>Places in the pocket to aim a ball at when its way to the middle of the mouth is not free.</summary>
    public Vector2[] MoreAims { get; init; } = [];
}
