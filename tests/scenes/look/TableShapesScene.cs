namespace Rackmoor.Scenes;

/// <summary>Tables of six shapes, each in its own colours.</summary>
public sealed class TableShapesScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        AddTable(SampleTables.Angle, new(ClothColors.Red, WoodColors.Walnut, MetalColors.Silver), -565, 240);
        AddTable(SampleTables.Hexagon, new(ClothColors.Blue, WoodColors.Oak, MetalColors.Gold), -16, 240);
        AddTable(SampleTables.Cross, new(ClothColors.Green, WoodColors.Cherry, MetalColors.Gold), 528, 240);
        AddTable(SampleTables.Triangle, new(ClothColors.Violet, WoodColors.Slate, MetalColors.Gold), -544, -232);
        AddTable(SampleTables.Oval, new(ClothColors.Orange, WoodColors.Plum, MetalColors.Silver), -16, -240);
        AddTable(SampleTables.Trapeze, TableColors.Teal, 534, -240);
    }

    private void AddTable(TableShape shape, TableColors colors, float x, float y)
    {
        var size = shape.Bounds.Size * 0.533f;
        Add(new SceneNode("Table", Place.Centre(size.X, size.Y, x, y)) { new Image { Picture = new TablePicture(shape, colors) } });
    }
}
