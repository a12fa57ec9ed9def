namespace Rackmoor;

public sealed class TableCheck(TableDesign design)
{
    public IReadOnlyList<string> FindFaults() => design.Cushions.Length > 0 ? [] : ["none"];
}
