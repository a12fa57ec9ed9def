using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How the <see cref="LevelInfoPopup"/> is composed.</summary>
public static class LevelInfoPanel
{
    /// <param name="enterLevel">Starts the level; by then it is the current one.</param>
    public static PopupBlueprint<LevelInfoPopup> CreateBlueprint(Command enterLevel) =>
        new(StateIdentifier.InfoPopupState, () => Compose(enterLevel));

    private static SceneNode Compose(Command enterLevel)
    {
        var difficulty = new Label { Style = TextStyles.OnRibbon(ButtonColor.Purple, 30), MinSize = 18 };
        var difficultyBand = new SceneNode("Difficulty", Place.At(0.5f, 1, 230, 48, 0, -249))
        {
            new Image { Picture = new RibbonBand(ButtonColor.Purple) },
            new SceneNode("Text", Place.Fill(12, 0, 12)) { difficulty },
        };
        var stars = StarRow.Create(Place.At(0.5f, 1, 500, 200, 0, -47));
        var rules = new SceneNode("Rules", Place.Fill(10, 0, 10)) { new HorizontalLayout { Alignment = new(0.5f, 0.5f), Spacing = 8 } };
        LevelInfoPopup? popup = null;
        var panel = Panel.Create("", () => popup!.ClosePopup(), Place.Centre(640, LevelInfoPopup.Height, 0, -20));
        popup = new LevelInfoPopup
        {
            levelName = Panel.GetTitle(panel),
            difficultyLabel = difficulty,
            difficultyBackground = difficultyBand,
            stars = stars.GetComponent<StarRow>()!,
            rulesPanel = rules,
            panel = panel.Rect,
            enterLevel = enterLevel,
        };
        var play = GameButton.Create(LocalizationKeys.INFO_PLAY, ButtonColor.Green, popup.OnPlayButtonClicked, Place.At(0.5f, 0, 300, 104, 0, 39));
        play.Add(new KVShinyMaterialManipulator { animation = new() { ShouldLoop = true, LoopDelay = 1.5f } });
        panel.FindChild("Paper")!.Add([stars, difficultyBand, Card.Create(Place.At(0.5f, 0, 560, 178, 0, 168), rules), play]);
        return PopupScreen.Create(popup, panel);
    }
}
