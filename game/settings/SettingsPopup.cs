/*
 * Builds the settings popup and keeps the text of its language button current. Compose makes the
 * popup object first, then fills a panel with the sound column, the controls column, the page
 * buttons and the foot, and hands both to PopupScreen. Composing the sound column stores the
 * language button's label in the popup, so this must be done before OnEnable writes to that label.
 * Rows are cards with a name on the left and a control on the right; the components put beside
 * them get the switches and choices handed over or look for them on their own node.
 */
using Korvelin.Localization;
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>The player's settings. Each holds at once, in the middle of a match too.</summary>
public sealed class SettingsPopup : Popup
{
    /// <summary>
    /// CreateRow gives this name to the node of a row's label, and Compose finds the labels again
    /// by it, so both must use the same one.
    /// </summary>
    private const string NameOfRow = "Name";
    /// <summary>
    /// The columns take 380 + 710 = 1090 of it; the other 98 are for the frame, a margin of 22 at
    /// either side and the gap between the columns.
    /// </summary>
    private const float Width = 1188;
    private const float RowHeight = 84;
    /// <summary>
    /// A row's height and a gap of 12.
    /// </summary>
    private const float RowStep = 96;
    private const float LeftWidth = 380;
    private const float RightWidth = 710;
    private const int Rows = 6;

    private Label changeLanguageText = null!;

    /// <summary>Only some desktops can show them.</summary>
    private static bool HasReminders => NotificationVariables.Instance.isSetupValid.Value;

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    public static SceneNode Compose()
    {
        var settings = new SettingsPopup();
        // ComposeSound and ComposePages need the popup itself, so it is made before the panel. The
        // height is 210 + 6 * 96 = 786.
        var panel = Panel.Create(SETTINGS_TITLE, settings.ClosePopup, Place.Centre(Width, 210 + Rows * RowStep), settings.ComposeSound(), ComposeControls(), settings.ComposePages(), ComposeFoot());
        // Searches the finished panel, so the names in both columns and in the foot are found
        // together.
        var names = panel.GetComponentsInChildren<Label>(includeInactive: true).Where(label => label.Node.name == NameOfRow);
        // Gives the names one common size, so that a long translation doesn't stand smaller than
        // its neighbours.
        panel.Add(new FontSizeEqualizer([.. names]) { minSize = 16, maxSize = TextStyles.Body.Size });
        return PopupScreen.Create(settings, panel);
    }

    /// <summary>Tells the language, and whether it is the system's.</summary>
    public void SetLanguageButtonText() => changeLanguageText.Text = LanguagePopup.GetName(Options.Language ?? "");

    protected override void OnEnable()
    {
        base.OnEnable();
        Options.OnLanguageChangedEvent += SetLanguageButtonText;
        AtEnd(() => Options.OnLanguageChangedEvent -= SetLanguageButtonText);
        // The event tells of later changes, so the present language is written here once.
        SetLanguageButtonText();
    }

    /// <summary>
    /// Not static, because CreateLanguageRow keeps a label in the popup.
    /// </summary>
    private SceneNode ComposeSound()
    {
        SceneNode music = CreateSwitch(), sounds = CreateSwitch();
        // The preview takes the place of rows 3 and 4: it begins at 3 * 96 = 288 and is 96 + 84 =
        // 180 high, so it ends at 468, and row 5 begins at 480.
        var left = new SceneNode("Sound", Place.At(0, 1, LeftWidth, Rows * RowStep, 22, -52))
        {
            new SettingsAudio { musicEnabledSwitch = music.GetComponent<KVSwitch>()!, soundFXEnabledSwitch = sounds.GetComponent<KVSwitch>()! },
            CreateRow(0, SETTINGS_MUSIC, music),
            CreateRow(1, SETTINGS_SOUND_EFFECTS, sounds),
            CreateLanguageRow(),
            PowerBarPreview.Create(Place.Top(RowStep + RowHeight, -3 * RowStep)),
        };
        if (HasReminders)
        {
            var reminders = CreateSwitch();
            // SettingsReminders looks for the switch on its own node, so it goes onto the switch
            // and not onto the row.
            reminders.Add(new SettingsReminders());
            left.Add(CreateRow(5, NOTIFICATIONS_TITLE, reminders));
        }

        return left;
    }

    private SceneNode CreateLanguageRow()
    {
        var button = GameButton.Create("Language", ButtonColor.Blue, StateIdentifier.LanguagePopupState.Enter, Place.At(1, 0.5f, 292, 58, -16));
        // Kept for SetLanguageButtonText, which overwrites the button's first text when the popup
        // is enabled.
        changeLanguageText = button.GetComponentInChildren<Label>(includeInactive: true)!;
        return Card.Create(CardFace.White, Place.Top(RowHeight, -2 * RowStep),
            new SceneNode("Globe", Place.At(0, 0.5f, 44, 44, 16)) { new Image { Picture = Glyphs.Globe, Color = ButtonColor.Blue } },
            button);
    }

