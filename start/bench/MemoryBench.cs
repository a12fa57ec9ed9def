using System.Globalization;
using Runa;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>What memory the game takes in a large window after each visit to a map: its pictures, and all of the process.</summary>
internal static class MemoryBench
{
    private const int Visits = 8;

    public static int Run()
    {
        using var game = new OffscreenGame(3840, 2160, _ => GameStart.Play(), waitsForWork: false);
        FTUETrackers.CompleteAll();
        WaitForMap(game);
        for (var visit = 0; visit < Visits; visit++)
        {
            // To and fro between the world's first and last tour.
            var isFar = visit % 2 == 0;
            new WatchSequenceCommand { name = "Visit", level = world => isFar ? world.LastLevelIndex : 3, starsBefore = 3 }.Execute();
            game.Step(1);
            WaitForMap(game);
            Console.WriteLine(string.Create(
                CultureInfo.InvariantCulture,
                $"{{\"bench\":\"memory\",\"visit\":{visit + 1},\"pictures\":{Application.Pictures.MemorySize / 1e6:F0},\"process\":{Environment.WorkingSet / 1e6:F0}}}"));
        }

        return 0;
    }

    private static void WaitForMap(OffscreenGame game)
    {
        const int Settled = 240;
        for (var frames = 0; frames < Settled; frames = StartBench.TakesClicksOnMap() ? frames + 1 : 0)
        {
            game.Step();
        }
    }
}
