using Korvelin.Persistence;
using Rackmoor;
using static Tests.PlayedLevel;

namespace Tests;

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
        var saved = new PlayerData();
        RecordText.Read(PersistenceService.Get<string>("SaveGame", "Korvelin_Rackmoor", userId: "LocalPlayer")!, saved);
        Assert.Equal(1, saved.Profile.MaximumUnlockedLevelIndex);
        Assert.Equal(level.Player.Profile.TotalStars, saved.Profile.TotalStars);
    }
}
