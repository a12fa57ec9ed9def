namespace Rackmoor;

/// <summary>How the cue looks, on the table and in the shop.</summary>
public sealed partial class CueData
{
    private Sprite? cachedSprite;

    public static void SetCueSpriteToImage(Sprite sprite, Image? image)
    {
        image?.Sprite = sprite;
        image?.GetComponent<AspectFitter>()?.AspectRatio = sprite.Size.X / sprite.Size.Y;
    }

    public void LoadAndShowCueSpriteOnImage(Image image) => LoadSpriteAsync(sprite => SetCueSpriteToImage(sprite, image));

    /// <summary>Cues are painted: the picture is there at once.</summary>
    public void LoadSpriteAsync(Action<Sprite>? onSpriteLoaded) => onSpriteLoaded?.Invoke(cachedSprite ??= new(new CuePicture(Colors, Pattern), SpriteSize));

    public void UnloadSprite() => cachedSprite = null;
}
