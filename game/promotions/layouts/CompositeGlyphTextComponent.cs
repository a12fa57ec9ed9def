namespace Rackmoor;

/// <summary>Writes a text that stands in another one: "{0} for you" and "Three cues".</summary>
public sealed class CompositeGlyphTextComponent : LocalizedTextComponent
{
    public string compositeTag = "";

    public void SetCompositeTag(string value) => compositeTag = value;

    protected override void SetLocalizedComponentText(string text)
    {
        var texts = PromoManager.LocalizationDelegate;
        GetComponent<Label>()!.Text = texts.ReplaceString(localizeString ? texts.GetLocalizedString(compositeTag) : compositeTag, text);
    }
}
