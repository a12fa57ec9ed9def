/*
 * Clicks through the settings and compares each choice with the player's saved options, then
 * changes the language and goes on to the credits. Find reaches into the settings popup, while
 * FindButton and FindLanguage search the scene node of another state and give null until it is
 * there. Each step leaves the popups as the next one needs them, so their order matters.
 */
using Korvelin.Localization;
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The player's settings, changed while they are open.</summary>
public sealed class SettingsScene : TestScene
{
    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    protected override void Build()
    {
        var settings = StateIdentifier.SettingsState;
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        Add(IconButton.Create(Glyphs.Gear, ButtonColor.Blue, settings.Enter, Place.At(1, 0, 84, 84, -42, 32)));
        StateIdentifier.MainMenuState.Enter();

        LoadGame();
        Do("open the settings", settings.Enter);
        // Waits until the switch takes clicks, because the popup counts as open before that is
        // certain.
        Until("they are there", () => Popup.IsOpen(settings) && Find<SettingsAudio>().musicEnabledSwitch.IsOperable);
        Do("switch the music off", () => Player.Click(Find<SettingsAudio>().musicEnabledSwitch.Node));
        Check("it is off", () => !Options.MusicEnabled);
        Do("move the power bar to the right", () => Player.Click(Find<SettingsControls>().powerBarLocation.Toggles[1].Node));
        // The options store the index of the chosen toggle: Toggles[1] here, Toggles[0] for the
        // orientation and Toggles[2] for the sensitivity.
        Check("it is there", () => Options.PowerBarLocation == 1);
        Do("lay it down", () => Player.Click(Find<SettingsControls>().powerBarOrientation.Toggles[0].Node));
        Check("it lies", () => Options.PowerBarOrientation == 0);
        Do("aim fast", () => Player.Click(Find<SettingsControls>().cueSensitivity.Toggles[2].Node));
        Check("the cue turns fast", () => Options.CueSensitivity == 2);
        // Holds the language step back until no Choice is still moving.
        Until("everything stands still", () => !Popup.GetInstance<SettingsPopup>(settings)!.Node.GetComponentsInChildren<Choice>().Exists(Application.Tweens.IsTweening));

        var languages = StateIdentifier.LanguagePopupState;
        Do("click the language", () => Player.Click(Find<SettingsAudio>().Node.GetComponentsInChildren<Button>()[0].Node));
        // The pattern fails on null as well, so the step keeps waiting while the list isn't built
        // yet.
        Until("there is a list", () => languages.IsOpen() && FindLanguage("Deutsch") is { IsOperable: true });
        Do("choose German", () => Player.Click(FindLanguage("Deutsch")!.Node));
        // The button is found by its localization key, which is its node's name, so the language
        // shown on it doesn't matter.
        Do("confirm it", () => Player.Click(languages.StateSceneNode!.GetComponentsInChildren<Button>().First(button => button.Node.name == LocalizationKeys.LANGUAGE_CONFIRM.Key).Node));
        // Asks for the closed list, the translated title and the saved code together, so that
        // neither a change of text alone nor of data alone passes.
        Until("the settings are German", () => !languages.IsOpen() && Panel.GetTitle(Popup.GetInstance<SettingsPopup>(settings)!.content!.Node.FindChild("Panel")!).Text == "Einstellungen" && Options.Language == "de");

        var credits = StateIdentifier.CreditsState;
        var more = StateIdentifier.MoreSettingsState;
        Do("look for more", () => Player.Click(FindButton(settings, LocalizationKeys.SETTINGS_MORE)!.Node));
        Until("it is there", () => FindButton(more, LocalizationKeys.SETTINGS_CREDITS) is { IsOperable: true });
        Do("ask who made the pictures", () => Player.Click(FindButton(more, LocalizationKeys.SETTINGS_CREDITS)!.Node));
        Until("they are there", () => credits.StateSceneNode?.GetComponentInChildren<Button>() is { IsOperable: true });
        Check("they are named", () => credits.StateSceneNode!.GetComponentsInChildren<Label>().Exists(label => label.Text.Contains("game-icons.net", StringComparison.Ordinal)));

        // Gives null both when the state has no scene node and when no button bears the key.
        static Button? FindButton(StateIdentifier state, LocalizedKey word) => state.StateSceneNode?.GetComponentsInChildren<Button>().Find(button => button.Node.name == word.Key);

        Toggle? FindLanguage(string name) => languages.StateSceneNode?.GetComponentsInChildren<Toggle>().Find(toggle => toggle.Node.name == name);

        // Searches anew on each call, and needs the settings popup to be open.
        T Find<T>() where T : class => Popup.GetInstance<SettingsPopup>(settings)!.Node.GetComponentInChildren<T>()!;
    }
}
