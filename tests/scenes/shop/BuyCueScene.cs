/*
 * Asks for two cues with the same purse and expects a different popup for each: a question for the
 * first, and help with coins for the second. Refusing the question must leave the purse untouched,
 * which the second request also relies on.
 */
using Korvelin.PromoSystem;
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>A cue for coins: the game asks first, and who has too few learns where there are more.</summary>
public sealed class BuyCueScene : TestScene
{
    private static StateIdentifier Question => StateIdentifier.BuyCuePopupState;

    private static StateIdentifier Help => StateIdentifier.NotEnoughCoinsPopupState;

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        StateIdentifier.SagaMapState.Enter();
        LoadGame();
        Do("have finished London, and 2 825 coins", () =>
        {
            var player = PlayerDataService.Instance.PlayerData;
            player.Profile.SetMaximumUnlockedLevel(12);
            player.Profile.SetTotalStars(24);
            // Credits the difference, so the purse ends at 2825 whatever it held: with 500 in it,
            // 2325 are added.
            TestWallet.Credit(ProductIds.Coins, 2825 - TestWallet.GetAmount(ProductIds.Coins));
        });
        Want("buy_cue_sheep");
        Until("the game asks", () => Popup.IsOpen(Question));
        Do("refuse", () => Player.Tap(KeyCode.Escape));
        // Checks the purse as well, because a closed question alone wouldn't show that nothing was
        // paid.
        Until("nothing is bought", () => !Question.IsOpen() && TestWallet.GetAmount(ProductIds.Coins) == 2825);
        Want("buy_cue_potter");
        Until("he learns what he lacks", () => Popup.IsOpen(Help));
    }

    private void Want(string cue) => Do($"want {cue}", () => PromoManager.ActionDelegate.Purchase(new(null!, cue)));
}
