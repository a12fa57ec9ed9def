using Korvelin.Configuration;
using Korvelin.Core;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests;

/// <summary>
/// A whole game without a window: stepped by the test, on a clock that jumps, with folders of its own. An error that the
/// game reports fails the test, unless the test expects it.
/// </summary>
public sealed class HeadlessGame : IDisposable
{
    public const double Frame = 1 / 60.0;

    private readonly List<LogEntry> errors = [];
    private readonly string folder = Directory.CreateTempSubdirectory("game-test-").FullName;
    private readonly IDisplay? display;
    private readonly ISoundOutput? sound;
    private readonly string content;
    private readonly TimeZoneInfo zone;
    private readonly DesktopNotes notes;
    private readonly Func<Uri, Task<bool>> openAddress;
    private string home = "";
    private Application application;

    /// <param name="display">Takes the frames that a window would show; without one nothing is drawn.</param>
    /// <param name="sound">Takes the sounds; without one clips only pass their time.</param>
    /// <param name="isDevelopmentBuild">Off: the game as players get it.</param>
    /// <param name="content">A folder with other files than those that ship.</param>
    /// <param name="zone">Where the player's computer stands.</param>
    /// <param name="notes">Takes the notes that a desktop would show.</param>
    /// <param name="openAddress">Takes the addresses of pages and mails. Without it no program opens them.</param>
    public HeadlessGame(IDisplay? display = null, ISoundOutput? sound = null, bool isDevelopmentBuild = true, string? content = null, TimeZoneInfo? zone = null, DesktopNotes? notes = null, Func<Uri, Task<bool>>? openAddress = null)
    {
        (this.zone, this.notes, this.openAddress) = (zone ?? TimeZoneInfo.Utc, notes ?? new(), openAddress ?? (static _ => Task.FromResult(false)));
        (this.display, this.sound, IsDevelopmentBuild) = (display, sound, isDevelopmentBuild);
        this.content = content ?? Path.Combine(AppContext.BaseDirectory, "content");
        application = Begin();
    }

    public string Folder => folder;

    /// <summary>A change counts when the game was closed.</summary>
    public bool IsDevelopmentBuild { get; set; }

    /// <summary>Closes the game as a player does and starts it again, with the same folders.</summary>
    public void Restart(params DataAssetServiceBase[] services)
    {
        Close();
        Open(services);
    }

    /// <summary>The same with all services.</summary>
    public void RestartWhole()
    {
        Close();
        OpenWhole();
    }

    /// <summary>Ends the game. The next one has the same folders, and waits to be started.</summary>
    public void Close()
    {
        application.Dispose();
        application = Begin();
    }

    /// <summary>Ends the game. The next one runs on another computer of the player's.</summary>
    /// <param name="name">Of that computer.</param>
    /// <param name="withSaves">He has copied his saves there.</param>
    /// <param name="withSettings">And with them his settings: on some systems both lie in one folder.</param>
    public void MoveTo(string name, bool withSaves = false, bool withSettings = false)
    {
        application.Dispose();
        string[] copied = withSettings ? ["data", "config"] : withSaves ? ["data"] : [];
        foreach (var file in copied.SelectMany(part => Directory.GetFiles(Path.Combine(folder, home, part), "*", SearchOption.AllDirectories)))
        {
            var copy = Path.Combine(folder, name, Path.GetRelativePath(Path.Combine(folder, home), file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy, overwrite: true);
        }

        home = name;
        application = Begin();
    }

    /// <summary>What lies on the disk at this moment.</summary>
    public Dictionary<string, byte[]> ReadDisk() => Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).ToDictionary(file => file, File.ReadAllBytes);

