/*
 * Builds a settings popup of two columns, opened through the blueprint from CreateBlueprint.
 * Compose puts both columns into a panel, titles its ribbon and hands it to PopupScreen together
 * with the popup. The sound column has two switches above a preview of the power bar, the controls
 * column has five rows. The popup keeps no state of its own: SettingsAudio and SettingsControls
 * are handed the switches and choices they work with.
 */
using Korvelin.Localization;
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>The player's settings. Each holds at once, in the middle of a match too.</summary>
public sealed class SettingsPopup : Popup
{
    private const float RowHeight = 84;
    /// <summary>
    /// A row's height and a gap of 12.
    /// </summary>
    private const float RowStep = 96;
    private const float LeftWidth = 400;
    private const float RightWidth = 690;

    public static PopupBlueprint<SettingsPopup> CreateBlueprint() => new(StateIdentifier.SettingsState, Compose);

    private static SceneNode Compose()
    {
        var settings = new SettingsPopup();
        var panel = Panel.Create("", settings.ClosePopup, Place.Centre(1188, 594), ComposeSound(), ComposeControls());
        // The panel is made with an empty title; the key on the ribbon's label supplies the words.
        // This relies on the panel having a node named "Ribbon".
        panel.FindChild("Ribbon")!.GetComponentInChildren<Label>(includeInactive: true)!.Node.Add(new GTX_LocalizedKey(SETTINGS_TITLE));
        return PopupScreen.Create(settings, panel);
    }

    private static SceneNode ComposeSound()
    {
        SceneNode music = CreateSwitch(), sounds = CreateSwitch();
        // The preview fills the place of rows 2 to 4: it starts at 2 * 96 = 192 and is 192 + 84 =
        // 276 high, so it ends at 468, level with the last row of controls.
        return new("Sound", Place.At(0, 1, LeftWidth, 5 * RowStep, 22, -52))
        {
            new SettingsAudio { musicEnabledSwitch = music.GetComponent<KVSwitch>()!, soundFXEnabledSwitch = sounds.GetComponent<KVSwitch>()! },
            CreateRow(0, SETTINGS_MUSIC, music),
            CreateRow(1, SETTINGS_SOUND_EFFECTS, sounds),
            PowerBarPreview.Create(Place.At(0, 1, LeftWidth, 2 * RowStep + RowHeight, y: -2 * RowStep)),
        };
    }

    private static SceneNode ComposeControls()
    {
        // The controls are made before the tree, because SettingsControls needs their components
        // and the rows need their nodes.
        var tapToAim = CreateSwitch();
        var controls = CreateChoice(SETTINGS_CONTROLS_TYPE_CLASSIC, SETTINGS_CONTROLS_TYPE_NEW);
        var sensitivity = CreateChoice(SETTINGS_CUE_SENSITIVITY_SLOW, SETTINGS_CUE_SENSITIVITY_NORMAL, SETTINGS_CUE_SENSITIVITY_FAST);
        var location = CreateChoice(SETTINGS_POWER_BAR_LEFT, SETTINGS_POWER_BAR_RIGHT);
        var orientation = CreateChoice(SETTINGS_POWER_BAR_HORIZONTAL, SETTINGS_POWER_BAR_VERTICAL);
        // The same group is put on the column's node and given to SettingsControls, so it covers
        // all five rows.
        var group = new CanvasGroup();
        var node = new SceneNode("Controls", Place.At(1, 1, RightWidth, 5 * RowStep, -22, -52))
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
        // Must follow the building of the node, as it goes through the finished rows. It expects a
        // "Name" with a label in every child, so a child without one would make it fail. The names
        // of the sound column aren't part of this and keep their own size.
        node.Add(new FontSizeEqualizer([.. node.Children.Select(row => row.FindChild("Name")!.GetComponent<Label>()!)]) { minSize = 16, maxSize = TextStyles.Body.Size });
        return node;
    }

    private static SceneNode CreateSwitch() => KVSwitch.Create(false, place: Place.At(1, 0.5f, 88, 44, -22));

    private static SceneNode CreateChoice(params ReadOnlySpan<LocalizedKey> options) => Choice.Create(Place.At(1, 0.5f, 380, 54, -18), options);

    /// <summary>
    /// The name's right margin is the control's width and 34: 122 for a switch of 88, 414 for a
    /// choice of 380. Rows count from 0, so row 3 hangs 288 below the top.
    /// </summary>
    private static SceneNode CreateRow(int row, LocalizedKey name, SceneNode control)
    {
        var label = new Label { Style = TextStyles.Body, Align = TextAlign.Left, MinSize = 16 };
        return Card.Create(CardFace.White, Place.Top(RowHeight, -row * RowStep),
            new SceneNode("Name", Place.Fill(24, right: control.Rect.SizeDelta.X + 34)) { label, new GTX_LocalizedKey(name) },
            control);
    }
}
