namespace Rackmoor;

/// <summary>A heart that is red while the cue is one of the player's favourites.</summary>
public static class FavoriteToggle
{
    public static SceneNode Create(RectTransform place)
    {
        var (off, on) = (CreateHeart(Glyphs.Heart, Color.White.WithAlpha(0.75f)), CreateHeart(Icons.Heart, Color.White));
        return new("Favorite", place) { new NonDrawingGraphic(), new Toggle(), new KVToggle { objectOff = off, objectOn = on }, new ClickSound(), off, on };
    }

    private static SceneNode CreateHeart(Picture picture, Color color) => new("Heart", Place.Centre(44, 44)) { new Image { Picture = picture, Color = color, IsHitTarget = false } };
}
