using Runa;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>How long a full frame takes, and how much garbage it leaves.</summary>
internal static class FramesBench
{
    /// <param name="args">"--still" stops all movement, "--window" shows it in a real window.</param>
    public static int Run(string[] args)
    {
        var isStill = args.Contains("--still");
        if (args.Contains("--window"))
        {
            return GameWindow.Run(GameIdentity.Window with { IsPaced = false }, application =>
            {
                Application.Scenes.Register(new("Crowd", () => [CrowdStage.Compose(isStill)]));
                application.Start("Crowd");
            });
        }

        using var game = new OffscreenGame(1600, 900);
        CrowdStage.Compose(isStill).Enter();
        while (!game.WantsToQuit)
        {
            game.Step();
        }

        return 0;
    }
}
