using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>How long a full frame takes, and how much garbage it leaves.</summary>
internal static class FramesBench
{
    public static int Run()
    {
        using var game = new OffscreenGame(1600, 900);
        CrowdStage.Compose().Enter();
        FrameTimes.Print("frames", game);
        return 0;
    }
}
