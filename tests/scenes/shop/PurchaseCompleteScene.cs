/*
 * Plays the purchase popup for four transactions in turn. Show loads one, waits for the expected
 * number of cards, closes the popup and waits for its end, so that the next starts afresh.
 */
using Korvelin.PromoSystem;
using Korvelin.Rackmoor.PurchaseComplete;

namespace Rackmoor.Scenes;

/// <summary>What the player sees after a purchase: one card, several, and a cue among them.</summary>
public sealed class PurchaseCompleteScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        StateIdentifier.MainMenuState.Enter();
        LoadGame();
        Show("buy_cue_tiger", 1);
        Show("coins_pile", 1);
        Show("pack_grand", 6);
        Show("deal_starter_2", 7);
    }

    private void Show(string transaction, int cards)
    {
        var state = StateIdentifier.PurchaseCompletePopupState;
        Do($"buy {transaction}", () => RKMPurchaseCompleteSettings.Instance!.LoadPurchaseComplete(transaction));
        // The count is compared first, since TrueForAll would pass on an empty list. Full alpha
        // and a scale of 1 mean that a card's entrance is over.
        Until("all cards lie there", () => state.StateSceneNode?.GetComponentsInChildren<PromoSetComponent>() is { } shown && shown.Count == cards
            && shown.TrueForAll(card => card.Node.GetComponent<CanvasGroup>() is { Alpha: 1 } && card.Transform.LocalScale.X == 1));
        Do("close it", () => Player.Tap(KeyCode.Escape));
        Until("it is gone", () => !state.IsOpen());
    }
}