    private static SceneNode ComposeControls()
    {
        // The controls are made ahead of the tree, because each is needed twice: its component by
        // SettingsControls, its node by a row.
        var tapToAim = CreateSwitch();
        var controls = CreateChoice(SETTINGS_CONTROLS_TYPE_CLASSIC, SETTINGS_CONTROLS_TYPE_NEW);
        var sensitivity = CreateChoice(SETTINGS_CUE_SENSITIVITY_SLOW, SETTINGS_CUE_SENSITIVITY_NORMAL, SETTINGS_CUE_SENSITIVITY_FAST);
        var location = CreateChoice(SETTINGS_POWER_BAR_LEFT, SETTINGS_POWER_BAR_RIGHT);
        var orientation = CreateChoice(SETTINGS_POWER_BAR_HORIZONTAL, SETTINGS_POWER_BAR_VERTICAL);
        // One and the same group sits on this node and is handed to SettingsControls, so what that
        // does to it concerns the whole column.
        var group = new CanvasGroup();
        return new("Controls", Place.At(1, 1, RightWidth, 5 * RowStep, -22, -52))
        {
            group,
            new SettingsControls
            {
                tapToAimEnabledSwitch = tapToAim.GetComponent<KVSwitch>()!,
                controlsSelection = controls.GetComponent<Choice>()!,
                cueSensitivity = sensitivity.GetComponent<Choice>()!,
                powerBarLocation = location.GetComponent<Choice>()!,
                powerBarOrientation = orientation.GetComponent<Choice>()!,
                controlsCanvasGroup = group,
            },
            CreateRow(0, SETTINGS_CONTROLS_TYPE_TITLE, controls),
            CreateRow(1, SETTINGS_TAP_TO_AIM, tapToAim),
            CreateRow(2, SETTINGS_CUE_SENSITIVITY, sensitivity),
            CreateRow(3, SETTINGS_POWER_BAR_LOCATION, location),
            CreateRow(4, SETTINGS_POWER_BAR_ORIENTATION, orientation),
        };
    }

    /// <summary>Beside the reminders, or in their place as well.</summary>
    private SceneNode ComposePages()
    {
        // The top is 52 + 5 * 96 = 532 down, level with the reminders in row 5 of the left column.
        // Without reminders the card spans both columns: the 44 are the margins of 22 at either
        // side.
        var place = Place.At(1, 1, HasReminders ? RightWidth : Width - (2 * PanelFrame.Border) - 44, RowHeight, -22, -52 - ((Rows - 1) * RowStep));
        return SettingsUserUtils.CreatePageButtons(this, place);
    }

    private static SceneNode ComposeFoot()
    {
        const float Row = 300;
        var fullScreen = CreateSwitch();
        fullScreen.Add(new SettingsFullScreen());
        // The card at the right end needs its 300 and a gap of 16. The full screen row then
        // shrinks from 710 to 394 and moves 316 to the left. Ads go first if both cards could be
        // shown.
        var taken = SettingsAds.IsNeeded || SettingsSocialAppleLogin.IsOffered ? Row + 16 : 0;
        return new("Foot", Place.Bottom(RowHeight, 32))
        {
            SettingsUserUtils.CreateMoreButton(Place.At(0, 0.5f, LeftWidth, RowHeight, 22)),
            CreateRow(Place.At(1, 0.5f, RightWidth - taken, RowHeight, -22 - taken), SETTINGS_FULL_SCREEN, fullScreen),
            SettingsAds.IsNeeded ? SettingsAds.Create(Place.At(1, 0.5f, Row, RowHeight, -22)) : SettingsSocialAppleLogin.Create(Place.At(1, 0.5f, Row, RowHeight, -22)),
        };
    }

    private static SceneNode CreateSwitch() => KVSwitch.Create(false, place: Place.At(1, 0.5f, 88, 44, -22));

    private static SceneNode CreateChoice(params ReadOnlySpan<LocalizedKey> options) => Choice.Create(Place.At(1, 0.5f, 360, 54, -18), options);

    /// <summary>
    /// Rows count from 0 at the top: row 2 hangs 2 * 96 = 192 below the column's upper edge.
    /// </summary>
    private static SceneNode CreateRow(int row, LocalizedKey name, SceneNode control) => CreateRow(Place.Top(RowHeight, -row * RowStep), name, control);

    /// <summary>
    /// The name ends 34 before the control's width is reached: 122 from the right edge for a switch
    /// of 88, 394 for a choice of 360. The control must therefore have its size before it comes
    /// here.
    /// </summary>
    private static SceneNode CreateRow(RectTransform place, LocalizedKey name, SceneNode control)
    {
        var label = new Label { Style = TextStyles.Body, Align = TextAlign.Left, MinSize = 16 };
        return Card.Create(CardFace.White, place,
            new SceneNode(NameOfRow, Place.Fill(24, right: control.Rect.SizeDelta.X + 34)) { label, new GTX_LocalizedKey(name) },
            control);
    }
}
