using Korvelin.Configuration;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Lets the player choose the game's language, or that it follows the system's.</summary>
public sealed class LanguagePopup : Popup
{
    /// <summary>Stands for the system's language in the player's options.</summary>
    private const string SystemLanguage = "";

    private readonly ToggleGroup toggleGroup = new();
    private readonly SceneNode list = new("Languages", Place.Fill(48, 140, 48, 52)) { new GridLayout { Columns = 2, CellSize = new(394, 68), Spacing = new(12, 10) } };

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    public static SceneNode Compose()
    {
        var popup = new LanguagePopup();
        var confirm = GameButton.Create(LocalizationKeys.LANGUAGE_CONFIRM, ButtonColor.Green, () => popup.OnConfirmClicked().ReportErrors(popup), Place.At(0.5f, 0, 260, 92, 0, 32));
        popup.list.Add(popup.toggleGroup);
        return PopupScreen.Create(popup, Panel.Create(LocalizationKeys.LANGUAGE_TITLE, popup.ClosePopup, Place.Centre(896, 792), popup.list, confirm));
    }

    /// <summary>As its speakers call it.</summary>
    /// <param name="code">Empty for the system's language.</param>
    public static string GetName(string code)
    {
        var languages = ConfigurationService.Get<Languages>();
        if (languages.TryGetValue(code, out var language))
        {
            return language.LanguageName;
        }

        var system = DefaultLocalizationService.GetDefaultLanguageCode(new LanguageBuilderFromFetchable { LocalizedLanguages = languages.Keys });
        return LocalizationKeys.LANGUAGE_SYSTEM_LANGUAGE.FormatLocalized((languages.GetValueOrDefault(system) ?? languages[LocalizationUtils.English]).LanguageName);
    }

    protected override void OnStart()
    {
        // One that the game no longer speaks gives way to the system's, as in the settings.
        var codes = ConfigurationService.Get<Languages>().Keys;
        var chosen = Options.Language is { } own && codes.Contains(own) ? own : SystemLanguage;
        foreach (var code in codes.Prepend(SystemLanguage))
        {
            list.Add(LanguageNode.Create(code, GetName(code), code == chosen, toggleGroup));
        }
    }

    /// <summary>A language that can't be loaded changes nothing: the player may choose another one.</summary>
    private async Task OnConfirmClicked()
    {
        var code = toggleGroup.Selected!.GetComponent<LanguageNode>()!.LanguageCode;
        SetInteractive(false);
        var result = await LocalizationService.ChangeLanguageAsync(code);
        SetInteractive(true);
        if (result.IsSuccessful)
        {
            Options.SetLanguage(code);
            ClosePopup();
        }
    }
}
