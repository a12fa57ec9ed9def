using Rackmoor.Scenes;
using Runa;

namespace Rackmoor.Start;

/// <summary>The test scenes as scenes of the game: each opens by its name, and Esc or F1 leads back to the list.</summary>
internal static class SceneBook
{
    public const string List = "Scenes";

    /// <summary>Scenes with this in their name load for themselves what they need; the game's start leaves them alone.</summary>
    private const string Mark = "InitTestScene";

    /// <summary>Makes every test scene known to the running game.</summary>
    /// <param name="first">The one that opens: it may name a level, or a tour.</param>
    public static void Register(string first)
    {
        Application.Scenes.Register(new(Mark + List, () => [SceneList.Compose()]) { Path = List });
        foreach (var name in AllScenes.Types.Select(type => type.Name).Union([first]).Except([List]))
        {
            Application.Scenes.Register(new(Mark + name, () => Compose(name)) { Path = name });
        }
    }

    public static void Open(string name) => Application.Scenes.Load(name);

    private static IEnumerable<SceneNode> Compose(string name)
    {
        var scene = AllScenes.Create(name);
        scene.Open();
        return [StepBar.Compose(scene)];
    }
}
