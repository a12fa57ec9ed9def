using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Leads from the settings to the popup that tells why to log in. On the map it opens as soon as the settings are gone.</summary>
public static class FacebookConnectButton
{
    public static SceneNode Create(RectTransform place) => GameButton.Create(LocalizationKeys.MENU_FB_UPGRADE_SUBTITLE, ButtonColor.Blue, OnClickButton, place);

    private static void OnClickButton()
    {
        StateIdentifier.SettingsState.Exit();
        StateIdentifier.FacebookUpgradeState.Enter();
    }
}
