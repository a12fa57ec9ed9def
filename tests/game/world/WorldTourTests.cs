using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.World;

public sealed class WorldTourTests : IDisposable
{
    private const int Levels = 10;

    private readonly HeadlessGame game = new();

    public WorldTourTests()
    {
        game.OpenWhole();
        Load();
    }

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    private static CityPolaroidData[] Cities => CityPolaroidData.CreateAll(WorldLayoutService.Instance.WorldLayoutData!);

    private static bool IsWaiting => SagaMapService.Instance.HasWorldTourRewardsToCollect();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ACityPaysWhenItIsCompletedAndAgainForAllOfItsStars()
    {
        Win(Levels, stars: 2);
        Assert.Equal([true, false], [CityReward.Collect(Cities[0]), CityReward.Collect(Cities[0])]);
        CheckPaid(1500);

        Win(Levels, stars: 3);
        Assert.True(IsWaiting);
        Assert.Equal([true, false], [CityReward.Collect(Cities[0]), CityReward.Collect(Cities[0])]);
        CheckPaid(2500);

        game.RestartWhole();
        Load();
        CheckPaid(2500);

        static void CheckPaid(int coins)
        {
            Assert.Equal(coins, TestWallet.GetAmount(ProductIds.Coins));
            Assert.False(IsWaiting);
        }
    }

    /// <summary>The stars of the second city, when the first one has not all of its own.</summary>
    [Fact]
    public void EachCityIsAskedForItself()
    {
        Win(2 * Levels, stars: 3);
        Player.MetaGame.ToursData.SetStars(Player.Sagamap.CurrentTourIdentifier, 4, 1, keepMaximum: false);
        foreach (var city in Cities)
        {
            CityReward.Collect(city);
        }

        Assert.True(IsWaiting);
        Assert.Equal([1], Enumerable.Range(0, Cities.Length).Where(city => Cities[city].HasReward));
    }

    [Theory]
    [InlineData(0, "0/10")]
    [InlineData(14, "20/30", "4/10")]
    [InlineData(39, "20/30", "20/30", "20/30", "9/10")]
    [InlineData(40, "20/30", "20/30", "20/30", "20/30", "0/10")]
    public void ACardTellsHowFarThePlayerIs(int won, params string[] progress)
    {
        Win(won, stars: 2);
        Assert.Equal([.. progress, .. Enumerable.Repeat("", Cities.Length - progress.Length)], Cities.Select(city => city.Progress));
    }

    private static void Win(int levels, int stars)
    {
        foreach (var tour in WorldLayoutService.Instance.WorldLayoutData!.Tours)
        {
            for (var level = tour.FirstLevelNumber; level <= Math.Min(levels - 1, tour.LastLevelNumber); level++)
            {
                Player.MetaGame.ToursData.SetStars(tour.name, level, stars, keepMaximum: false);
            }
        }

        Player.Profile.SetMaximumUnlockedLevel(levels);
    }

    private void Load()
    {
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
    }
}
