using Korvelin.Core;
using Korvelin.Economy.Lives;
using Korvelin.Holdry;
using Korvelin.Persistence;
using Korvelin.Wallet;
using Rackmoor;

namespace Tests.Common.Data;

/// <summary>A player's records and wallet, and a line to the accounts server. There are no screens: he can always be asked something.</summary>
public sealed class SyncedGame : IDisposable
{
    private Application? sessions;
    private RackmoorHoldryMessageHandler? operators;

    public SyncedGame(HttpMessageHandler server)
    {
        Line = new() { Server = new(server) };
        Open();
    }

    public HeadlessGame Game { get; } = new();

    public BrokenLine Line { get; }

    /// <summary>How often two games were found, and nobody knew which is newer.</summary>
    public int Questions { get; private set; }

    public ResolveConflictResult Choice { get; set; }

    public bool MayReplace { get; set; } = true;

    public static ProfileData Player => PlayerDataService.Instance.PlayerData.Profile;

    public static int Stars => Player.TotalStars;

    public static long Coins => EconomyWrapper.GetProductAmountInWallet(ProductIds.Coins);

    public static string? User => Korvelin.User.UserService.User?.UserId;

    /// <summary>Starts the game, which has been closed or moved.</summary>
    public void Open()
    {
        SharedHttp.ReplaceNetwork(Line, framesWait: true);
        var (somewhere, wallet) = (new SceneIdentifier("somewhere"), new LoadStartingWalletOperation());
        Game.Open(new PlayerDataService(), new LivesService { sceneLoaderTransition = new() { previousScene = somewhere, newScene = somewhere }, loadStartingWalletOperation = wallet });
        EconomyStart.Run();
        operators = new((LocalWallet)WalletServiceProvider.Implementation);
        HoldryService.SetMessagesHandler(operators);
        HoldryService.SetURL("http://127.0.0.1/accounts");
    }

    public void MoveTo(string computer, bool withSaves = false, bool withSettings = false)
    {
        Game.MoveTo(computer, withSaves, withSettings);
        Open();
    }

    public void Kill(Dictionary<string, byte[]>? disk = null)
    {
        Game.Kill(disk);
        Line.Mend();
        Open();
    }

    /// <summary>The player wins stars, and as many coins. Both are saved.</summary>
    public static void Win(int stars)
    {
        Player.SetTotalStars(Stars + stars);
        GiveCoins(stars);
        PlayerDataService.Instance.SaveIfDirty();
        PersistenceService.WriteAll();
    }

    public static void GiveCoins(int coins) =>
        ((LocalWallet)WalletServiceProvider.Implementation).Credit([new LocalProductAmount(EconomyWrapper.GetProduct(ProductIds.Coins)!, coins)]);

    /// <summary>Something is different each time, as at each start of the game.</summary>
    public HoldryResponse<SyncResult> Sync()
    {
        Player.IncreaseSessionCount(1);
        return Wait(StartSync);
    }

    /// <summary>With a session, if there is none yet.</summary>
    public async Task<HoldryResponse<SyncResult>> StartSync()
    {
        if (sessions != Application.Current)
        {
            sessions = (await HoldryService.CreateSessionAsync(LoginType.Guest, null, null)).success ? Application.Current : null;
        }

        var response = await HoldryService.SyncAsync(Ask, (_, _) => MayReplace);
        var coins = Coins;
        if (response.success)
        {
            operators!.OpenParcels();
        }

        // As in the game, whatever changes the coins is sent at once.
        return coins == Coins ? response : await StartSync();
    }

    public T Wait<T>(Func<Task<T>> start)
    {
        var task = Game.Call(start);
        Game.StepUntil(() => task.IsCompleted, timeout: 100);
        return task.Result;
    }

    /// <summary>Waits for what another device does meanwhile.</summary>
    public static T OnAnotherThread<T>(Func<Task<T>> work) =>
        Task.Factory.StartNew(work, CancellationToken.None, TaskCreationOptions.None, TaskScheduler.Default).Unwrap().GetAwaiter().GetResult();

    public void Dispose() => Game.Dispose();

    private void Ask(DataInfo local, DataInfo remote, ConflictResolutionResultCallback answer)
    {
        Questions++;
        answer(Choice);
    }
}
