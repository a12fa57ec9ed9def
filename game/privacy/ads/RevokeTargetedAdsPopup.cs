/*
 * Fills the base popup with the texts for withdrawing consent, so that the revoke button answers
 * false and the keep button true.
 */
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>Asks whoever wants to take his yes back.</summary>
public sealed class RevokeTargetedAdsPopup : TargetedAdsPopup
{
    public static SceneNode Compose() => new RevokeTargetedAdsPopup().Compose(
        StateIdentifier.RevokeTargetedAdsState,
        SETTINGS_TARGET_ADS_TITLE,
        TARGETED_ADS_REVOKE_CONTENT,
        TARGETED_ADS_REVOKE_REVOKE_BUTTON,
        TARGETED_ADS_KEEP_BUTTON,
        CreateHint());
}
