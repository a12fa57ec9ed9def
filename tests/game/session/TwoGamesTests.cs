/*
 * Plays one headless game as two computers in turn against one in-process server, until each holds
 * progress that the other lacks, and checks that the game the player picks ends up on both. Play
 * puts the server's network in place, starts the game, waits for the map and may set a level;
 * MoveTo changes the computer between rounds. Click answers the popups by button index. The rounds
 * depend on their order, since every Play goes on from what earlier ones left behind.
 */
using Korvelin.Core;
using Rackmoor;
using Rackmoor.Scenes;
using Tests.Services;

namespace Tests.Game.Session;

/// <summary>A player who has played on two computers without a line, and so has two games.</summary>
public sealed class TwoGamesTests : IDisposable
{
    private const string First = "";
    private const string Second = "laptop";

    private readonly ServerInside server = new();
    private readonly HeadlessGame game = new();

    private static int Levels => PlayerDataService.Instance.PlayerData.Profile.MaximumUnlockedLevelIndex;

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 3)]
    public void HeKeepsTheOneThatHeChoosesAndAGiftOnTop(int chosen, int levels)
    {
        // The Production rounds set 3 on the laptop and 2 on the first computer, so the level
        // tells later which game was kept: button 0 must leave 2, button 1 must leave 3.
        Play(BuildEnvironment.Development, levels: 1);
        // Read before the gift is sent, so that coins + 500 below shows the gift was paid once,
        // whichever game is chosen.
        var coins = TestWallet.GetAmount(ProductIds.Coins);
        game.MoveTo(Second, withSaves: true);
        Play(BuildEnvironment.Production, levels: 3);
        game.MoveTo(First);
        Play(BuildEnvironment.Production, levels: 2);
        game.MoveTo(Second);
        Play(BuildEnvironment.Development);
        game.MoveTo(First);
        Assert.Equal(0, server.Command("message", "1", "coin", "500"));

        Play(BuildEnvironment.Development);
        game.StepUntil(StateIdentifier.SyncPopupState.IsFocused);
        Assert.True(TutorialVariables.Instance.hasSyncConflict.Value);
        Click(StateIdentifier.SyncPopupState, chosen);
        Click(StateIdentifier.SyncConfirmationPopupState, 1);
        game.StepUntil(() => !StateIdentifier.SyncPopupState.IsOpen() && TestWallet.GetAmount(ProductIds.Coins) == coins + 500);
        game.StepUntil(IsMapOpen);
        game.Pass(5);
        Assert.False(TutorialVariables.Instance.hasSyncConflict.Value);

        Assert.Equal((levels, coins + 500), (Levels, TestWallet.GetAmount(ProductIds.Coins)));
        // The other computer was not asked anything, yet must arrive at the same level and coins.
        // It is polled because the map can open before the answer has been taken over.
        game.MoveTo(Second);
        Play(BuildEnvironment.Development);
        game.StepUntil(() => Levels == levels && TestWallet.GetAmount(ProductIds.Coins) == coins + 500);
    }

    private static bool IsMapOpen() => StateIdentifier.SagaMapState.IsOpen() && !BlackOverlayService.Instance.IsBlockingInput;

    private void Play(BuildEnvironment environment, int? levels = null)
    {
        SharedHttp.ReplaceNetwork(server.CreateHandler(), framesWait: true);
        game.Play(environment: environment);
        game.StepUntil(IsMapOpen);
        // Without a level the progress stays as it is, and the round only lets the game start and
        // talk to the server.
        if (levels is { } won)
        {
            PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(won);
        }
    }

    private void Click(StateIdentifier popup, int button)
    {
        // The next line indexes the buttons without a null check, so the popup's scene and a first
        // operable button must be there before it.
        game.StepUntil(() => popup.IsFocused() && popup.StateSceneNode?.GetComponentInChildren<Button>() is { IsOperable: true });
        Player.Click(popup.StateSceneNode!.GetComponentsInChildren<Button>()[button].Node);
    }
}
