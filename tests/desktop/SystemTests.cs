/*
 * Checks how the game deals with the system around it: language, folders, log and crash files,
 * window size and the lock on its folder. The tests work on real files in temporary folders that
 * they delete at their end. Some change environment variables or the console's error stream, which
 * the whole process shares, and restore them in a finally block.
 */
namespace Tests.Desktop;

public sealed class SystemTests
{
    /// <summary>
    /// The encoding after the dot and the modifier after the @ do not reach the tag. C and POSIX
    /// name no language and give English.
    /// </summary>
    [Theory]
    [InlineData("de_AT.UTF-8", "de-AT")]
    [InlineData("sr_RS@latin", "sr-RS")]
    [InlineData("ja", "ja")]
    [InlineData("C.UTF-8", "en")]
    [InlineData("POSIX", "en")]
    public void ASystemsLocaleBecomesALanguage(string locale, string tag) => Assert.Equal(tag, SystemLanguage.ToTag(locale));

    [Fact]
    public void FoldersFollowTheSystemsRulesAndExist()
    {
        var root = Directory.CreateTempSubdirectory("folders-").FullName;
        var (data, config, cache) = (Path.Combine(root, "data"), Path.Combine(root, "config"), Path.Combine(root, "cache"));
        // An unset variable is kept as null, and setting null later removes it again.
        var before = new[] { "XDG_DATA_HOME", "XDG_CONFIG_HOME", "XDG_CACHE_HOME" }.ToDictionary(name => name, Environment.GetEnvironmentVariable);
        try
        {
            Environment.SetEnvironmentVariable("XDG_DATA_HOME", data);
            Environment.SetEnvironmentVariable("XDG_CONFIG_HOME", config);
            Environment.SetEnvironmentVariable("XDG_CACHE_HOME", cache);
            var folders = new Folders("game");
            Assert.Equal(Path.Combine(data, "game"), folders.Data);
            Assert.Equal(Path.Combine(config, "game"), folders.Config);
            Assert.Equal(Path.Combine(cache, "game"), folders.Cache);
            Assert.All([folders.Data, folders.Config, folders.Cache], folder => Assert.True(Directory.Exists(folder)));

            // Where a file stands in its way, there is no folder: the game starts all the same.
            var file = Path.Combine(root, "file");
            File.WriteAllText(file, "");
            Environment.SetEnvironmentVariable("XDG_CACHE_HOME", file);
            // No folder can be made below a file, so the constructor must bear the failure and
            // still report the path.
            Assert.Equal(Path.Combine(file, "game"), new Folders("game").Cache);
        }
        finally
        {
            foreach (var (name, value) in before)
            {
                Environment.SetEnvironmentVariable(name, value);
            }

            Directory.Delete(root, recursive: true);
        }
    }

    [Fact]
    public void WithoutAPlaceForItsLogTheGameGoesOnAndWarnsOnTheConsole()
    {
        var (folder, console, before) = (Directory.CreateTempSubdirectory("log-").FullName, new StringWriter(), Console.Error);
        var full = Path.Combine(folder, "full.txt");
        // Only Linux has this device, so elsewhere full.txt is an ordinary file that can be
        // written, and the expected warnings below differ.
        if (OperatingSystem.IsLinux())
        {
            // A disk that is always full.
            File.CreateSymbolicLink(full, "/dev/full");
            // A folder occupies full.old.txt, the name for the previous log, so the link cannot be
            // moved out of the way there.
            Directory.CreateDirectory(Path.ChangeExtension(full, ".old.txt"));
        }

        Console.SetError(console);
        try
        {
            // The first path can be written, the second lies in a folder that does not exist, and
            // the third fails on writing. Both entries must stay in Latest in each case.
            foreach (var path in new[] { Path.Combine(folder, "log.txt"), Path.Combine(folder, "missing", "log.txt"), full })
            {
                using var log = new LogFile(path);
                log.Write(new(LogLevel.Message, "lost", null));
                log.Write(new(LogLevel.Warning, Path.GetRelativePath(folder, path), null));
                Assert.Equal(2, log.Latest.Length);
            }
        }
        finally
        {
            Console.SetError(before);
        }

        // Only warnings whose log could not be written reach the console. Neither the plain
        // messages nor the warning for the working log.txt may appear.
        Assert.Equal([$"Warning: {Path.Combine("missing", "log.txt")}", .. OperatingSystem.IsLinux() ? new[] { "Warning: full.txt" } : []], console.ToString().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries));
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void ALogThatIsEmptiedGoesOnFromItsBeginning()
    {
        var file = Path.GetTempFileName();
        using (var log = new LogFile(file))
        {
            log.Write(new(LogLevel.Message, "old", null));
            // The sharing mode has to admit the log's own open handle, since the file is emptied
            // while the log is still in use.
            using (var held = new FileStream(file, FileMode.Open, FileAccess.Write, FileShare.ReadWrite))
            {
                held.SetLength(0);
            }

            log.Write(new(LogLevel.Message, "new", null));
        }

        // The pattern covers the whole file: had the log gone on at its old position, zero bytes
        // would stand before the new entry.
        Assert.Matches(@"^[\d:.]+ Message: new\s$", File.ReadAllText(file));
        File.Delete(file);
        // The temporary file existed before the log was opened, so it may have been kept under
        // this name. Deleting a file that is not there does no harm.
        File.Delete(Path.ChangeExtension(file, ".old.txt"));
    }

