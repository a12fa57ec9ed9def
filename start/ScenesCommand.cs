using Rackmoor.Scenes;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>Opens a test scene in the window, or the list of them.</summary>
internal static class ScenesCommand
{
    public static int Run(string[] args)
    {
        if (args.Length == 0 && !GameWindow.HasDisplay)
        {
            Usage.ListScenes();
            return 0;
        }

        var name = args.Length == 0 ? SceneBook.List : AllScenes.Create(args[0]) is var scene && args[0].Contains(':') ? args[0] : scene.GetType().Name;
        return GameWindow.Run(GameIdentity.Window, _ =>
        {
            SceneBook.Register(name);
            GameStart.Run(name, new(), isTrial: true);
        });
    }
}
