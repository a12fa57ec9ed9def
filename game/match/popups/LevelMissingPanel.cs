using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Tells that a level's files are missing or broken. Its one button leads away from the empty table.</summary>
public static class LevelMissingPanel
{
    public static PopupBlueprint<Popup> CreateBlueprint(Command away) => new(StateIdentifier.DownloadFailedState, () =>
        PopupScreen.Create(new Popup(), Panel.Create(LocalizationKeys.DOWNLOAD_FAILED_TITLE, null, Place.Centre(640, 360),
            new SceneNode("Text", Place.Centre(520, 110, 0, 40)) { new Label { Text = LocalizationKeys.DOWNLOAD_FAILED_INFO.Localize(), Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 22 } },
            GameButton.Create(LocalizationKeys.DOWNLOAD_POPUP_OK, ButtonColor.Green, away.Execute, Place.Centre(300, 92, 0, -80)))));
}
