namespace Rackmoor;

/// <summary>A ribbon with a title, as it hangs over a panel's upper edge.</summary>
public static class Ribbon
{
    public static SceneNode Create(string title, RectTransform? place = null, RibbonBand? band = null)
    {
        place ??= Place.Centre(330, 78);
        band ??= RibbonBand.Red;
        var size = MathF.Round(place.SizeDelta.Y * 0.59f);
        return new SceneNode("Ribbon", place)
        {
            new Image { Picture = band, IsHitTarget = false },
            new SceneNode("Title", Place.Fill(20, 0, 20, 0))
            {
                new Label { Text = title, Style = TextStyles.OnRibbon(band.Color, size), MinSize = size / 2 },
            },
        };
    }
}