    /// <summary>Ends the game without letting it save anything more: the next one finds what lies on the disk now, or lay there at some moment.</summary>
    public void Kill(Dictionary<string, byte[]>? disk = null)
    {
        var saved = disk ?? ReadDisk();
        application.Dispose();
        Directory.Delete(folder, recursive: true);
        foreach (var (file, bytes) in saved)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, bytes);
        }

        Directory.CreateDirectory(folder);
        application = Begin();
    }

    private Application Begin()
    {
        var begun = new Application(new()
        {
            ContentFolder = content,
            DataFolder = Path.Combine(folder, home, "data"),
            ConfigFolder = Path.Combine(folder, home, "config"),
            CacheFolder = Path.Combine(folder, home, "cache"),
            HeldFiles = ["lock"],
            FontFolders = [Path.Combine(folder, "fonts")],
            Display = display,
            Sound = sound,
            Notes = notes,
            OpenAddress = openAddress,
            WaitsForWork = true,
            ComputerName = home,
            TimeZone = zone,
            IsDevelopmentBuild = IsDevelopmentBuild,
        });
        Application.Log.Written += entry =>
        {
            if (entry.Level == LogLevel.Error)
            {
                lock (errors)
                {
                    errors.Add(entry);
                }
            }
        };
        return begun;
    }

    /// <summary>Starts with an empty scene, and this in it.</summary>
    public SceneNode Show(SceneNode root)
    {
        Open();
        return root.Enter();
    }

    /// <summary>Starts the game's core with an empty scene, and with these services only.</summary>
    public void Open(params DataAssetServiceBase[] services)
    {
        if (Application.Scenes.Active is null)
        {
            Application.Scenes.Register(new("InitTestScene", () => []) { Path = "Test" });
            GameStart.Run("InitTestScene", new BuiltInAssets { bootstrapSettings = new(services) });
        }
    }

    /// <summary>Starts the whole game, with all its services and its sound, in an empty scene. The player has had all lessons.</summary>
    public void OpenWhole()
    {
        Application.Scenes.Register(new("InitTestScene", () => []) { Path = "Test" });
        GameStart.Run("InitTestScene", new());
        FTUETrackers.CompleteAll();
        ResumableSurrogate.StartResumable(StartUp.Instance.sound.LoadEnumerator());
    }

    /// <summary>Starts the game for a player who has had all lessons. No daily gift lies over his map.</summary>
    /// <param name="firstLevel">This and the others are those of <see cref="GameStart.Play"/>.</param>
    /// <param name="environment">Says which servers the game asks.</param>
    public void Play(int? firstLevel = null, BuildEnvironment environment = BuildEnvironment.Production, string? server = null, bool asksPlayer = false)
    {
        GameStart.Play(firstLevel, environment, server, asksPlayer);
        FTUETrackers.CompleteAll();
        ConfigurationService.AddPlugin(new NoDailyGifts());
    }

    /// <summary>Today none comes any more.</summary>
    public static void TakeDailyGift()
    {
        PlayerDataService.Instance.PlayerData.MetaGame.SetLastDisplayedDailyBonus(Application.Clock.GetUtcNow().UtcDateTime);
        PlayerDataService.Instance.PlayerData.MetaGame.SetFreeSecondSessionDailyBonusConsumed();
    }

    /// <summary>Calls this as the game would: what follows an "await" in it comes back in a frame.</summary>
    public T Call<T>(Func<T> code)
    {
        TakeThread();
        return code();
    }

    private void Run(double seconds)
    {
        TakeThread();
        application.Step(seconds);
    }

    /// <summary>The test runner puts its own context around a test, and waits for ever for what the game has still queued at the end.</summary>
    private static void TakeThread() => SynchronizationContext.SetSynchronizationContext(Application.MainThread);

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            Run(Frame);
        }
    }

    /// <summary>Steps whole frames until this much time has passed.</summary>
    public void Pass(double seconds)
    {
        for (var end = Application.Time.RealNow + seconds - 1e-9; Application.Time.RealNow < end;)
        {
            Run(Frame);
        }
    }

    /// <summary>Lets this much time pass within one frame.</summary>
    public void Jump(TimeSpan time) => Run(time.TotalSeconds);

    /// <summary>The bytes that a second of frames leaves behind. The runtime may add some once, when it compiles a method anew.</summary>
    public long MeasureGarbage() => Enumerable.Range(0, 3).Min(_ =>
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        Step(60);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    });

    public void StepUntil(Func<bool> condition, double timeout = 10)
    {
        for (var end = Application.Time.RealNow + timeout; !condition();)
        {
            Assert.True(Application.Time.RealNow < end, $"The game never came to what the test waits for. {string.Join('\n', errors)}");
            Run(Frame);
        }
    }

    /// <summary>Takes a step of a test scene. It must hold.</summary>
    public void Take(TestStep step)
    {
        switch (step.Kind)
        {
            case StepKind.Do:
                step.Run();
                Step();
                break;
            case StepKind.Until:
                StepUntil(step.Run);
                break;
            default:
                Assert.True(step.Run(), step.Text);
                break;
        }
    }

    public void SetFocus(bool hasFocus) => application.SetFocus(hasFocus);

    public void SetPaused(bool paused) => application.SetPaused(paused);

    /// <summary>Lets time pass while the window is minimised, in steps of ten seconds.</summary>
    public void PassMinimised(TimeSpan time)
    {
        for (var i = 0; i < time.TotalSeconds / 10; i++)
        {
            TakeThread();
            application.StepPaused(10);
        }
    }

    /// <summary>The game must have reported exactly one error that holds this text; it is then forgiven.</summary>
    public void ExpectError(string text)
    {
        lock (errors)
        {
            var error = Assert.Single(errors, entry => entry.ToString().Contains(text, StringComparison.Ordinal));
            errors.Remove(error);
        }
    }

    /// <summary>Any number of errors that hold this text, at least one.</summary>
    public void ExpectErrors(string text)
    {
        lock (errors)
        {
            Assert.NotEqual(0, errors.RemoveAll(entry => entry.ToString().Contains(text, StringComparison.Ordinal)));
        }
    }

    public void Dispose()
    {
        application.Dispose();
        Directory.Delete(folder, recursive: true);
        Assert.True(errors.Count == 0, "The game reported: " + string.Join("\n", errors));
    }

    private sealed class NoDailyGifts : IConfigurationPlugin
    {
        public void OnProcessedTable(ITable table, TableRuntimeInfo info, IFileReader fileReader) => (table as DailyBonusSettings)?["default"] = new() { Key = "default" };

        public void OnTablesCacheClear()
        {
        }

        public void OnTableDataModified()
        {
        }
    }
}
