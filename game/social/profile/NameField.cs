using Korvelin.Localization;

namespace Rackmoor;

/// <summary>A white field for a name.</summary>
internal static class NameField
{
    private const float Margin = 24;

    private static readonly TextStyle Name = TextStyles.Body with { Font = "heading", Size = 40 };

    /// <summary>For the count of letters.</summary>
    private const float LimitWidth = 86;

    /// <param name="place">Where it lies.</param>
    /// <param name="limit">Says how many letters there are, and may be.</param>
    public static SceneNode Create(RectTransform place, Label limit)
    {
        var (text, hint) = (new Label { Style = Name, Align = TextAlign.Left }, new Label { Style = Name with { Color = Color.Hex("#A9B9DC") }, Align = TextAlign.Left });
        return new("Field", place)
        {
            new Image { Picture = CardFace.White },
            new RectMask(),
            new TextField { Label = text, Placeholder = hint },
            new SceneNode("Hint", Place.Fill(Margin, 0, Margin + LimitWidth)) { hint, new GTX_LocalizedKey(LocalizationKeys.FTUE_PICK_NAME_INPUT_FIELD_PLACEHOLDER) },
            new SceneNode("Text", Place.Fill(Margin, 0, Margin + LimitWidth)) { text },
            new SceneNode("Limit", Place.At(1, 0.5f, LimitWidth, 40, -Margin + 6)) { limit },
        };
    }
}
