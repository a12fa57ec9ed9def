namespace Rackmoor;

/// <summary>How the opening of a reward box looks.</summary>
public sealed class OpenBoxAnimationSettings
{
    public string ribbonTitle = "";
    public string ribbonSubTitle = "";

    public void SetTitleAndSubtitle(string title, string subtitle) => (ribbonTitle, ribbonSubTitle) = (title, subtitle);
}
