using Korvelin.Holdry;
using Korvelin.Wallet;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Session;

/// <summary>When the game asks for a sync, what it answers for the player, and what he sees of it.</summary>
public sealed class GameSessionTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly Accounts accounts = new();
    private readonly List<ResolveConflictResult> choices = [];

    public GameSessionTests()
    {
        game.Play();
        HoldryService.Implementation = accounts;
        Session.IsHoldryInitialized = true;
        game.StepUntil(IsMapOpen);
        game.Pass(0.5);
        accounts.Syncs = 0;
    }

    private static GameSession Session => StartUp.Instance.sessionManager.gameSession;

    private static StateIdentifier Question => StateIdentifier.SyncPopupState;

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhateverHappensDuringASyncLeadsToOneMore()
    {
        accounts.Pause = new();
        for (var i = 0; i < 4; i++)
        {
            Session.Sync(SyncReason.WalletChange, true);
            game.Step();
        }

        Assert.Equal(1, accounts.Syncs);
        accounts.Pause.SetResult();
        game.Pass(1);
        Assert.Equal(2, accounts.Syncs);
    }

    /// <summary>One that ended with an error would block all later ones.</summary>
    [Fact]
    public void ASyncThatFailsIsFollowedByOthers()
    {
        accounts.Work = (_, _) => throw new InvalidOperationException("a broken sync");
        Session.Sync(SyncReason.WalletChange, true);
        game.Step(2);
        game.ExpectError("a broken sync");
        accounts.Work = null;
        Session.Sync(SyncReason.WalletChange, true);
        game.Step(2);
        Assert.Equal(2, accounts.Syncs);
    }

    [Fact]
    public void ItSyncsWhatIsWonAndBoughtButNotDuringAMatch()
    {
        Credit(ProductIds.Undo);
        Assert.Equal(0, accounts.Syncs);
        Credit(ProductIds.Coins);
        Assert.Equal(1, accounts.Syncs);
        Credit("cue:flame");
        Assert.Equal(2, accounts.Syncs);
        PlayerDataService.Instance.SetPlayerDataDirty(true);
        game.Step(2);
        Assert.Equal(3, accounts.Syncs);
        StateIdentifier.GameplayState.Enter();
        PlayerDataService.Instance.SetPlayerDataDirty(true);
        game.Step(2);
        Assert.Equal(3, accounts.Syncs);
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(0, false)]
    public void TheGameBeginsAnewOnlyWhenThePlayerSeesADifference(int moreStars, bool isAnew)
    {
        var loaded = new List<string>();
        Application.Scenes.Loaded += (scene, _) => loaded.Add(scene.Name);
        accounts.Work = (_, mayReplace) => Task.FromResult(mayReplace(Summarize(0), Summarize(moreStars)) ? SyncResult.RestoreSuccess : SyncResult.Faulted);
        Session.Sync(SyncReason.WalletChange, true);
        game.Step();
        accounts.Work = null;
        game.Pass(1);
        game.StepUntil(IsMapOpen);
        Assert.Equal(isAnew ? [LoadingScene.Name, SagaMapScene.Name] : [], loaded);
    }

    /// <summary>He may be in the shop, or about to leave for a match: the newer game waits for him on the map.</summary>
    [Fact]
    public void WhoIsBusyIsNotInterrupted()
    {
        StateIdentifier.SettingsState.Enter();
        game.Pass(0.5);
        var answers = new List<bool>();
        accounts.Work = (_, mayReplace) =>
        {
            answers.Add(mayReplace(Summarize(0), Summarize(5)));
            return Task.FromResult(answers[^1] ? SyncResult.AlreadyInSync : SyncResult.Canceled);
        };
        Session.Sync(SyncReason.WalletChange, true);
        game.Pass(2);
        Assert.Equal([false], answers);
        StateIdentifier.SettingsState.Exit();
        game.Pass(1);
        Assert.Contains(true, answers);
    }

    [Fact]
    public void EqualGamesAndThoseOfTheFirstVersionAreNoQuestion()
    {
        Ask(new());
        Ask(Summarize(0));
        Assert.Equal([ResolveConflictResult.KeepLocal, ResolveConflictResult.KeepLocal], choices);
        Assert.False(Question.IsOpen());
    }

    [Fact]
    public void AGameThatCannotBeTakenLeavesThePlayerWhereHeWas()
    {
        Ask(Summarize(5));
        game.StepUntil(Question.IsFocused);
        game.Pass(0.5);
        Player.Click(Question.StateSceneNode!.GetComponentsInChildren<Button>()[1].Node);
        game.StepUntil(StateIdentifier.SyncConfirmationPopupState.IsFocused);
        game.Pass(0.5);
        Player.Click(StateIdentifier.SyncConfirmationPopupState.StateSceneNode!.GetComponentsInChildren<Button>()[^1].Node);
        game.Pass(2);
        Assert.Equal([ResolveConflictResult.KeepRemote], choices);
        Assert.Null(Application.Scenes.FindNode("Loading screen"));
        Assert.True(IsMapOpen());
    }

    /// <summary>The online game was still on its way.</summary>
    [Fact]
    public void WhoHasLeftForAMatchIsAskedWhenHeIsBack()
    {
        accounts.Pause = new();
        Ask(Summarize(5));
        new JumpToLevelCommand(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(0)!).Execute();
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
        accounts.Pause.SetResult();
        game.Pass(2);
        Assert.False(Question.IsOpen());
        LevelCommands.Instance.leave.Execute();
        game.StepUntil(Question.IsFocused);
    }

    private static bool IsMapOpen() => StateIdentifier.SagaMapState.IsFocused() && !BlackOverlayService.Instance.IsBlockingInput;

    /// <summary>What a copy tells of a game with so many more stars than this one.</summary>
    private static DataInfo Summarize(int moreStars)
    {
        var player = PlayerDataService.Instance.PlayerData;
        var summary = new ProfileSummary(player.Profile.TotalStars + moreStars, player.Profile.MaximumUnlockedLevelIndex, player.Profile.TotalUnlockedCues, "", "", 0, []);
        return new("", $"{moreStars}", 0, new() { ["progression"] = new() { [ProfileSummary.Key] = RecordText.Write(summary) } });
    }

    /// <summary>Both have changed. Whatever the player chooses, it fails.</summary>
    private void Ask(DataInfo remote)
    {
        accounts.Work = async (ask, _) =>
        {
            var choice = new TaskCompletionSource<ResolveConflictResult>();
            ask(Summarize(0), remote, answer => choice.TrySetResult(answer));
            choices.Add(await choice.Task);
            return SyncResult.Faulted;
        };
        Session.Sync(SyncReason.WalletChange, true);
        game.Step(2);
    }

    private void Credit(string product)
    {
        ((IChangeableWallet)WalletServiceProvider.Implementation).Credit([new LocalProductAmount(EconomyWrapper.GetProduct(product)!, 1)]);
        game.Step(2);
    }
}
