namespace Rackmoor;

/// <summary>How the opening of a reward box looks.</summary>
public sealed class OpenBoxAnimationSettings
{
    public string ribbonTitle = "";
    public string ribbonSubTitle = "";

    /// <summary>The player has taken what he was shown.</summary>
    public Action? callbackOnUserFinishCollect;

    public void SetTitleAndSubtitle(string title, string subtitle) => (ribbonTitle, ribbonSubTitle) = (title, subtitle);
}
