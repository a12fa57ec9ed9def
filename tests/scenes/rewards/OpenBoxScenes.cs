using Korvelin.Rackmoor;
using static Rackmoor.OpenBoxAnimation;

namespace Rackmoor.Scenes;

/// <summary>The player opens a box, and takes what lies in it.</summary>
public abstract class OpenBoxScene : TestScene
{
    private static OpenBoxAnimation? Opening => Popup.GetInstance<OpenBoxAnimation>(StateIdentifier.OpenBoxState);

    protected abstract RewardData CreateReward();

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        LoadGame();
        StateIdentifier.SagaMapState.Enter();
        Do("give him a box", () => BoxRewardService.Instance.AddRewardToQueue(CreateReward()));
        Until("it waits for him", () => Opening?.State == States.WaitingOnIdle);
        Do("open it", () => Opening!.Tap());
        Until("its cards are out", () => Opening!.State == States.ShowingPrizes);
        Do("take them", () => Opening!.Tap());
        Until("all is as before", () => !StateIdentifier.OpenBoxState.IsOpen() && !StateIdentifier.BoxRewardFadeOverlay.IsOpen());
    }

    protected static RewardData Create(Chest chest, string title, string subtitle, long coins, params ReadOnlySpan<RewardInfo> products)
    {
        var reward = new RewardData(TransactionsContextKeys.STAR_ROAD);
        reward.SetCoins(coins);
        foreach (var product in products)
        {
            reward.AddProduct(product);
        }

        reward.SetAnimationSettings(new() { boxSprite = new(chest, new(256)), showRibbon = true, fadeoutOnComplete = true, ribbonTitle = title, ribbonSubTitle = subtitle });
        return reward;
    }
}

public sealed class OpenCoinsBoxScene : OpenBoxScene
{
    protected override RewardData CreateReward() => Create(Chest.Green, "Mystery box", "50 coins", 50);
}

public sealed class OpenThreeCardsScene : OpenBoxScene
{
    protected override RewardData CreateReward() =>
        Create(Chest.Blue, "Half the city!", "A gift on your way", 125, new(ProductIds.Undo, 1, null), new(ProductIds.Reposition, 1, null));
}

public sealed class OpenFiveCardsScene : OpenBoxScene
{
    protected override RewardData CreateReward() => Create(
        Chest.Red,
        "Daily gift",
        "For the seventh day",
        150,
        new(ProductIds.AimBoost, 1, null),
        new(ProductIds.ExtraShots, 1, null),
        new(ProductIds.Reposition, 2, null),
        new(ProductIds.InfiniteLives, 1, "cons:InfiniteLives 15"));
}

public sealed class OpenCueBoxScene : OpenBoxScene
{
    protected override RewardData CreateReward() => Create(Chest.Purple, "Half the city!", "A gift on your way", 0, new RewardInfo("cue:black_matte", 1, "cue:black_matte 1"));
}