    [Fact]
    public void AFaultLeavesARecordThatExplainsIt()
    {
        var folder = Directory.CreateTempSubdirectory("crash-").FullName;
        var (logPath, crashPath) = (Path.Combine(folder, "log.txt"), Path.Combine(folder, "crash.txt"));
        var options = new WindowOptions { Title = "Game", Icon = "", FolderName = "", DescribeContent = () => "version 12" };
        using (var log = new LogFile(logPath))
        {
            // This writes 101 entries, one more than the record should hold, so entry 0 must have
            // dropped out. The full stop tells entry 1 from 10 and 100.
            for (var i = 0; i <= 100; i++)
            {
                log.Write(new(LogLevel.Message, $"entry {i}.", null));
            }

            var crash = new CrashFile(crashPath, options, log);
            crash.Write(new InvalidOperationException("The first."));
            // A later fault must not replace the first in the crash file, and goes to the log
            // instead.
            crash.Write(new InvalidOperationException("What followed."));
        }

        // The next start keeps both.
        new LogFile(logPath).Dispose();
        var record = File.ReadAllText(crashPath);
        Assert.Matches("(?s)Content: version 12.*InvalidOperationException: The first.*entry 1\\..*entry 100\\.", record);
        Assert.DoesNotContain("entry 0.", record, StringComparison.Ordinal);
        Assert.DoesNotContain("What followed.", record, StringComparison.Ordinal);
        // Opening the log anew has moved the earlier one to log.old.txt.
        Assert.Contains("What followed.", File.ReadAllText(Path.Combine(folder, "log.old.txt")), StringComparison.Ordinal);
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void TheWindowFitsTheScreensThatHaveASize()
    {
        var place = new WindowPlace();
        // A screen without a size counts for nothing, so the window keeps its default of 1600 by
        // 900. Below, the one real screen shrinks it to 1280 by 720.
        place.Fit([default]);
        Assert.Equal((1600, 900), (place.Width, place.Height));
        place.Fit([default, new(0, 0, 1280, 720)]);
        Assert.Equal((1280, 720), (place.Width, place.Height));
    }

    /// <summary>Its title bar takes room, too.</summary>
    [Theory]
    [InlineData(1600, 900, true)]
    [InlineData(1920, 1053, false)]
    public void AFirstWindowThatWouldNotFitStartsMaximised(int width, int height, bool isMaximised)
    {
        var place = new WindowPlace();
        place.Fit([new(0, 0, width, height)]);
        Assert.Equal(isMaximised, place.IsMaximised);
    }

    [Fact]
    public void OneGameAtATimeHasAFolder()
    {
        var folder = Directory.CreateTempSubdirectory("lock-").FullName;
        // The lock is held until the end of this block, and a second attempt gets null even within
        // the same process.
        using (FolderLock.TryTake(folder))
        {
            Assert.Null(FolderLock.TryTake(folder));
        }

        using (var next = FolderLock.TryTake(folder))
        {
            Assert.NotNull(next);
        }

        Directory.Delete(folder, recursive: true);
    }
}
