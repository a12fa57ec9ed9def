/*
 * Measures saving in this process and loading in fresh ones. Save builds a player with 230
 * finished levels, times recording, writing and syncing, and leaves the files in a temporary
 * folder. LoadAnew then starts the program on that folder with the arguments for RunLoad, which
 * answers with a single number on its output. Save has to come first, since the children read what
 * it wrote.
 */
using System.Diagnostics;
using Korvelin.Holdry;
using Korvelin.Persistence;
using Korvelin.Rackmoor;
using Runa;

namespace Rackmoor.Start;

/// <summary>
/// What saving costs a player who has come far: the moment for which a frame waits, the writing behind it, and the reading at
/// the next start.
/// </summary>
internal static class SaveBench
{
    public const string Load = "load";

    /// <summary>
    /// Also the mark by which RunLoad knows that it has read this save.
    /// </summary>
    private const int Levels = 230;
    private const int Saves = 21;
    private const int Loads = 5;

    public static int Run()
    {
        using var home = new TemporaryHome();
        var (record, write, sync) = Save(home.Folder);
        var bytes = Directory.GetFiles(home.Folder, "uLocalPlayers", SearchOption.AllDirectories).Sum(file => new FileInfo(file).Length);
        var load = Median([.. Enumerable.Range(0, Loads).Select(_ => LoadAnew(home.Folder))]);
        Console.WriteLine($"{{\"bench\":\"save\",\"bytes\":{bytes},\"record_ms\":{record:F2},\"write_ms\":{write:F2},\"load_ms\":{load:F2},\"sync_ms\":{sync:F2}}}");
        return 0;
    }

    /// <summary>Reads the save in this folder, and prints how long it took.</summary>
    public static int RunLoad(string folder)
    {
        // What every start costs, whatever the player has saved.
        using (var home = new TemporaryHome())
        {
            Open(home.Folder).Dispose();
        }

        using var game = Begin(folder);
        var player = new PlayerDataService();
        // Nothing may touch PlayerData before this, as its first reading is what gets timed.
        var time = Measure(() => _ = player.PlayerData);
        // The sentence is no number, so parsing it throws in LoadAnew, and a missing save can't
        // pass for a fast one.
        Console.WriteLine(player.PlayerData.Profile.MaximumUnlockedLevelIndex == Levels ? $"{time}" : "There was nothing to read.");
        return 0;
    }

    private static (double Record, double Write, double Sync) Save(string folder)
    {
        using var game = Open(folder, new PlayerDataService());
        FinishLevels(PlayerDataService.Instance.PlayerData);
        SilentAccounts.Install();
        HoldryService.SetURL("https://localhost");
        HoldryService.RegisterHoldryable(PlayerDataService.Instance, null);
        // The syncs below come after the session is created; the time for creating it is dropped.
        MeasureMainThread(game, () => HoldryService.CreateSessionAsync(LoginType.Guest, null, null));
        var (records, writes, syncs) = (new double[Saves], new double[Saves], new double[Saves]);
        for (var i = 0; i < Saves; i++)
        {
            // Without a change SaveIfDirty would have nothing to record, and WriteAll after it
            // nothing new to write.
            PlayerDataService.Instance.PlayerData.Profile.IncreaseTotalShots();
            records[i] = Measure(PlayerDataService.Instance.SaveIfDirty);
            writes[i] = Measure(() => PersistenceService.WriteAll());
            // The first change is already saved by now, so the sync gets one of its own.
            PlayerDataService.Instance.PlayerData.Profile.IncreaseTotalShots();
            syncs[i] = MeasureMainThread(game, () => HoldryService.SyncAsync((_, _, _) => { }, (_, _) => false));
        }

        return (Median(records), Median(writes), Median(syncs));
    }

    /// <summary>How long the game stands still for something that is mostly done elsewhere.</summary>
    private static double MeasureMainThread(Application game, Func<Task> start)
    {
        // Adds up the call that starts the task and each step of the game until it completes, but
        // not the pauses between. A start of 2 ms and three steps of 0.1 ms make 2.3 ms, however
        // long the task took.
        Task? task = null;
        var time = Measure(() => task = start());
        while (!task!.IsCompleted)
        {
            // The condition is never true, so this only lets about a millisecond pass.
            SpinWait.SpinUntil(static () => false, 1);
            time += Measure(() => game.StepPaused(0));
        }

        return time;
    }

    /// <summary>As the game does: once, in a process that has just begun.</summary>
    private static double LoadAnew(string folder)
    {
        using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["bench", "save", Load, folder]) { RedirectStandardOutput = true })!;
        // Reads to the end before waiting for the exit: a child that fills the pipe while no one
        // reads would never finish.
        var time = double.Parse(game.StandardOutput.ReadToEnd());
        game.WaitForExit();
        return time;
    }

    /// <summary>
    /// Everything but the content goes to the given folder, which is how a child finds the save of
    /// its parent.
    /// </summary>
    private static Application Begin(string folder) => new(new()
    {
        ContentFolder = Path.Combine(AppContext.BaseDirectory, "content"),
        DataFolder = folder,
        ConfigFolder = folder,
        CacheFolder = folder,
    });

    /// <summary>
    /// The caller owns the application and has to dispose of it.
    /// </summary>
    private static Application Open(string folder, params DataAssetServiceBase[] services)
    {
        var game = Begin(folder);
        Application.Scenes.Register(new("", () => []));
        GameStart.Run("", new BuiltInAssets { bootstrapSettings = new(services) });
        return game;
    }

    private static void FinishLevels(PlayerData player)
    {
        for (var level = 0; level < Levels; level++)
        {
            // Fifty levels make a tour, and stars go 1, 2, 3 in turn: level 229 belongs to Tour4
            // and gets 1 + 229 % 3 = 2.
            player.MetaGame.ToursData.SetStars($"Tour{level / 50}", level, 1 + level % 3, keepMaximum: true);
            player.MetaGame.ToursData.IncrementAttempts($"Tour{level / 50}", level);
            player.MetaGame.HighscoreData.AddOrUpdateLevel(level, 10_000 + level);
            player.MetaGame.LevelsAttemptsData.Add(level);
        }

        // Levels count from 0, so 230 is the one after the last finished.
        player.Profile.SetMaximumUnlockedLevel(Levels);
    }

    private static double Measure(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>
    /// An even number of times gives the upper of the two in the middle, and none at all throws.
    /// </summary>
    private static double Median(double[] times) => times.Order().ElementAt(times.Length / 2);
}
