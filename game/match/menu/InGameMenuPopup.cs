using System.Numerics;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The menu of a match. It slides in from the side.</summary>
public sealed class InGameMenuPopup : Popup
{
    private const float Width = 440;
    private const float Margin = 40;
    private const float Gap = 16;

    /// <summary>From the rows to the panel's upper edge, where the ribbon lies.</summary>
    private const float Head = 106;

    public float animationDuration = 0.25f;

    private RectTransform menuPanelRoot = null!;
    private Label title = null!;
    private LocalizedKey titleKey = LocalizationKeys.SAGAMAP_LEVEL_NAME;
    private SceneNode rulesCard = null!;
    private float heightWithoutRules;
    private bool isSlidingOut;

    private float HiddenX => (Node.Rect.Rect.Width + menuPanelRoot.Rect.Width) / 2 + 100;

    public static SceneNode Compose()
    {
        var menu = new InGameMenuPopup();
        var rows = new List<SceneNode>();
        AddRow(LocalizationKeys.INGAME_MENU_CLOSE, Glyphs.Play, ButtonColor.Green, 100, null);
        AddRow(LocalizationKeys.INGAME_MENU_RESTART, Glyphs.Restart, ButtonColor.Blue, 76, new ReplayLevelScript().Execute);
        AddRow(LocalizationKeys.INGAME_MENU_OPTIONS, Glyphs.Gear, ButtonColor.Blue, 76, StateIdentifier.SettingsState.Enter);
        AddRow(LocalizationKeys.INGAME_MENU_LEAVE, Glyphs.Exit, ButtonColor.White, 76, new QuitMatchCommand().Execute);

        // They stand on the panel's foot: above them the rules take as much room as they need.
        var top = Margin;
        for (var i = rows.Count - 1; i >= 0; i--)
        {
            rows[i].Rect.AnchoredPosition = new(0, top);
            top += rows[i].Rect.SizeDelta.Y + Gap;
        }

        menu.rulesCard = Card.Create(Place.At(0.5f, 1, 470, 0, 0, -Margin - 12), RulesFiller.Create(Place.Fill(16, 10, 16, 10)));
        menu.heightWithoutRules = top + Head;
        var panel = Panel.Create("", menu.ClosePopup, Place.Centre(560, menu.heightWithoutRules), [menu.rulesCard, .. rows]);
        menu.menuPanelRoot = panel.Rect;
        menu.title = Panel.GetTitle(panel);
        return PopupScreen.Create(menu, panel);

        void AddRow(LocalizedKey text, Glyph sign, Color color, float height, Action? action)
        {
            var button = GameButton.Create(text, color, () => menu.Choose(action), Place.At(0.5f, 0, Width, height));
            var (size, letters) = (MathF.Round(height * 0.5f), Color.White);
            if (color == ButtonColor.White)
            {
                letters = ButtonColor.Red;
                button.GetComponent<ButtonLook>()!.Letters = letters;
            }

            // As much room at both sides: the words stand below each other.
            var word = button.FindChild("Text")!;
            (word.Rect.OffsetMin, word.Rect.OffsetMax) = (word.Rect.OffsetMin + new Vector2(size, 0), word.Rect.OffsetMax - new Vector2(size, 0));
            word.Add(new SceneNode("Sign", Place.At(0, 0.5f, size, size, -size - 6)) { new Image { Picture = sign, Color = letters, IsHitTarget = false } });
            rows.Add(button);
        }
    }

    public override void ShowPopup()
    {
        titleKey.Setup(title, () => Match.CurrentLevel.Name);
        ShowRules();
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

    protected override void OnDestroy()
    {
        base.OnDestroy();
        titleKey.SetTextComponent(null);
    }

    protected override void ShowAgain()
    {
        base.ShowAgain();
        SlideIn();
    }

    private void ShowRules()
    {
        var rules = rulesCard.GetComponentInChildren<RulesFiller>(includeInactive: true)!;
        rules.FillRules();
        rulesCard.IsActive = rules.Height > 0;
        rulesCard.Rect.SizeDelta = rulesCard.Rect.SizeDelta with { Y = rules.Height + 20 };
        menuPanelRoot.SizeDelta = menuPanelRoot.SizeDelta with { Y = heightWithoutRules + (rules.Height > 0 ? rules.Height + 28 : 0) };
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
