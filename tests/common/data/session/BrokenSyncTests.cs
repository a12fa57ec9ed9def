using Korvelin.Core;
using Korvelin.Holdry;
using Korvelin.Persistence;
using Korvelin.Wallet;
using Rackmoor;
using Tests.Services;

namespace Tests;

/// <summary>
/// A player with two computers, whose line or game breaks off at every request in turn. He loses nothing, gets nothing twice
/// and is never asked.
/// </summary>
public sealed class BrokenSyncTests
{
    private const string First = "";
    private const string Second = "laptop";

    private int asked;

    [Theory]
    [InlineData(Break.Before, false)]
    [InlineData(Break.Answer, false)]
    [InlineData(Break.Answer, true)]
    public void WhereverItBreaksNothingIsLost(Break way, bool isKilled)
    {
        using var server = new ServerInside();
        var requests = Play(server, null, way, isKilled);
        Assert.InRange(requests, 12, 40);
        for (var i = 0; i < requests; i++)
        {
            Play(server, i, way, isKilled);
        }
    }

    private int Play(ServerInside server, int? breaksAt, Break way, bool isKilled)
    {
        using var game = new HeadlessGame();
        var line = new BrokenLine(server.CreateHandler()) { At = breaksAt, Way = way };
        Dictionary<string, byte[]>? disk = null;
        line.OnBroken = isKilled ? () => disk = game.ReadDisk() : null;

        Start();
        Earn();
        PersistenceService.WriteAll();
        PlayTo(1);
        game.MoveTo(Second, withSaves: true);
        Start();
        PlayTo(2);
        game.MoveTo(First);
        Start();
        PlayTo(3);
        game.MoveTo(Second);
        Start();
        Sync();

        Assert.Equal((3, 40, 0), (Player.TotalStars, Coins, asked));
        return line.Requests.Count;

        void Start()
        {
            SharedHttp.ReplaceNetwork(line, framesWait: true);
            game.Open(new PlayerDataService());
            EconomyStart.Run();
            HoldryService.SetURL("http://127.0.0.1/accounts");
        }

        void PlayTo(int stars)
        {
            Sync();
            Assert.Equal(stars - 1, Player.TotalStars);
            Player.SetTotalStars(stars);
            Earn();
            PlayerDataService.Instance.SaveIfDirty();
            PersistenceService.WriteAll();
            Sync();
        }

        // Whatever goes wrong, there is a next occasion.
        void Sync()
        {
            for (var tries = 0; tries < 4; tries++)
            {
                // Something is different each time, as at each start of the game.
                Player.IncreaseSessionCount(1);
                var done = game.Call(SyncOnce);
                game.StepUntil(() => done.IsCompleted || disk is not null);
                if (disk is not null)
                {
                    game.Kill(disk);
                    disk = null;
                    line.Mend();
                    Start();
                }
                else if (done.Result)
                {
                    return;
                }
            }

            Assert.Fail("It never came to a sync.");
        }
    }

    private static void Earn() => ((LocalWallet)WalletServiceProvider.Implementation).Credit([new LocalProductAmount(EconomyWrapper.GetProduct(ProductIds.Coins)!, 10)]);

    private static ProfileData Player => PlayerDataService.Instance.PlayerData.Profile;

    private static long Coins => EconomyWrapper.GetProductAmountInWallet(ProductIds.Coins);

    private async Task<bool> SyncOnce()
    {
        var sync = await HoldryService.SyncAsync(Ask, (_, _) => true);
        if (sync.result == SyncResult.Faulted && (await HoldryService.CreateSessionAsync(LoginType.Guest, null, null)).success)
        {
            sync = await HoldryService.SyncAsync(Ask, (_, _) => true);
        }

        return sync.success;
    }

    private void Ask(DataInfo local, DataInfo remote, ConflictResolutionResultCallback answer)
    {
        asked++;
        answer(ResolveConflictResult.Cancel);
    }
}
