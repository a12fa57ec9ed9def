using Rackmoor.Scenes;
using Runa;

namespace Rackmoor.Start;

/// <summary>The test scenes by name; a click opens one.</summary>
internal static class SceneList
{
    private const int Rows = 16;

    public static SceneNode Compose()
    {
        var list = new SceneNode("Scene list", Place.Fill()) { new Canvas(), new CanvasScaler() };
        for (var i = 0; i < AllScenes.Types.Count; i++)
        {
            list.Add(Entry(AllScenes.Types[i].Name, i));
        }

        return list;
    }

    private static SceneNode Entry(string name, int index)
    {
        var button = new Button();
        button.Clicked += () => SceneBook.Open(name);
        return new SceneNode(name, Place.At(0, 1, 380, 44, 20 + index / Rows * 390, -20 - index % Rows * 52))
        {
            new Label { Text = AllScenes.Create(name).Title, Align = TextAlign.Left, Style = new() { Size = 28 } },
            button,
        };
    }
}
