using Korvelin.Localization;

namespace Rackmoor;

/// <summary>
/// Tells that files are missing or broken. All ways lead away from an empty table; on the map one just goes on, unless other
/// content is to be put in place.
/// </summary>
public sealed class LevelMissingPopup : Popup
{
    public static SceneNode Compose()
    {
        var text = new Label { Text = LocalizationKeys.DOWNLOAD_FAILED_INFO.Localize(), Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 22 };
        var screen = PopupScreen.Create(new LevelMissingPopup(), Panel.Create(LocalizationKeys.DOWNLOAD_FAILED_TITLE, null, Place.Centre(640, 360),
            new SceneNode("Text", Place.Centre(520, 110, 0, 40)) { text },
            GameButton.Create(LocalizationKeys.DOWNLOAD_POPUP_OK, ButtonColor.Green, GoAway, Place.Centre(300, 92, 0, -80))));
        screen.Add(new EscapeAction(StateIdentifier.DownloadFailedState, GoAway));
        return screen;
    }

    private static void GoAway()
    {
        if (StateIdentifier.SagaMapState.IsOpen() && LevelCommands.Instance.leave is not CheckForContentUpdateAndLoadSceneCommand { LeadsToContentUpdate: true })
        {
            StateIdentifier.DownloadFailedState.Exit();
        }
        else
        {
            LevelCommands.Instance.leave.Execute();
        }
    }
}
