namespace Tests.Desktop;

[Collection(GameTests.Name)]
public sealed class AddressOpenerTests(GameThread thread)
{
    [Fact]
    public void AnAddressIsOpenedOnlyIfAProgramTakesIt()
    {
        if (!OperatingSystem.IsLinux())
        {
            return;
        }

        var (folder, path) = (Directory.CreateTempSubdirectory("opener-").FullName, Environment.GetEnvironmentVariable("PATH"));
        var (opener, seen) = (Path.Combine(folder, "xdg-open"), Path.Combine(folder, "seen"));
        Environment.SetEnvironmentVariable("PATH", folder);
        try
        {
            thread.Run(game =>
            {
                Assert.False(Open(60));
                foreach (var (end, patience, isOpened) in new[] { ("exit 3", 60, false), ("exit 0", 60, true), ("/bin/sleep 10; exit 3", 2, true) })
                {
                    File.WriteAllText(opener, $"#!/bin/sh\necho \"$# $1\" > {seen}\n{end}\n");
                    MakeRunnable(opener);
                    Assert.Equal(isOpened, Open(patience));
                    Assert.Equal("1 mailto:?subject=a%20b&body=$(c)\n", File.ReadAllText(seen));
                }

                bool Open(int patience)
                {
                    var opening = AddressOpener.Open(new("mailto:?subject=a b&body=$(c)"), TimeSpan.FromSeconds(patience));
                    for (var end = Environment.TickCount64 + 70_000; !opening.IsCompleted;)
                    {
                        Assert.True(Environment.TickCount64 < end);
                        game.Step();
                    }

                    return opening.Result;
                }
            });
        }
        finally
        {
            Environment.SetEnvironmentVariable("PATH", path);
            Directory.Delete(folder, recursive: true);
        }
    }

    private static void MakeRunnable(string file)
    {
        if (!OperatingSystem.IsWindows())
        {
            File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserExecute | UnixFileMode.UserWrite);
        }
    }
}
