/*
 * Builds the popup for a suggested, forced or emergency update from the shared upgrade config,
 * which has to be set before Compose runs. Compose reads the type for the texts, the close button
 * and the escape action; the update button reads it again when pressed. ClosePopup sets
 * didDismissUpgradePopup, for which the loading step waits, so a popup that can't be closed holds
 * the start.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Says that there is a newer version. The start goes on when it closes; where this version must not be played any more, it doesn't.</summary>
public sealed class VersionUpdatePopup : Popup
{
    /// <summary>Belongs to the build: no table can move it.</summary>
    private const string EmergencyPage = "https://rackmoor.example/download";

    private readonly UpgradeVariables upgrade = UpgradeVariables.Instance;
    private readonly StoreLinksConfigurationObserver storeLinks = DataAsset.Load(new StoreLinksConfigurationObserver { entityKey = "default" });

    private AppUpgrade.Type UpgradeType => upgrade.appUpgradeConfig.Value?.UpgradeType ?? AppUpgrade.Type.None;

    /// <summary>
    /// A missing config counts as None and may close. Forced and Emergency get neither a close
    /// button nor an escape action.
    /// </summary>
    private bool MayClose => UpgradeType is not (AppUpgrade.Type.Forced or AppUpgrade.Type.Emergency);

    public static SceneNode Compose()
    {
        var popup = new VersionUpdatePopup();
        var text = new Label { Text = popup.Say(LocalizationKeys.VERSION_UPDATE_POPUP_TEXT, "Please update the game to go on playing."), Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 22 };
        var panel = Panel.Create(
            popup.Say(LocalizationKeys.VERSION_UPGRADE_POPUP_TITLE, "New version"),
            popup.MayClose ? popup.ClosePopup : null,
            Place.Centre(680, 480),
            new SceneNode("Rack", Place.Centre(150, 150, 0, 100)) { new Image { Picture = Icons.Rack } },
            new SceneNode("Text", Place.Centre(560, 90, 0, -34)) { text },
            GameButton.Create(popup.Say(LocalizationKeys.VERSION_UPGRADE_BUTTON, "Update"), ButtonColor.Green, popup.OnUpdateButtonPressed, Place.Centre(290, 92, 0, -140)));
        if (popup.MayClose)
        {
            panel.Add(new EscapeAction(StateIdentifier.VersionUpdatePopupState, popup.ClosePopup));
        }

        return PopupScreen.Create(popup, panel);
    }

    public override void ClosePopup()
    {
        ClosePopup(null, FadeDuration);
        // Ends the wait of the loading coroutine at its next check.
        upgrade.didDismissUpgradePopup.Value = true;
    }

    /// <summary>
    /// An emergency opens the constant page, so this path needs no entry from the link table.
    /// </summary>
    public void OnUpdateButtonPressed() => UrlOpener.Open(UpgradeType == AppUpgrade.Type.Emergency ? EmergencyPage : storeLinks.Entity.Appstore).ReportErrors();

    /// <summary>In an emergency no language is loaded yet.</summary>
    private string Say(LocalizedKey key, string plainly) => UpgradeType == AppUpgrade.Type.Emergency ? plainly : key.Localize();
}
