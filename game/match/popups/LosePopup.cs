using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Closes a lost match: the player is out of turns or has left it, and may try again.</summary>
public sealed class LosePopup : MatchResultPopup
{
    public required Label title;

    public static SceneNode Compose()
    {
        var (again, leave) = (LevelCommands.Instance.again, LevelCommands.Instance.leave);
        var invitation = new Label { Text = LocalizationKeys.LOSE_POPUP_SUBTITLE.Localize(), Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 22 };
        var panel = Panel.Create("", leave.Execute, Place.Centre(640, 500, 0, -10),
            new SceneNode("Balls", Place.Centre(190, 190, 0, 90)) { new Image { Picture = Icons.Rack } },
            new SceneNode("Text", Place.Centre(500, 90, 0, -52)) { invitation },
            GameButton.Create(LocalizationKeys.LOSE_POPUP_RETRY, ButtonColor.Green, again.Execute, Place.Centre(300, 96, 0, -150)));
        var screen = PopupScreen.Create(new LosePopup { title = Panel.GetTitle(panel) }, panel);
        screen.Add(new EscapeAction(StateIdentifier.LosePopupState, leave.Execute));
        return screen;
    }

    public override void ShowPopup()
    {
        title.Text = GameplayService.Instance.CurrentMatchState == MatchState.Quit
            ? LocalizationKeys.WIN_POPUP_SUBTITLE.FormatLocalized(Match.CurrentLevel.Name)
            : LocalizationKeys.LOSE_POPUP_TITLE.Localize();
        GameplayService.Instance.CurrentMatch?.SoundLoss();
        base.ShowPopup();
    }
}
