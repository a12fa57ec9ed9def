using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>How long a full frame takes.</summary>
internal static class FramesBench
{
    public static int Run(string[] args)
    {
        using var game = new OffscreenGame(1600, 900);
        CrowdStage.Compose().Enter();
        FrameTimes.Print("frames", game);
        if (args.Length > 0)
        {
            game.Save(args[0]);
        }

        return 0;
    }
}
