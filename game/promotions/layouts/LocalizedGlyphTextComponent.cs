/*
 * Writes a localized text into its label and runs the inherited reload again when the language
 * changes.
 */
namespace Rackmoor;

/// <summary>Writes the text into the label beside it, in the player's language.</summary>
public sealed class LocalizedGlyphTextComponent : LocalizedTextComponent
{
    protected override void SetLocalizedComponentText(string text) => GetComponent<Label>()!.Text = PromoManager.LocalizationDelegate.GetLocalizedString(text);

    protected override void OnEnable()
    {
        base.OnEnable();
        var options = PlayerDataService.Instance.PlayerData.Options;
        options.OnLanguageChangedEvent += Reload;
        AtEnd(() => options.OnLanguageChangedEvent -= Reload);
    }

    private void Reload()
    {
        // Until a first reload has filled it there is only the default key, so a language change
        // has nothing to redo.
        if (IsReady)
        {
            ReloadComponentAsync().ReportErrors(this);
        }
    }
}
