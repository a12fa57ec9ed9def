using Korvelin.Holdry;
using Korvelin.Persistence;
using Tests.Services;
using static Tests.Common.Data.SyncedGame;

namespace Tests.Common.Data;

/// <summary>A player with two computers, for whom something breaks off again and again. He loses nothing, and is never asked.</summary>
public sealed class BrokenSyncTests : IDisposable
{
    private const string First = "";
    private const string Second = "laptop";

    private readonly ServerInside server = new();

    public void Dispose() => server.Dispose();

    /// <summary>Each request breaks in turn, or the game is killed there.</summary>
    [Theory]
    [InlineData(Break.Before, false)]
    [InlineData(Break.Answer, false)]
    [InlineData(Break.Answer, true)]
    public void WhereverTheLineBreaksNothingIsLost(Break way, bool isKilled)
    {
        var requests = Play(null, way, isKilled);
        Assert.InRange(requests, 10, 30);
        for (var i = 0; i < requests; i++)
        {
            Play(i, way, isKilled);
        }
    }

    private int Play(int? breaksAt, Break way, bool isKilled)
    {
        using var game = new SyncedGame(server.CreateHandler());
        Dictionary<string, byte[]>? disk = null;
        (game.Line.At, game.Line.Way, game.Line.OnBroken) = (breaksAt, way, isKilled ? () => disk = game.Game.ReadDisk() : null);

        Win(1);
        Sync();
        server.Give(User!, "coin", 500);
        Win(1);
        Sync();
        game.MoveTo(Second, withSaves: true);
        Win(1);
        Sync();
        game.MoveTo(First);
        Sync();
        Assert.Equal((3, 503, 0), (Stars, Coins, game.Questions));
        return game.Line.Requests.Count;

        // Whatever goes wrong, there is a next occasion.
        void Sync()
        {
            for (var tries = 0; tries < 3; tries++)
            {
                var sync = game.Sync();
                if (disk is not null)
                {
                    game.Kill(disk);
                    disk = null;
                }
                else if (sync.success)
                {
                    return;
                }
            }

            Assert.Fail("It never came to a sync.");
        }
    }

    /// <summary>At each moment the disk must hold a player who can go on: also while he gets his account, or another computer's game.</summary>
    [Fact]
    public void AGameThatIsKilledWhileItWritesGoesOnWhole()
    {
        using var game = new SyncedGame(server.CreateHandler());
        Win(1);
        Check(1, () => game.Wait(() => HoldryService.CreateSessionAsync(LoginType.Guest, null, null)).success);

        game.MoveTo(Second, withSaves: true);
        game.Sync();
        Win(1);
        game.Sync();
        game.MoveTo(First);
        Check(2, () => game.Sync().result == SyncResult.RestoreSuccess);

        void Check(int stars, Func<bool> write)
        {
            var disks = new List<Dictionary<string, byte[]>>();
            PersistenceService.Implementation = new LocalPersistenceService(new WatchedDisk(() => disks.Add(game.Game.ReadDisk())));
            Assert.True(write());
            PersistenceService.WriteAll();
            Assert.InRange(disks.Count, 3, 40);
            foreach (var disk in disks)
            {
                game.Kill(disk);
                Assert.Equal(Stars, Coins);
                Assert.True(game.Sync().success);
                Assert.Equal((stars, stars, 0), (Stars, Coins, game.Questions));
            }
        }
    }

    private sealed class WatchedDisk(Action afterEachFile) : Disk
    {
        public override void FlushFolder(string folder)
        {
            base.FlushFolder(folder);
            afterEachFile();
        }
    }
}
