using static Korvelin.Localization.LocalizationService;

namespace Korvelin.Localization;

/// <summary>
/// Names a text. Bound to a label it keeps the label in the player's language. Copies know nothing of each other, so a
/// constant stays as it is when a copy of it is bound.
/// </summary>
public struct LocalizedKey(string key)
{
    private Label? textComponent;
    private FormatProvider? formatProvider;
    private LanguageUpdatedEventHandler? listener;

    /// <summary>Gives what stands for {0} in the text.</summary>
    public delegate object FormatProvider();

    public readonly string Key => key;

    /// <summary>The text in the player's language.</summary>
    public readonly string Localize() => formatProvider is null ? GetLocalizedText(key) : FormatLocalized(formatProvider());

    public readonly string FormatLocalized(params object[] args) => LocalizationUtils.Format(GetLocalizedText(key), key, args);

    public void Setup(Label? textComponent, FormatProvider? formatProvider)
    {
        SetFormatProvider(formatProvider);
        SetTextComponent(textComponent);
    }

    /// <summary>The label shows the text from now on, also in the next language. Null sets the last one free.</summary>
    public void SetTextComponent(Label? textComponent)
    {
        LanguageUpdated -= listener;
        this.textComponent = textComponent;
        listener = textComponent is null ? null : OnLanguageUpdated;
        LanguageUpdated += listener;
        UpdateTextComponent();
    }

    /// <summary>Shows with the next update of the label.</summary>
    public void SetFormatProvider(FormatProvider? formatProvider) => this.formatProvider = formatProvider;

    public readonly void UpdateTextComponent()
    {
        if (textComponent.Exists())
        {
            UpdateTextComponent(Localize());
        }
    }

    public readonly void UpdateTextComponent(string text)
    {
        if (textComponent.Exists())
        {
            textComponent.Text = text;
        }
    }

    public readonly void OnLanguageUpdated(string language) => UpdateTextComponent();
}
