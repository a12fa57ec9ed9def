/*
 * Builds the menu of a match and slides it in and out. The blueprint calls Compose, which makes a
 * button for each command it was given and stores the panel's rectangle and title label, both
 * needed before the menu can be shown. ShowPopup writes the level and slides the panel in;
 * ClosePopup slides it out and lets the base class close the popup when the slide is done.
 * isSlidingOut marks the time between.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The menu of a match. It slides in from the side.</summary>
public sealed class InGameMenuPopup : Popup
{
    private const float RowHeight = 116;

    public float animationDuration = 0.25f;

    private RectTransform menuPanelRoot = null!;
    private Label title = null!;
    private bool isSlidingOut;

    /// <summary>
    /// Half the screen and half the panel bring the panel just past the edge, and 100 more take it
    /// clear: 1920 and 560 give 1240 + 100 = 1340. It is measured at each use, so it follows the
    /// screen's size.
    /// </summary>
    private float HiddenX => (Node.Rect.Rect.Width + menuPanelRoot.Rect.Width) / 2 + 100;

    /// <param name="replayLevel">Starts the level again.</param>
    /// <param name="settings">Opens over the table in the menu's place. Without it there is no button for it.</param>
    /// <param name="leaveLevel">Without it there is no button for it.</param>
    public static PopupBlueprint<InGameMenuPopup> CreateBlueprint(Command replayLevel, PopupBlueprint? settings = null, Command? leaveLevel = null) =>
        new(StateIdentifier.InGameMenuState, () => Compose(replayLevel, settings, leaveLevel)) { UseCacheSystem = true };

    public override void ShowPopup()
    {
        // Read at each showing, not in Compose, so that a menu used again shows the present level.
        var level = PlayerDataService.Instance.PlayerData.Profile.DisplayCurrentLevelNumber;
        title.Text = LocalizationKeys.SAGAMAP_LEVEL_NAME.FormatLocalized(level);
        ShowPopup(null, FadeDuration);
        // Puts the panel outside first, since the slide starts from wherever it stands.
        menuPanelRoot.AnchoredPosition = menuPanelRoot.AnchoredPosition with { X = HiddenX };
        SlideIn();
    }

    public override void ClosePopup()
    {
        // A second close during the slide does nothing, so the base class isn't asked to close
        // twice.
        if (!isSlidingOut)
        {
            isSlidingOut = true;
            SetInteractive(false);
            SlideTo(HiddenX).Then(base.ClosePopup);
        }
    }

    protected internal override void ShowAgain()
    {
        base.ShowAgain();
        SlideIn();
    }

    private static SceneNode Compose(Command replayLevel, PopupBlueprint? settings, Command? leaveLevel)
    {
        var menu = new InGameMenuPopup();
        var rows = new List<SceneNode>();
        // Without an action the button just closes the menu.
        AddRow(LocalizationKeys.INGAME_MENU_CLOSE, ButtonColor.Green, null);
        AddRow(LocalizationKeys.INGAME_MENU_RESTART, ButtonColor.Blue, replayLevel.Execute);
        if (settings is not null)
        {
            AddRow(LocalizationKeys.INGAME_MENU_OPTIONS, ButtonColor.Orange, settings.Open);
        }

        if (leaveLevel is not null)
        {
            AddRow(LocalizationKeys.INGAME_MENU_LEAVE, ButtonColor.Red, leaveLevel.Execute);
        }

        // Comes after the rows, because their number gives the height: 382 for two, 614 for four.
        var panel = Panel.Create("", menu.ClosePopup, Place.Centre(560, 150 + rows.Count * RowHeight), [.. rows]);
        menu.menuPanelRoot = panel.Rect;
        menu.title = panel.FindChild("Ribbon")!.GetComponentInChildren<Label>()!;
        return PopupScreen.Create(menu, panel);

        void AddRow(LocalizedKey text, Color color, Action? action)
        {
            // The count is taken before the row is added: the first hangs at -74, the second at
            // -190.
            var place = Place.At(0.5f, 1, 400, 92, 0, -74 - rows.Count * RowHeight);
            var row = GameButton.Create(text.Key, color, () => menu.Choose(action), place);
            row.GetComponentInChildren<Label>()!.Node.Add(new GTX_LocalizedKey(text));
            rows.Add(row);
        }
    }

    private void Choose(Action? action)
    {
        // This just starts the slide, so the action runs at once, while the menu is still on its
        // way out.
        ClosePopup();
        action?.Invoke();
    }

    private void SlideIn()
    {
        // Lets the menu be closed again after it has come back.
        isSlidingOut = false;
        SlideTo(0);
    }

    private Tween SlideTo(float x)
    {
        // Ends a slide that is still running, or two would pull at the same position.
        menuPanelRoot.KillTweens();
        return menuPanelRoot.AnchoredMoveToX(x, animationDuration).WithEase(Ease.InOutCirc);
    }
}
