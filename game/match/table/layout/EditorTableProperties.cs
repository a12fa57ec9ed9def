using System.Numerics;

namespace Rackmoor;

/// <summary>A table from a content file. Its cushions were cut when the file was loaded, once for all copies of the table.</summary>
public sealed class EditorTableProperties(TableModel model, TableShape shape) : TableProperties
{
    public TableShape Shape => shape;

    public TableModel Model => model;

    public CushionLinesContainer Container => model.CushionLines;

    public override IReadOnlyList<CushionDefinition> GetCushions() => model.Cushions;

    public override IReadOnlyList<Pocket> GetPockets() => model.Pockets;

    /// <summary>A table's centre is the origin of its coordinates.</summary>
    public override Vector2 GetCenterSpot() => Vector2.Zero;

    public override Vector2 GetHeadSpot() => GetCenterSpot();

    public override Vector2 GetFootSpot() => GetCenterSpot();

    /// <summary>The pocket's scene object, for what the physics says of it.</summary>
    public VisualPocket? Find(Pocket pocket) =>
        Node.GetComponentsInChildren<VisualPocket>().Find(visual => visual.PocketRepresentation == pocket);
}
