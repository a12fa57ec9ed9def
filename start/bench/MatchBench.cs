using System.Numerics;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>How long the frames of a real match take: while the player aims, and while the balls roll.</summary>
internal static class MatchBench
{
    public static int Run(int level = 2)
    {
        using var game = new OffscreenGame(1600, 900, _ => GameStart.Play(level - 1));
        while (!CanPlay())
        {
            game.Step();
        }

        for (var i = 0; i < 600; i++)
        {
            game.Step();
        }

        FrameTimes.Print("aiming", game);
        var cue = CueVariables.Instance.currentCue.Value!;
        cue.LookAt(Vector2.Zero);
        cue.SetSwingForceMultiplier(1);
        cue.Swing(animated: true);
        FrameTimes.Print("rolling", game);
        return 0;
    }

    public static bool CanPlay() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true } && !BlackOverlayService.Instance.IsBlockingInput;
}
