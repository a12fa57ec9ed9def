using Runa;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>Opens the game.</summary>
internal static class PlayCommand
{
    public static int Run(int? level = null) => GameWindow.Run(GameIdentity.Window, _ => Open(level));

    /// <param name="level">Begins with a match of this level; the first is 1.</param>
    public static void Open(int? level)
    {
        Application.Scenes.Register(StartScene.CreateTemplate(level - 1));
        Application.Scenes.Register(JourneyScene.CreateTemplate());
        Application.Scenes.Register(GameplayScene.CreateTemplate());
        GameStart.Run(StartScene.Name, new());
    }
}
