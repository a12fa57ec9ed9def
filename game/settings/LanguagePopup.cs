using Korvelin.Configuration;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Lets the player choose the game's language, or that it follows the system's.</summary>
public sealed class LanguagePopup : Popup
{
    /// <summary>Stands for the system's language in the player's options.</summary>
    private const string SystemLanguage = "";

    private readonly ToggleGroup toggleGroup = new();
    private readonly SceneNode scrollList = VerticalScrollList.Create(Place.Fill(30, 150, 30, 52), spacing: 12);

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    public static SceneNode Compose()
    {
        var popup = new LanguagePopup();
        var confirm = GameButton.Create(LocalizationKeys.LANGUAGE_CONFIRM, ButtonColor.Green, () => popup.OnConfirmClicked().ReportErrors(popup), Place.At(0.5f, 0, 260, 92, 0, 32));
        popup.scrollList.Add(popup.toggleGroup);
        return PopupScreen.Create(popup, Panel.Create(LocalizationKeys.LANGUAGE_TITLE, popup.ClosePopup, Place.Centre(600, 594), popup.scrollList, confirm));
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
        AddLanguageItem(SystemLanguage);
        foreach (var code in ConfigurationService.Get<Languages>().Keys)
        {
            AddLanguageItem(code);
        }
    }

    private void AddLanguageItem(string code) => scrollList.GetComponent<VerticalScrollList>()!.AddObject(
        LanguageNode.Create(code, GetName(code), code == (Options.Language ?? SystemLanguage), toggleGroup));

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
