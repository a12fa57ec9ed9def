using Runa;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>Opens the game.</summary>
internal static class PlayCommand
{
    public static int Run() => GameWindow.Run(GameIdentity.Window, _ =>
    {
        Application.Scenes.Register(PracticeScene.CreateTemplate());
        GameStart.Run(PracticeScene.Name, new());
    });
}
