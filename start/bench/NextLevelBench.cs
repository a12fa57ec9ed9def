using System.Diagnostics;
using Korvelin.Rackmoor;
using Rackmoor.Scenes;
using Runa;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>How long a player who has won waits from "play" on the next level's card until he can shoot.</summary>
internal static class NextLevelBench
{
    public static int Run()
    {
        using var game = new OffscreenGame(1600, 900, _ => GameStart.Play(firstLevel: 0), waitsForWork: false);
        Wait(game, MatchBench.CanPlay);

        // Its chest would lie before the next card.
        PlayerDataService.Instance.PlayerData.MetaGame.MidCityRewardCollection.SetRewardCollected(5);
        for (var level = 2; level <= 10; level++)
        {
            Wait(game, MatchBench.CanPlay);
            GameplayService.Instance.SetCurrentMatchState(MatchState.PrepareWin);
            Wait(game, () => Application.Scenes.FindNode("Next") is not null);
            Pause(game);
            Player.Click(Application.Scenes.FindNode("Next")!);
            OpenCard(game);
            Pause(game);
            Application.Scenes.FindAll<LevelInfoPopup>().First().OnPlayButtonClicked();
            var (seconds, longest) = Wait(game, MatchBench.CanPlay);
            Console.WriteLine($"{{\"bench\":\"next\",\"level\":{level},\"milliseconds\":{seconds * 1000:F0},\"longestFrame\":{longest * 1000:F0}}}");
        }

        return 0;
    }

    /// <summary>It opens by itself, unless a prize of the star road has become ready: then the player asks for it.</summary>
    private static void OpenCard(OffscreenGame game)
    {
        Wait(game, () => SagaMapService.Instance.SagaMapInstance is { IsMapLoaded: true });
        Pause(game);
        Pause(game);
        if (!HasCard())
        {
            SagaMapService.Instance.SagaMapInstance!.PlayCurrentLevel();
            Wait(game, HasCard);
        }
    }

    private static bool HasCard() => Application.Scenes.FindAll<LevelInfoPopup>().Any();

    private static void Pause(OffscreenGame game)
    {
        for (var i = 0; i < 300; i++)
        {
            game.Step();
        }
    }

    /// <summary>As in a window: a frame is never shorter than the screen's, and the next one makes up for a long one.</summary>
    private static (double Seconds, double Longest) Wait(OffscreenGame game, Func<bool> condition)
    {
        var (seconds, frame, longest) = (0.0, OffscreenGame.Frame, 0.0);
        while (!condition())
        {
            var begin = Stopwatch.GetTimestamp();
            game.Step(frame);
            frame = Math.Max(Stopwatch.GetElapsedTime(begin).TotalSeconds, OffscreenGame.Frame);
            seconds += frame;
            longest = Math.Max(longest, frame);
        }

        return (seconds, longest);
    }
}
