/*
 * Checks that a win outlives a game that ends before the player goes on. One test reads the stored
 * text right after the win, the other restarts the whole game while the remaining turns are still
 * flying and looks at the loaded player. Both set PrepareWin by hand, so no ball has to be potted.
 */
using Korvelin.Persistence;
using Rackmoor;
using Rackmoor.Scenes;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Match;

public sealed class MatchSaveTests
{
    /// <summary>The game may crash before the player goes on.</summary>
    [Fact]
    public void AWonMatchIsSavedAtOnce()
    {
        using var level = new PlayedLevel(Level(new(-60, 0), 5, [new() { Number = 1, At = new(60, 0) }]));
        StateIdentifier.GameplayState.Enter();
        GameplayService.Instance.SetCurrentMatchState(MatchState.PrepareWin);
        level.Game.StepUntil(() => level.State == MatchState.Won);
        // The text is read into a new PlayerData, so the values come from the store and not from
        // the player in memory.
        var saved = new PlayerData();
        RecordText.Read(PersistenceService.Get<string>("SaveGame", "Korvelin_Rackmoor", userId: "LocalPlayer")!, saved);
        Assert.Equal(1, saved.Profile.MaximumUnlockedLevelIndex);
        Assert.Equal(level.Player.Profile.TotalStars, saved.Profile.TotalStars);
    }

    /// <param name="flown">For so many seconds the turns that are left have flown.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2.5)]
    public void WhoClosesTheGameWhileHisTurnsFlyHasWonAndKeepsHisLife(double flown)
    {
        using var level = new PlayedLevel(Level(new(-60, 0), 5, [new() { Number = 1, At = new(60, 0) }])) { FliesTurns = false };
        Load(level.Game);
        MatchHud.Compose().Enter();
        level.Game.Step();
        level.Match.winPopup = StateIdentifier.WinState;
        var lives = TestWallet.GetAmount(ProductIds.Life);
        // This takes a life, which is why one less is expected while the turns fly. The lives had
        // to be counted before it.
        level.Match.OnBeforeTakeShot();
        GameplayService.Instance.SetCurrentMatchState(MatchState.PrepareWin);
        level.Game.Pass(flown);
        Assert.Equal((MatchState.PrepareWin, lives - 1), (level.State, TestWallet.GetAmount(ProductIds.Life)));

        level.Game.RestartWhole();
        Load(level.Game);

        // The match never got as far as Won, yet after loading the life is back, the next level is
        // open and two stars are booked.
        Assert.Equal((lives, 1, 2), (TestWallet.GetAmount(ProductIds.Life), level.Player.Profile.MaximumUnlockedLevelIndex, level.Player.Profile.TotalStars));
    }

    private static void Load(HeadlessGame game)
    {
        // Loading goes on only while the game is stepped, so the task is polled between steps and
        // not waited for.
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
    }
}
