namespace Rackmoor;

/// <summary>A short explanation above the thing that it explains.</summary>
public static class Tooltip
{
    /// <param name="text">The explanation.</param>
    /// <param name="place">Where it lies.</param>
    /// <param name="pointAt">Where along its lower edge it points down.</param>
    public static SceneNode Create(string text, RectTransform place, float pointAt = 0.5f) => new("Tooltip", place)
    {
        new Image { Picture = new TooltipFace(pointAt), IsHitTarget = false },
        new SceneNode("Text", Place.Fill(16, 8, 16, 8)) { new Label { Text = text, Style = TextStyles.Body with { Size = 22, Color = Color.White }, Wraps = true, MinSize = 16 } },
    };
}
