namespace Rackmoor;

/// <summary>How the opening of a reward box looks.</summary>
public sealed class OpenBoxAnimationSettings
{
    /// <summary>The player opens it.</summary>
    public Action? callbackOnUserStartCollect;

    /// <summary>The player has seen what was in it.</summary>
    public Action? callbackOnUserFinishCollect;

    public bool fadeoutOnComplete;

    public bool showRibbon;

    public string ribbonTitle = "";

    public string ribbonSubTitle = "";

    /// <summary>The closed box; null for one that nobody knows.</summary>
    public Sprite? boxSprite;

    public Card[] cards = [];

    public bool IsCueBox => cards.Any(card => card.cueIdentifier is not null);

    public void SetTitleAndSubtitle(string? title, string? subtitle) => (ribbonTitle, ribbonSubTitle) = (title ?? "", subtitle ?? "");

    public override string ToString() => string.Join(
        '\n',
        $"Show Ribbon {showRibbon}",
        $"Ribbon Tittle {ribbonTitle}",
        $"Ribbon Subtittle {ribbonSubTitle}",
        $"Box Sprite {boxSprite?.Picture}",
        $"Cards {string.Join(',', cards)}");

    /// <summary>One thing that lies in a box.</summary>
    /// <param name="RewardVisualData">What the card says.</param>
    /// <param name="count">The card stands for so many; from 2 on it says so.</param>
    /// <param name="cueIdentifier">The product id of a cue; null for all else.</param>
    /// <param name="displayType">The kind of card.</param>
    public readonly record struct Card(
        RewardVisualData RewardVisualData,
        int count = 0,
        string? cueIdentifier = null,
        CardDisplayType displayType = CardDisplayType.CoinsAndConsumables)
    {
        public override string ToString() => $"{RewardVisualData.title} - {RewardVisualData.amount} Count:{count} -> {RewardVisualData.sprite?.Picture}";
    }
}

public enum CardDisplayType
{
    CoinsAndConsumables = 0,
    Cue = 1,
    AdsExtraCard = 2,
}
