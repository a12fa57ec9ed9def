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

        using var programs = new OwnPrograms();
        var seen = Path.Combine(programs.Folder, "seen");
        thread.Run(game =>
        {
            Assert.False(Open(60));
            foreach (var (end, patience, isOpened) in new[] { ("exit 3", 60, false), ("exit 0", 60, true), ("/bin/sleep 10; exit 3", 2, true) })
            {
                programs.Write("xdg-open", $"echo \"$# $1\" > {seen}\n{end}");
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
}
