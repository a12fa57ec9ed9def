using Korvelin.Localization;

namespace Rackmoor.Scenes;

/// <summary>Why the player doesn't get what he wanted to buy.</summary>
public sealed class PurchaseFailedScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("let the store fail", () => PurchaseFailedPopup.Open(LocalizationKeys.PURCHASE_FAILED_LABEL, LocalizationKeys.PURCHASE_FAILED_TEXT));
        Until("it is said", () => IsOpen);
    }

    private static bool IsOpen => Popup.IsOpen(StateIdentifier.PurchaseFailedPopupState);
}
