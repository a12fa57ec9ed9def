using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Says what a click does, on dark glass that is as wide as the words: whatever lies behind them, they can be read.</summary>
public static class ClickHint
{
    private const float Margin = 24;

    /// <param name="words">What it says.</param>
    /// <param name="place">Its width follows the words.</param>
    /// <param name="group">Lets it come and go.</param>
    public static SceneNode Create(LocalizedKey words, RectTransform place, CanvasGroup group) => new("Hint", place)
    {
        group,
        new Image { Picture = new CounterPill(), IsHitTarget = false },
        new HorizontalLayout { Alignment = new(0.5f, 0.5f), Padding = new(Margin, Margin) },
        new ContentSizeFitter { FitWidth = true },
        new SceneNode("Words", Place.Centre(0, place.SizeDelta.Y)) { new Label { Style = TextStyles.Counter with { Size = 28 } }, new GTX_LocalizedKey(words), new ContentSizeFitter { FitWidth = true } },
    };
}
