/*
 * Plays the claim of a prize from a popup and checks what arrives at two counters. Build makes the
 * counters, the controller with its two flying rewards and the popup nodes, then lists steps that
 * share the counters, the popup's alpha and a count of finished flights. The popup starts at alpha
 * 0, so the claim has to wait until it shows.
 */
using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>A prize of coins and a heart, on its way to the counters.</summary>
public sealed class PrizeClaimScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        var coins = AddCounter(Icons.Coin, UITag.WalletCoinIcon, -300);
        var hearts = AddCounter(Icons.Heart, UITag.WalletHeartIcon, 300);
        var popup = new CanvasGroup { Alpha = 0 };
        var prize = Place.Centre(190, 190);
        var controller = new PrizeClaimAnimationController
        {
            popupContainerCanvasGroup = popup,
            collectCoinAnimation = FlyingRewards.Create(Icons.Coin, new Vector2(-160, -60)),
            collectHeartAnimation = FlyingRewards.Create(Icons.Heart, new Vector2(160, -60)),
            heartAmountForAnimation = 1,
        };
        // One place serves both flights and the prize picture below, so the coins and the heart
        // start where the chest stands.
        controller.collectCoinAnimation.startPosition = controller.collectHeartAnimation.startPosition = prize;
        Add(new SceneNode("Popup", Place.Fill())
        {
            new SceneNode("Content", Place.Fill()) { popup, new SceneNode("Prize", prize) { new Image { Picture = Chest.Blue } } },
            controller,
            new SceneNode("Coins", Place.Fill()) { controller.collectCoinAnimation },
            new SceneNode("Hearts", Place.Fill()) { controller.collectHeartAnimation },
        });

        var finished = 0;
        Until("the prize shows", () => popup.Alpha == 1);
        Do("claim it", () => controller.ClaimPrizes(() => finished++, () => finished++, () => coins.Amount += 20, () => hearts.Amount++));
        Until("all is there", () => finished == 2);
        // The coin callback adds 20 a call, so 100 takes five calls; the heart callback adds 1 and
        // has to run once.
        Check("five coins and a heart came", () => (coins.Amount, hearts.Amount) == (100, 1));
        Until("the prize is gone", () => popup.Alpha == 0);
    }

    private Counter AddCounter(Picture icon, UITag tag, float x)
    {
        var counter = Add(Counter.Create(icon, "0", place: Place.Centre(170, 44, x, 330)));
        counter.FindChild("Icon")!.Add(new UIMark(tag));
        return counter.GetComponent<Counter>()!;
    }
}
