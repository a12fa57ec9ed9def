/*
 * Lays the sample table with a round and a diamond-shaped island on a navy carpet, in the middle
 * and at the size of its own bounds.
 */
namespace Rackmoor.Scenes;

/// <summary>A table with cushioned islands in its cloth.</summary>
public sealed class TableIslandsScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Navy } });
        var shape = SampleTables.Islands;
        var size = shape.Bounds.Size;
        Add(new SceneNode("Table", Place.Centre(size.X, size.Y)) { new Image { Picture = new TablePicture(shape, new(ClothColors.Blue, WoodColors.Walnut, MetalColors.Silver)) } });
    }
}
