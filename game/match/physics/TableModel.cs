namespace Rackmoor;

/// <summary>
/// A table as balls know it: its cushions with the pocket mouths cut out, and its pockets. It is made once when a table is
/// loaded, and never changes; physics, casts, placement and pictures all go by it.
/// </summary>
public sealed class TableModel
{
    public TableModel(IReadOnlyList<CushionDefinition> cushions, IReadOnlyList<Pocket> pockets)
    {
        Cushions = cushions;
        Pockets = pockets;
        CushionLines = CushionLinesContainer.GenerateCushionLines(cushions);
    }

    public IReadOnlyList<CushionDefinition> Cushions { get; }

    public IReadOnlyList<Pocket> Pockets { get; }

    public CushionLinesContainer CushionLines { get; }

    /// <summary>The shapes that were cut out of the cushions, one for each pocket.</summary>
    public IReadOnlyList<CushionCutter> Cuts { get; init; } = [];

    /// <summary>Made when the first ball rolls.</summary>
    internal CushionMap Map => field ??= new(Cushions, Pockets, CushionLines.Bounds);
}
