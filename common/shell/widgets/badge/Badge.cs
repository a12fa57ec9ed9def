namespace Rackmoor;

/// <summary>Says that something new waits, or how many; it sits on the corner of a button.</summary>
public static class Badge
{
    public static SceneNode Create(string text, RectTransform? place = null) => new("Badge", place ?? Place.At(1, 1, 32, 32, 6, 6))
    {
        new Image { Picture = new BadgeDot(ButtonColor.Red), IsHitTarget = false },
        new SceneNode("Text", Place.Fill()) { new Label { Text = text, Style = TextStyles.Counter with { Size = 20, Outline = null } } },
    };
}
