/*
 * Tests the numbering of levels across tours and cities, the player's current level, and the count
 * of finished cities. Load builds a small world of blank levels and enters it into the
 * WorldLayoutService, so no content has to be read. The tests then move the player by his highest
 * unlocked level and his stars, and ask the world or the service what follows from that.
 */
using Rackmoor;

namespace Tests.Game.Levels;

public sealed class WorldLayoutTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public WorldLayoutTests() => game.Open(new PlayerDataService(), new WorldLayoutService());

    public void Dispose() => game.Dispose();

    [Fact]
    public void LevelsAreNumberedThroughTheWholeWorld()
    {
        var world = Load();
        var tours = world.Tours;

        // The cities have 3, 2 and 4 levels, numbered from 0 without a break, so they begin at 0,
        // 3 and 5 and the last level is 8.
        Assert.Equal([0, 3, 5], tours.SelectMany(tour => tour.Cities).Select(city => city.FirstLevelNumber));
        Assert.Equal(8, world.LastLevelIndex);
        Assert.Equal(5, world.CalculateFirstLevelNumber(tours[1]));
        Assert.Same(tours[0].Cities[1], world.FindCity(world.GetLevel(4)!));
        // An index past the end gives the last level instead of null.
        Assert.Equal(8, world.GetLevel(9)!.LevelNumber);
        // A city is complete once the player has got past its last level: 2 still gives 0 cities,
        // 3 gives 1. At 8 the last level is only reached, so the third city counts from 9 on.
        Assert.Equal([0, 0, 1, 2, 2, 3], new[] { 0, 2, 3, 5, 8, 9 }.Select(world.CalculateNumberOfCitiesCompleted));
        // With level 3 reached the second city is open and nothing in the tour is locked, hence
        // -1. With 2 the answer is 3, the first level of that city.
        Assert.Equal((-1, 3), (world.GetFirstLevelLockedCity(3, tours[0]), world.GetFirstLevelLockedCity(2, tours[0])));
        Assert.True(tours[1].TryGetLevelIndexOnTour(6, out var index));
        Assert.Equal(1, index);
        Assert.False(tours[1].TryGetLevelIndexOnTour(2, out _));
    }

    [Fact]
    public void TheCurrentLevelFollowsThePlayerAndEndsWithTheWorld()
    {
        Load();
        var service = WorldLayoutService.Instance;
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        Assert.Equal((0, 1), (service.CurrentLevel!.LevelNumber, service.NextLevel!.LevelNumber));

        profile.SetMaximumUnlockedLevel(8);
        // LevelNumber starts at 0 but Name is what the player reads, so level 8 is "9".
        Assert.Equal("9", service.CurrentLevel!.Name);
        Assert.Null(service.NextLevel);
    }

    [Fact]
    public void OnlyCitiesThatAreReachedCountAsFullOfStars()
    {
        var world = Load();
        var player = PlayerDataService.Instance.PlayerData;
        // Level 4 lies in the second city. Stars are given to all nine levels below, but the third
        // city isn't reached and doesn't count among the full ones, so the result is 2, while all
        // levels still count as completed.
        player.Profile.SetMaximumUnlockedLevel(4);
        Assert.False(world.HasCompletedAllLevels());
        for (var level = 0; level <= 8; level++)
        {
            player.MetaGame.ToursData.SetStars(world.Tours[level < 5 ? 0 : 1].name, level, 3, keepMaximum: true);
        }

        Assert.Equal((2, true), (world.CalculateNumberOfCitiesAllStarCompleted(), world.HasCompletedAllLevels()));
        // Lowering 3 stars to 2 works only with keepMaximum off. Level 1 belongs to the first
        // city, which is then no longer full.
        player.MetaGame.ToursData.SetStars(world.Tours[0].name, 1, 2, keepMaximum: false);
        Assert.Equal(1, world.CalculateNumberOfCitiesAllStarCompleted());
    }

    [Fact]
    public void AWorldWithoutALevelChangesNothing()
    {
        WorldLayoutService.Instance.worldLayoutAssetsLabel = "nowhere";
        WorldLayoutService.Instance.LoadWorldLayoutAsync();
        // The loading isn't awaited, so some frames are given to it before looking.
        game.Step(3);
        Assert.Null(WorldLayoutService.Instance.WorldLayoutData);
        Assert.Null(WorldLayoutService.Instance.CurrentLevel);
    }

    private static WorldLayoutData Load()
    {
        var world = new WorldLayoutData { Tours = [Tour("W__Tour1", 3, 2), Tour("W__Tour2", 4)] };
        WorldLayoutService.Instance.Enter(world);
        return world;
    }

    /// <summary>
    /// Each number in cities is the count of levels in one city. The levels are made without
    /// numbers; those the tests read come from their place in the world.
    /// </summary>
    private static TourLayout Tour(string name, params int[] cities) =>
        new() { name = name, Cities = [.. cities.Select(count => new CityLayout { NameToLocalize = "", Levels = [.. Enumerable.Range(0, count).Select(_ => new LevelSettings())] })] };
}
