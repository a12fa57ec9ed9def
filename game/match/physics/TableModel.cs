namespace Rackmoor;

/// <summary>
/// A table as balls know it: its cushions with the pocket mouths cut out, and its pockets. It is made once when a table is
/// loaded, and never changes; physics, casts, placement and pictures all go by it.
/// </summary>
public sealed class TableModel(IReadOnlyList<CushionDefinition> cushions, IReadOnlyList<Pocket> pockets)
{
    public IReadOnlyList<CushionDefinition> Cushions { get; } = cushions;

    public IReadOnlyList<Pocket> Pockets { get; } = pockets;

    public CushionLinesContainer Lines { get; } = CushionLinesContainer.Create(cushions);
}
