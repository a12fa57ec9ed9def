using System.Globalization;
using Korvelin.PromoSystem;
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>All deals at once in the shop's second section. No player has so many.</summary>
public sealed class DealsInShopScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        StateIdentifier.MainMenuState.Enter();
        LoadGame();
        Do("win levels in December, and lack coins", () =>
        {
            Application.Clock.Shift += DateTime.Parse("2026-12-24 18:00", CultureInfo.InvariantCulture) - Application.Clock.GetLocalNow().DateTime;
            PromoManager.UpdateCurrentTimestamp();
            foreach (var level in new[] { 9, 13, 23 })
            {
                PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(level - 1);
                PromoManager.Publish("ON_LEVEL_WON_EVENT");
            }

            PromoManager.Publish("ON_NOT_ENOUGH_COINS_BUY_REDO_EVENT");
            PromoManager.Publish("ON_NOT_ENOUGH_COINS_BUY_SHOTS_EVENT");
        });
        Do("look for them", () => PromoManager.ActionDelegate.RedirectToTarget(new(PromoSystem.Instance.GetOffer("help_coins")!, "ShopDeals")));
        Until("they lie there", () => StateIdentifier.ShopPopupState.StateSceneNode?.GetComponent<CanvasGroup>() is { Alpha: 1 });
    }
}
