using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The coins that a city brings: some when it is completed, and more for all of its stars.</summary>
public static class CityReward
{
    private static MetaGameData Record => PlayerDataService.Instance.PlayerData.MetaGame;

    /// <summary>Of the reward that comes next.</summary>
    public static int GetCoins(CityPolaroidData city) =>
        ConfigurationService.Get<WorldTourSettings>().GetValueOrDefault(city.IsCompletionCollected ? "completeCityStarsReward" : "completeCityReward")?.Coins ?? 0;

    /// <returns>False when nothing is due.</returns>
    public static bool Collect(CityPolaroidData city) => PlayerDataService.Instance.SaveTogether(() =>
    {
        if (!city.HasReward)
        {
            return false;
        }

        var reward = new RewardData(TransactionsContextKeys.WORLD_TOUR_CITY_COMPLETED);
        reward.SetCoins(GetCoins(city));
        reward.AddToThePlayer();
        (city.IsCompletionCollected ? Record.CollectedStarsCitiesRewards : Record.CollectedCitiesRewards).Add(city.Index);
        return true;
    });
}
