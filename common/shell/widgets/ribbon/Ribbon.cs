namespace Rackmoor;

/// <summary>A ribbon with a title, as it hangs over a panel's upper edge.</summary>
public static class Ribbon
{
    /// <param name="title">The ribbon grows with it.</param>
    /// <param name="place">Where it hangs; its width is the least that it has.</param>
    public static SceneNode Create(string title, RectTransform place)
    {
        var size = MathF.Round(place.SizeDelta.Y * 0.59f);
        var label = new Label { Text = title, Style = TextStyles.OnRibbon(RibbonBand.Red.Color, size), MinSize = size / 2 };
        return new SceneNode("Ribbon", place)
        {
            new Image { Picture = RibbonBand.Red, IsHitTarget = false },
            new RibbonWidth(label, place.SizeDelta.X),
            new SceneNode("Title", Place.Fill(30, 0, 30, 0)) { label },
        };
    }
}
