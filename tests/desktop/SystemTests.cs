namespace Tests.Desktop;

public sealed class SystemTests
{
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
        var (data, config) = (Path.Combine(root, "data"), Path.Combine(root, "config"));
        Environment.SetEnvironmentVariable("XDG_DATA_HOME", data);
        Environment.SetEnvironmentVariable("XDG_CONFIG_HOME", config);
        Environment.SetEnvironmentVariable("XDG_CACHE_HOME", Path.Combine(root, "cache"));
        var folders = new Folders("game");
        Assert.Equal(Path.Combine(data, "game"), folders.Data);
        Assert.Equal(Path.Combine(config, "game"), folders.Config);
        Assert.Equal(Path.Combine(root, "cache", "game"), folders.Cache);
        Assert.All([folders.Data, folders.Config, folders.Cache], folder => Assert.True(Directory.Exists(folder)));

        // Where a file stands in its way, there is no folder: the game starts all the same.
        var file = Path.Combine(root, "file");
        File.WriteAllText(file, "");
        Environment.SetEnvironmentVariable("XDG_CACHE_HOME", file);
        Assert.Equal(Path.Combine(file, "game"), new Folders("game").Cache);
        Directory.Delete(root, recursive: true);
    }

    [Fact]
    public void WithoutAPlaceForItsLogTheGameGoesOn()
    {
        var file = Path.GetTempFileName();
        using (var log = new LogFile(Path.Combine(file, "log.txt")))
        {
            log.Write(new(LogLevel.Message, "lost", null));
        }

        // A disk that is always full.
        if (OperatingSystem.IsLinux())
        {
            using var log = new LogFile("/dev/full");
            log.Write(new(LogLevel.Message, "lost too", null));
        }

        File.Delete(file);
    }

    [Fact]
    public void OneGameAtATimeHasAFolder()
    {
        var folder = Directory.CreateTempSubdirectory("lock-").FullName;
        using (FolderLock.TryTake(folder))
        {
            Assert.Null(FolderLock.TryTake(folder));
        }

        using var next = FolderLock.TryTake(folder);
        Assert.NotNull(next);
    }
}
