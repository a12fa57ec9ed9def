using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Tells the player that his coins don't reach.</summary>
public sealed class NotEnoughCoinsCommand : Command
{
    public override void Execute()
    {
        var screen = new SceneNode("Footnotes", Place.Fill()) { new Canvas { SortingOrder = Popup.OrderAbove }, new KVCanvasScaler() }.Enter();
        FootnoteNotification.Create(screen).TriggerNotification(LocalizationKeys.SHOP_OUT_OF_COINS_TITLE.Localize(), screen.Destroy);
    }
}
