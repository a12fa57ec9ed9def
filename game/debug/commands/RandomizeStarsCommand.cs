/*
 * Overwrites the stars of the levels up to the newest unlocked one in each tour, then loads the
 * loading scene.
 */
namespace Rackmoor;

/// <summary>Gives every level that the player has won one to three stars, and begins anew.</summary>
public sealed class RandomizeStarsCommand : Command
{
    public bool forceMaximum;

    public override void Execute()
    {
        AddStarsPerLevel();
        new LoadSceneCommand { scene = LoadingScene.Name }.Execute();
    }

    internal void AddStarsPerLevel()
    {
        var player = PlayerDataService.Instance.PlayerData;
        var newest = player.Profile.MaximumUnlockedLevelIndex;
        foreach (var tour in WorldLayoutService.Instance.WorldLayoutData!.Tours)
        {
            // With 7 as the newest level, a tour of levels 5 to 10 is filled from 5 to 7, and a
            // tour that begins at 11 is passed over.
            for (var level = tour.FirstLevelNumber; level <= Math.Min(newest, tour.LastLevelNumber); level++)
            {
                // The newest level is open but not yet won, so it gets 0. Next leaves out its
                // upper bound, hence 1 to 3.
                var stars = level == newest ? 0 : forceMaximum ? 3 : Application.Random.Next(1, 4);
                player.MetaGame.ToursData.SetStars(tour.name, level, stars, keepMaximum: false);
            }
        }
    }
}
