using Rackmoor.Scenes;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>How long a frame of a test scene takes, once its steps are done.</summary>
internal static class SceneBench
{
    public static int Run(string[] args)
    {
        if (args.Length != 1)
        {
            return Usage.Show();
        }

        using var game = new OffscreenGame(1600, 900, scene => GameStart.Run(scene, new(), isTrial: true));
        var scene = AllScenes.Create(args[0]);
        scene.Open();
        game.Step();
        StepPlayer.Play(scene.Steps, game);
        FrameTimes.Print(scene.GetType().Name, game);
        return 0;
    }
}
