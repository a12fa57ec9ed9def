namespace Rackmoor;

/// <summary>A short explanation above the thing that it explains.</summary>
public static class Tooltip
{
    public static SceneNode Create(string text, RectTransform place) => new("Tooltip", place)
    {
        new Image { Picture = new TooltipFace(), IsHitTarget = false },
        new SceneNode("Text", Place.Fill(12, 8, 12, 8)) { new Label { Text = text, Style = TextStyles.Body with { Size = 22, Color = Color.White }, Wraps = true, MinSize = 16 } },
    };
}
