namespace Rackmoor;

/// <summary>Writes the text into the label beside it.</summary>
public sealed class LocalizedGlyphTextComponent : LocalizedTextComponent
{
    protected override void SetLocalizedComponentText(string text) => GetComponent<Label>()!.Text = PromoManager.LocalizationDelegate.GetLocalizedString(text);
}
