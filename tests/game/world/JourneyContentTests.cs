using Korvelin.Configuration;
using Rackmoor;
using Tests.Common.Config;

namespace Tests.Game.World;

/// <summary>Every prize of the star road gives something, and every city can be shown and rewarded.</summary>
public sealed class JourneyContentTests : IDisposable
{
    /// <summary>Behind the road's end nothing waits, so it lies near the last star. Whoever adds a few levels need not change the prizes.</summary>
    private const float LeastShareOfStars = 0.85f;

    private readonly HeadlessGame game = new();

    public JourneyContentTests()
    {
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        StateIdentifier.SagaMapState.Enter();
    }

    public static TheoryData<string, Action> Faults => new()
    {
        { "table_starRoadPrizes.json, row 3: there is no bundle cue:nothing", () => ConfigurationService.Get<StarRoadPrizes>()[3] = new() { Id = 3, QelBundleKey = "cue:nothing" } },
        { "table_prizesByStarRoad.json: two prizes of a road lie at 12 stars", () => ConfigurationService.Get<PrizesByStarRoad>()[20] = new() { Id = 20, StarRoadId = 1, StarRoadPrizeId = 1, MinStarsToUnlock = 12 } },
        { "world.json: city_name_rome has no picture", () => Cities[2].PolaroidPicture = null },
        { "table_BeatenPlayersDisplaySettings.json has no row for city_name_paris", () => ConfigurationService.Get<BeatenPlayersDisplaySettings>().Remove("city_name_paris") },
        { "table_prizesByStarRoad.json: the last prize asks for 1000 stars", () => ConfigurationService.Get<PrizesByStarRoad>()[20] = new() { Id = 20, StarRoadId = 1, StarRoadPrizeId = 1, MinStarsToUnlock = 1000 } },
    };

    private static CityLayout[] Cities => [.. WorldLayoutService.Instance.WorldLayoutData!.Tours.SelectMany(tour => tour.Cities)];

    public void Dispose() => game.Dispose();

    [Trait("Checks", "Content")]
    [Fact]
    public void TheWholeJourneyIsSound() => Tests.Faults.ExpectNone(FindFaults());

    [Trait("Checks", "Content")]
    [Fact]
    public void EveryCityHasAPopupAndAShopThatOpen()
    {
        var (player, shop) = (PlayerDataService.Instance.PlayerData, new OpenedShop(game));
        foreach (var city in Cities)
        {
            player.MetaGame.UnlockingLevel.SetUnlockingLevel(city.Levels[^1].LevelNumber + 1);
            StateIdentifier.CityUnlockPrizePopupState.Enter();
            Assert.True(Popup.IsOpen(StateIdentifier.CityUnlockPrizePopupState), $"The popup for who has finished {city.NameToLocalize} doesn't open.");
            StateIdentifier.CityUnlockPrizePopupState.Exit(ignoreCustomExitCallback: true);

            // One whose own look can't be read has another, and the log says why.
            player.Profile.SetMaximumUnlockedLevel(city.Levels[0].LevelNumber - 1);
            shop.Open();
            shop.Close();
        }
    }

    [Theory]
    [MemberData(nameof(Faults), DisableDiscoveryEnumeration = true)]
    public void AFaultIsNamedAndCostsOnlyWhatItHolds(string fault, Action make)
    {
        var prizes = ConfigurationService.Get<PrizesByStarRoad>().Count;
        make();
        Assert.StartsWith(fault, Assert.Single(FindFaults()));
        StarRoadSystem.Instance!.LoadPrizesFromConfiguration();
        Assert.InRange(StarRoadSystem.Instance.Prizes!.Length, prizes - 1, prizes);
        StateIdentifier.SagaMapState.Enter();
        foreach (var city in Cities)
        {
            PlayerDataService.Instance.PlayerData.MetaGame.UnlockingLevel.SetUnlockingLevel(city.Levels[^1].LevelNumber + 1);
            StateIdentifier.CityUnlockPrizePopupState.Enter();
            Assert.True(Popup.IsOpen(StateIdentifier.CityUnlockPrizePopupState));
            StateIdentifier.CityUnlockPrizePopupState.Exit(ignoreCustomExitCallback: true);
        }
    }

    private static IEnumerable<string> FindFaults()
    {
        var places = ConfigurationService.Get<PrizesByStarRoad>().Values;
        var stars = 3 * Cities.Sum(city => city.Levels.Length);
        var last = places.Max(place => place.MinStarsToUnlock);
        return
        [
            .. ConfigurationCheck.FindLost(typeof(StarRoadPrizes)),
            .. places.GroupBy(place => (place.StarRoadId, place.MinStarsToUnlock)).Where(group => group.Count() > 1).Select(group => $"table_prizesByStarRoad.json: two prizes of a road lie at {group.Key.MinStarsToUnlock} stars."),
            .. Cities.Where(city => city.PolaroidPicture is null).Select(city => $"world.json: {city.NameToLocalize} has no picture."),
            .. Cities.Where(city => !ConfigurationService.Get<BeatenPlayersDisplaySettings>().ContainsKey(city.NameToLocalize)).Select(city => $"table_BeatenPlayersDisplaySettings.json has no row for {city.NameToLocalize}."),
            .. last <= stars && last >= stars * LeastShareOfStars ? [] : new[] { $"table_prizesByStarRoad.json: the last prize asks for {last} stars, and the levels have {stars}." },
        ];
    }
}
