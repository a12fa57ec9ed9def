using System.Text.Json;
using Korvelin.Configuration;
using Korvelin.Rackmoor;
using Runa;

namespace Rackmoor.Start;

/// <summary>What the boxes are worth to a player who hasn't lost lately, and how often each booster is among those in them.</summary>
internal static class BoxesBench
{
    private const int Boxes = 100_000;

    public static int Run()
    {
        using var home = new TemporaryHome();
        using var game = new Application(new() { ContentFolder = Path.Combine(AppContext.BaseDirectory, "content"), DataFolder = home.Folder, ConfigFolder = home.Folder, CacheFolder = home.Folder });
        Application.Scenes.Register(new("", () => []));
        GameStart.Run("", new BuiltInAssets { bootstrapSettings = new() });
        BootstrapSettings.Instance.OverriteServices([new PlayerDataService()]);
        EconomyStart.Run();
        foreach (var level in ConfigurationService.Get<MidCityRewardLevels>().Values.Where(level => level.QelBundleKey.Length == 0))
        {
            Print($"level {level.LevelNumber}", () => Count(MidCityRewardManager.CreateBox(level.LevelNumber)));
        }

        foreach (var box in ConfigurationService.Get<DailyBonusBoxes>().Keys)
        {
            Print(box, () => Count(DailyBonusRewardHandler.GetReward(box)));
        }

        foreach (var box in ConfigurationService.Get<MysteryBoxesAvailable>().Values.Select(row => row.BoxID).Distinct())
        {
            Print(box, () => Count(box));
        }

        return 0;
    }

    private static IEnumerable<(string Product, long Amount, double Worth)> Count(RewardBoxData box) =>
        box.ConsumablesToQuantity
            .Select(entry => (entry.Key, (long)entry.Value, entry.Value * RewardWorth.Of(BoxRewardService.GetBundleIdForBoxConsumable(entry.Key)!)))
            .Prepend((ProductIds.Coins, box.Coins, box.Coins));

    private static IEnumerable<(string Product, long Amount, double Worth)> Count(string mysteryBox) =>
        MysteryBoxesService.TryGetBoxRewardsByBoxID(mysteryBox, out var rewards) ? rewards.Select(reward => (reward.Id, (long)reward.Amount, RewardWorth.Of(reward))) : [];

    private static void Print(string box, Func<IEnumerable<(string Product, long Amount, double Worth)>> open)
    {
        var (found, worth) = (new Dictionary<string, long>(), 0.0);
        for (var i = 0; i < Boxes; i++)
        {
            foreach (var (product, amount, price) in open())
            {
                worth += price;
                found[product] = found.GetValueOrDefault(product) + amount;
            }
        }

        var boosters = found.Where(entry => entry.Key != ProductIds.Coins).OrderBy(entry => entry.Key, StringComparer.Ordinal).ToArray();
        Console.WriteLine(JsonSerializer.Serialize(new
        {
            bench = "boxes",
            box,
            worth = Math.Round(worth / Boxes),
            shares = boosters.ToDictionary(entry => entry.Key, entry => Math.Round((double)entry.Value / boosters.Sum(booster => booster.Value), 3)),
        }));
    }
}
