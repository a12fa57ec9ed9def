using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Tells the player that his coins don't reach.</summary>
public sealed class NotEnoughCoinsCommand : Command
{
    public override void Execute() =>
        FootnoteNotification.Show(LocalizationKeys.SHOP_OUT_OF_COINS_TITLE.Localize(), Popup.OrderAbove);
}
