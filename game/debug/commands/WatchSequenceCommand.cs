using System.Collections;

namespace Rackmoor;

/// <summary>
/// Leaves everything as a won match would, and opens the map: it shows what the match has brought. Without a match it leaves the
/// next click to the tester.
/// </summary>
public sealed class WatchSequenceCommand : LoadSceneCommand
{
    /// <summary>Finds the level that was played. Counts from 0.</summary>
    public required Func<WorldLayoutData, int> level;

    /// <summary>It is the newest one, and opens the next.</summary>
    public bool isNewest;

    /// <summary>The level's best before this match.</summary>
    public int starsBefore;

    public int stars = 3;

    /// <summary>A match was won there. Else the player only stands there.</summary>
    public bool isWon = true;

    /// <summary>Another level that still has to open before the player's eyes. Without a match it is the newest one.</summary>
    public Func<WorldLayoutData, int>? waiting;

    /// <summary>He has flown on, without his pin.</summary>
    public bool isInNextTour;

    /// <summary>On: each match that was won has brought its crown.</summary>
    public ToggleCommand? bringsCrown;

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
        var played = level(world);
        Prepare(world, played);
        MatchVariables.Instance.isReplay.Value = false;
        MatchOutcome.Clear(played);
        if (isWon)
        {
            MatchOutcome.RecordWin(played, stars);
            if (bringsCrown is { Active: true })
            {
                CrownsService.Instance.EarnAgain(played);
            }
        }

        if (isInNextTour)
        {
            ResumableSurrogate.StartResumable(FlyOn());
        }
    }

    private static IEnumerator FlyOn()
    {
        while (SagaMapService.Instance.SagaMapInstance is not { IsMapLoaded: true, IsBusy: false } || BlackOverlayService.Instance.IsBlockingInput)
        {
            yield return null;
        }

        SagaMapService.Instance.SagaMapInstance.animationsManager.Data.NextTourLauncher?.OnClick();
    }

    private void Prepare(WorldLayoutData world, int played)
    {
        var player = PlayerDataService.Instance.PlayerData;
        var waits = waiting?.Invoke(world);
        var newest = isNewest ? played : !isWon && waits is { } next ? next : Math.Min(world.LastLevelIndex + 1, played + 3);
        var total = 0;
        foreach (var tour in world.Tours)
        {
            for (var number = tour.FirstLevelNumber; number <= tour.LastLevelNumber; number++)
            {
                var has = number == played && isWon ? starsBefore : number < newest ? 2 : 0;
                player.MetaGame.ToursData.SetStars(tour.name, number, has, keepMaximum: false);
                total += has;
            }
        }

        player.MetaGame.MidCityRewardCollection.Clear();
        player.Profile.SetTotalStars(total);
        player.Profile.SetMaximumUnlockedLevel(newest);
        player.Profile.SetTotalCitiesCleared(world.CalculateNumberOfCitiesCompleted(newest));
        player.MetaGame.UnlockingLevel.SetUnlockingLevel(waits ?? -1);
        LevelService.Instance.LastLevelPlayedResult.StarsToAnimate = 0;
        player.Profile.SetCurrentLevelNumber(played);
        world.TryFindTourWithLevel(played, out var current);
        player.Sagamap.SetCurrentTourIdentifier(current!.name);
        WorldLayoutService.Instance.currentTourLayout.Value = WorldLayoutService.Instance.visibleTourLayout.Value = current;
    }
}
