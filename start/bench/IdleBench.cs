using System.Collections;
using System.Diagnostics;
using Runa;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>How much of one processor core the game takes in its window while the player does nothing: in a match, on the card of a won one, and on the map.</summary>
internal static class IdleBench
{
    /// <summary>Seconds, in which also the compiler comes to rest.</summary>
    private const float Settling = 20;
    private const float Measured = 10;

    public static int Run()
    {
        using var home = new TemporaryHome();
        return GameWindow.Run(GameIdentity.Window, _ =>
        {
            GameStart.Play();
            FTUETrackers.CompleteAll();
            Application.Routines.Start(Measure());
        });
    }

    private static IEnumerator Measure()
    {
        var (match, win, map) = (0.0, 0.0, 0.0);
        yield return new WaitUntil(StartBench.TakesClicksOnMap);
        yield return MeasureShare(share => map = share);
        Application.Scenes.FindAll<SagaMap>().First().PlayCurrentLevel();
        yield return new WaitUntil(() => Application.Scenes.FindAll<LevelInfoPopup>().Any());
        Application.Scenes.FindAll<LevelInfoPopup>().First().OnPlayButtonClicked();
        yield return new WaitUntil(MatchBench.CanPlay);
        yield return MeasureShare(share => match = share);
        LevelService.Instance.LastLevelPlayedResult.Stars = 3;
        StateIdentifier.WinState.Enter();
        yield return MeasureShare(share => win = share);
        Console.WriteLine($"{{\"bench\":\"idle\",\"match\":{match:F1},\"win\":{win:F1},\"map\":{map:F1}}}");
        Application.Quit();
    }

    private static IEnumerator MeasureShare(Action<double> tell)
    {
        yield return new WaitForRealSeconds(Settling);
        var (work, start) = (Environment.CpuUsage.TotalTime, Stopwatch.GetTimestamp());
        yield return new WaitForRealSeconds(Measured);
        tell((Environment.CpuUsage.TotalTime - work) / Stopwatch.GetElapsedTime(start) * 100);
    }
}
