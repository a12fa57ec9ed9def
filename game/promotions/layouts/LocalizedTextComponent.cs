namespace Korvelin.PromoSystem;

/// <summary>A text of a card that the offer chooses by its key.</summary>
public abstract class LocalizedTextComponent : ReloadableComponent
{
    public string baseTag = "";

    /// <summary>Off: the key itself is the text.</summary>
    public bool localizeString = true;

    /// <summary>Stands around the text, in place of its {0}.</summary>
    public string formattedString = "";

    public void SetBaseTag(string value) => baseTag = value;

    public void SetFormattedString(string value) => formattedString = value;

    public override Task<bool> ReloadComponentAsync()
    {
        var texts = PromoManager.LocalizationDelegate;
        var text = localizeString ? texts.GetLocalizedString(baseTag) : baseTag;
        SetLocalizedComponentText(formattedString.Length > 0 ? texts.ReplaceString(formattedString, text) : text);
        IsReady = true;
        return Task.FromResult(true);
    }

    protected abstract void SetLocalizedComponentText(string text);
}
