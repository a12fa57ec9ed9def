using Rackmoor.Scenes;
using Runa;

namespace Rackmoor.Start;

/// <summary>The test scenes by name; a click opens one.</summary>
internal static class SceneList
{
    public static SceneNode Compose()
    {
        var grid = new SceneNode("Names", Place.Top(0))
        {
            new GridLayout { CellSize = new(316, 76), Spacing = new(18, 18), Padding = Padding.All(16), Alignment = new(0.5f, 1) },
            new ContentSizeFitter { FitHeight = true },
        };
        foreach (var type in AllScenes.Types)
        {
            var title = AllScenes.Create(type.Name).Title;
            grid.Add(GameButton.Create(title, ButtonColor.Blue, () => SceneBook.Open(type.Name)));
        }

        return new SceneNode("Scene list", Place.Fill())
        {
            new Canvas(),
            new CanvasScaler(),
            new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } },
            Panel.Create("TEST SCENES", null, Place.Fill(90, 40, 90, 70), new SceneNode("List", Place.Fill(8, 8, 8, 40)) { new ScrollView(), new RectMask(), grid }),
        };
    }
}
