/*
 * Lists the tables in the content and shows the picture of each in a grid, all scaled by one
 * factor so that their sizes stay comparable.
 */
namespace Rackmoor.Scenes;

/// <summary>All tables that ship, side by side.</summary>
public sealed class TableShapesScene : TestScene
{
    private const float Width = 1584;
    private const float Height = 888;

    /// <summary>Of a table with its room, in centimetres.</summary>
    private const float Room = 312;

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        var files = Application.Content.List("tables").ToArray();
        // The grid has as many rows as columns: ten tables give 4 columns and cells of 396 by 222,
        // the first centred at (-594, 333).
        var columns = (int)MathF.Ceiling(MathF.Sqrt(files.Length));
        var (width, height) = (Width / columns, Height / columns);
        foreach (var (i, file) in files.Index())
        {
            var picture = TableTemplate.Get(Path.GetFileNameWithoutExtension(file)).Picture;
            var size = picture.Shape.Bounds.Size * width / Room;
            Add(new SceneNode("Table", Place.Centre(size.X, size.Y, (i % columns - (columns - 1) / 2f) * width, ((columns - 1) / 2f - i / columns) * height)) { new Image { Picture = picture } });
        }
    }
}
