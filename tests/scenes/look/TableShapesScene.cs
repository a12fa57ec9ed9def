namespace Rackmoor.Scenes;

/// <summary>All tables that ship, side by side.</summary>
public sealed class TableShapesScene : TestScene
{
    private const int Columns = 4;
    private const float Scale = 1.27f;

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        foreach (var (i, file) in Application.Content.List("tables").Index())
        {
            var picture = TableTemplate.Get(Path.GetFileNameWithoutExtension(file)).Picture;
            var size = picture.Shape.Bounds.Size * Scale;
            Add(new SceneNode("Table", Place.Centre(size.X, size.Y, (i % Columns - 1.5f) * 396, (1.5f - i / Columns) * 222)) { new Image { Picture = picture } });
        }
    }
}
