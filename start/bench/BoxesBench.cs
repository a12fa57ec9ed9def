using System.Text.Json;
using Korvelin.Configuration;
using Korvelin.Economy.Lives;
using Korvelin.Rackmoor;
using Runa;

namespace Rackmoor.Start;

/// <summary>What the boxes are worth to a player who hasn't lost lately, and how often each booster is among those in them.</summary>
internal static class BoxesBench
{
    private const int Boxes = 100_000;

    /// <summary>In coins.</summary>
    private const double HourOfEndlessLives = 300;

    /// <summary>The purchases by which a match sells them.</summary>
    private static readonly Dictionary<string, string> Purchases = new()
    {
        [ProductIds.AimBoost] = "buy_aim_boost",
        [ProductIds.Undo] = "buy_undo",
        [ProductIds.Reposition] = "buy_reposition",
        [ProductIds.ExtraShots] = "buy_shots",
    };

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

    private static IEnumerable<(string Product, long Amount)> Count(RewardBoxData box) =>
        box.ConsumablesToQuantity.Select(entry => (entry.Key, (long)entry.Value)).Prepend((ProductIds.Coins, box.Coins));

    private static IEnumerable<(string Product, long Amount)> Count(string mysteryBox) =>
        MysteryBoxesService.TryGetBoxRewardsByBoxID(mysteryBox, out var rewards) ? rewards.Select(reward => (reward.Id, (long)reward.Amount)) : [];

    private static void Print(string box, Func<IEnumerable<(string Product, long Amount)>> open)
    {
        var found = new Dictionary<string, long>();
        for (var i = 0; i < Boxes; i++)
        {
            foreach (var (product, amount) in open())
            {
                found[product] = found.GetValueOrDefault(product) + amount;
            }
        }

        var boosters = found.Where(entry => entry.Key != ProductIds.Coins).OrderBy(entry => entry.Key, StringComparer.Ordinal).ToArray();
        Console.WriteLine(JsonSerializer.Serialize(new
        {
            bench = "boxes",
            box,
            worth = Math.Round(found.Sum(entry => entry.Value * PriceOf(entry.Key)) / Boxes),
            shares = boosters.ToDictionary(entry => entry.Key, entry => Math.Round((double)entry.Value / boosters.Sum(booster => booster.Value), 3)),
        }));
    }

    /// <summary>In coins, for one piece.</summary>
    private static double PriceOf(string product) => product switch
    {
        ProductIds.Coins => 1,
        ProductIds.InfiniteLives => LivesService.GetInfiniteLivesMinutes(BoxRewardService.GetBundleIdForBoxConsumable(product)!.TextId) * HourOfEndlessLives / 60,
        _ => EconomyWrapper.CoinPrice(Purchases[product]),
    };
}
