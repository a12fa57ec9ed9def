namespace Rackmoor;

/// <summary>A round button with a sign or an icon on it.</summary>
public static class IconButton
{
    public static SceneNode Create(Picture icon, Color color, Action? clicked = null, RectTransform? place = null)
    {
        place ??= Place.Centre(78, 78);
        var size = MathF.Round(place.SizeDelta.Y * 0.63f);
        return GameButton.Create("Button", new SceneNode("Icon", Place.Centre(size, size)) { new KVShinyImage { Picture = icon } }, color, isRound: true, clicked, place);
    }
}
