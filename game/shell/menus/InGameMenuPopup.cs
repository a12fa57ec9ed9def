namespace Rackmoor;

/// <summary>The menu of a match. It slides in from the side.</summary>
public sealed class InGameMenuPopup : Popup
{
    private const float RowHeight = 116;

    public float animationDuration = 0.25f;

    private RectTransform menuPanelRoot = null!;
    private bool isSlidingOut;

    private float HiddenX => (Node.Rect.Rect.Width + menuPanelRoot.Rect.Width) / 2 + 100;

    /// <param name="replayLevel">Starts the level again.</param>
    /// <param name="settings">Opens over the table in the menu's place. Without it there is no button for it.</param>
    /// <param name="leaveLevel">Without it there is no button for it.</param>
    public static PopupBlueprint<InGameMenuPopup> CreateBlueprint(Command replayLevel, PopupBlueprint? settings = null, Command? leaveLevel = null) =>
        new(StateIdentifier.InGameMenuState, () => Compose(replayLevel, settings, leaveLevel)) { UseCacheSystem = true };

    public override void ShowPopup()
    {
        ShowPopup(null, FadeDuration);
        menuPanelRoot.AnchoredPosition = menuPanelRoot.AnchoredPosition with { X = HiddenX };
        SlideIn();
    }

    public override void ClosePopup()
    {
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
        AddRow("CONTINUE", ButtonColor.Green, null);
        AddRow("RESTART", ButtonColor.Blue, replayLevel.Execute);
        if (settings is not null)
        {
            AddRow("SETTINGS", ButtonColor.Orange, settings.Open);
        }

        if (leaveLevel is not null)
        {
            AddRow("LEAVE", ButtonColor.Red, leaveLevel.Execute);
        }

        var panel = Panel.Create("PAUSE", menu.ClosePopup, Place.Centre(560, 150 + rows.Count * RowHeight), [.. rows]);
        menu.menuPanelRoot = panel.Rect;
        return PopupScreen.Create(menu, panel);

        void AddRow(string text, Color color, Action? action) =>
            rows.Add(GameButton.Create(text, color, () => menu.Choose(action), Place.At(0.5f, 1, 400, 92, 0, -74 - rows.Count * RowHeight)));
    }

    private void Choose(Action? action)
    {
        ClosePopup();
        action?.Invoke();
    }

    private void SlideIn()
    {
        isSlidingOut = false;
        SlideTo(0);
    }

    private Tween SlideTo(float x)
    {
        menuPanelRoot.KillTweens();
        return menuPanelRoot.AnchoredMoveToX(x, animationDuration).WithEase(Ease.InOutCirc);
    }
}
