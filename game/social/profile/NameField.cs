using Korvelin.Localization;

namespace Rackmoor;

/// <summary>A white field for a name.</summary>
internal static class NameField
{
    private const float Margin = 24;

    private static readonly TextStyle Name = TextStyles.Body with { Font = "heading", Size = 40 };

    public static SceneNode Create(RectTransform place)
    {
        var (text, hint) = (new Label { Style = Name, Align = TextAlign.Left }, new Label { Style = Name with { Color = Color.Hex("#A9B9DC") }, Align = TextAlign.Left });
        return new("Field", place)
        {
            new Image { Picture = CardFace.White },
            new RectMask(),
            new TextField { Label = text, Placeholder = hint },
            new SceneNode("Hint", Place.Fill(Margin, 0, Margin)) { hint, new GTX_LocalizedKey(LocalizationKeys.FTUE_PICK_NAME_INPUT_FIELD_PLACEHOLDER) },
            new SceneNode("Text", Place.Fill(Margin, 0, Margin)) { text },
        };
    }
}
