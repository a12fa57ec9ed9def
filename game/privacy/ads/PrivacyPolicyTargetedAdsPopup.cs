/*
 * Fills the base popup with the texts that ask for consent, where the first button answers false
 * and the second true, and adds page links that need the popup to exist beforehand.
 */
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>Asks for the player's yes.</summary>
public sealed class PrivacyPolicyTargetedAdsPopup : TargetedAdsPopup
{
    public static SceneNode Compose()
    {
        var popup = new PrivacyPolicyTargetedAdsPopup();
        return popup.Compose(
            StateIdentifier.PrivacyPolicyTargetedAdsState,
            GDPR_GET_BETTER_ADS_TITLE,
            TARGETED_ADS_CONTENT,
            GDPR_PRIVACY_POPUP_BUTTON_NO_THANKS,
            GDPR_PRIVACY_POPUP_BUTTON_ALLOW,
            PageLinks.Create(popup, Place.At(0.5f, 0, 640, 44, 0, 24)));
    }
}
