namespace Korvelin.Localization;

/// <summary>Keeps the label beside it in the player's language.</summary>
public sealed class LocalizedText : SceneComponent
{
    private string? localizationKey;
    private bool started;

    /// <summary>Gets the text each time it is written.</summary>
    public event Action<string>? OnTextUpdated;

    /// <summary>Without a key the component is off.</summary>
    public string? LocalizationKey
    {
        get => localizationKey;
        set
        {
            var isSet = !string.IsNullOrEmpty(value);
            if (value == localizationKey && Enabled == isSet)
            {
                return;
            }

            localizationKey = value;
            Enabled = isSet;
            UpdateText();
        }
    }

    /// <summary>Setting it shows this text in every language, until a key is set again.</summary>
    public string? Text
    {
        get => GetComponent<Label>()?.Text;
        set
        {
            LocalizationKey = null;
            SetComponentText(value ?? "");
        }
    }

    public void UpdateText()
    {
        if (!string.IsNullOrEmpty(localizationKey) && started && IsActiveAndEnabled)
        {
            var text = LocalizationService.GetLocalizedText(localizationKey);
            SetComponentText(text);
            OnTextUpdated?.Invoke(text);
        }
    }

    public void SetComponentText(string text) => GetComponent<Label>()?.Text = text;

    public void OnLanguageUpdated(string language) => UpdateText();

    protected override void OnWake() => Enabled &= !string.IsNullOrEmpty(localizationKey);

    protected override void OnEnable()
    {
        LocalizationService.LanguageUpdated += OnLanguageUpdated;
        AtEnd(() => LocalizationService.LanguageUpdated -= OnLanguageUpdated);
        UpdateText();
    }

    protected override void OnStart()
    {
        started = true;
        UpdateText();
    }
}
