namespace Rackmoor;

/// <summary>Leaves everything as a won match would, and opens the map: it shows what the match has brought.</summary>
public sealed class WatchSequenceCommand : LoadSceneCommand
{
    /// <summary>Finds the level that was played. Counts from 0.</summary>
    public required Func<WorldLayoutData, int> level;

    /// <summary>It is the newest one, and opens the next.</summary>
    public bool isNewest;

    /// <summary>The level's best before this match.</summary>
    public int starsBefore;

    public int stars = 3;

    /// <summary>Another level that still has to open before the player's eyes.</summary>
    public int? waiting;

    public WatchSequenceCommand() => (scene, shouldFade) = (SagaMapScene.Name, true);

    protected override void OnLeave()
    {
        Application.Tweens.KillAll(complete: true);
        Application.Scenes.Unloaded += Arrive;
    }

    /// <summary>A match that was left is settled by now.</summary>
    private void Arrive(Scene left)
    {
        Application.Scenes.Unloaded -= Arrive;
        var world = WorldLayoutService.Instance.WorldLayoutData!;
        Prepare(world, level(world));
        MatchVariables.Instance.isReplay.Value = false;
        MatchOutcome.Clear();
        MatchOutcome.RecordWin(stars);
    }

    private void Prepare(WorldLayoutData world, int played)
    {
        var player = PlayerDataService.Instance.PlayerData;
        var newest = isNewest ? played : Math.Min(world.LastLevelIndex + 1, played + 3);
        var total = 0;
        foreach (var tour in world.Tours)
        {
            for (var number = tour.FirstLevelNumber; number <= tour.LastLevelNumber; number++)
            {
                var has = number == played ? starsBefore : number < newest ? 2 : 0;
                player.MetaGame.ToursData.SetStars(tour.name, number, has, keepMaximum: false);
                total += has;
            }
        }

        player.Profile.SetTotalStars(total);
        player.Profile.SetMaximumUnlockedLevel(newest);
        player.Profile.SetTotalCitiesCleared(world.CalculateNumberOfCitiesCompleted(newest));
        player.MetaGame.UnlockingLevel.SetUnlockingLevel(waiting ?? -1);
        LevelService.Instance.LastLevelPlayedResult.StarsToAnimate = 0;
        player.Profile.SetCurrentLevelNumber(played);
        world.TryFindTourWithLevel(played, out var current);
        player.Sagamap.SetCurrentTourIdentifier(current!.name);
        WorldLayoutService.Instance.currentTourLayout.Value = WorldLayoutService.Instance.visibleTourLayout.Value = current;
    }
}
