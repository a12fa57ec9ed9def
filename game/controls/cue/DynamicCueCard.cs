using System.Numerics;

namespace Rackmoor;

/// <summary>A card that shows both ends of a cue: first as a shadow, then, once its picture is there, in its colours.</summary>
public sealed class DynamicCueCard : SceneComponent
{
    public required Image cueTip;
    public required Image cueBottom;

    /// <summary>How many units the card takes for one on the table.</summary>
    public float rectScale = 1;

    public float revealCueFadeDuration = 0.4f;

    private CueData? cueData;
    private Sprite? defaultCueSprite;
    private bool isLoaded;

    public static SceneNode Create(RectTransform place)
    {
        const float Edge = 2;
        var size = Math.Min(place.SizeDelta.X, place.SizeDelta.Y);
        var scale = size * 0.17f / CueData.SpriteSize.Y;
        var shadow = new Sprite(new CuePicture(CueColors.Classic), CueData.SpriteSize);
        var (tip, bottom) = (CreateImage(), CreateImage());
        return Card.Create(
            place,
            new SceneNode("Cue", Place.Fill(Edge, Edge, Edge, Edge))
            {
                new RectMask(),
                new DynamicCueCard { cueTip = tip, cueBottom = bottom, rectScale = scale },
                CreateEnd("Tip", tip, pivot: 1, new(size * 0.15f, size * 0.38f)),
                CreateEnd("Bottom", bottom, pivot: 0, new(-size * 0.15f, -size * 0.38f)),
            });

        Image CreateImage() => new() { Sprite = shadow, IsHitTarget = false };

        SceneNode CreateEnd(string name, Image image, float pivot, Vector2 end) =>
            new(name, new RectTransform { Pivot = new(pivot, 0.5f), SizeDelta = shadow.Size * scale, AnchoredPosition = end, LocalAngle = 45 }) { image };
    }

    public void SetCue(CueData newCue)
    {
        cueData = newCue;
        Reset();
        cueData.LoadSpriteAsync(Reveal);
    }

    protected override void OnWake() => defaultCueSprite = cueTip.Sprite;

    protected override void OnStart()
    {
        if (!isLoaded)
        {
            cueTip.Color = cueBottom.Color = Color.Black;
        }
    }

    protected override void OnDestroy() => Application.Tweens.Kill(this);

    private void Reset()
    {
        Application.Tweens.Kill(this, complete: true);
        cueTip.Sprite = cueBottom.Sprite = defaultCueSprite;
        cueTip.Color = cueBottom.Color = Color.Black;
    }

    private void Reveal(Sprite sprite)
    {
        if (!this.Exists() || !cueTip.Exists() || !cueBottom.Exists())
        {
            return;
        }

        cueTip.Sprite = cueBottom.Sprite = sprite;
        cueTip.Node.Rect.SizeDelta = cueBottom.Node.Rect.SizeDelta = sprite.Size * rectScale;
        new Sequence()
            .Append(cueTip.ColorTo(Color.White, revealCueFadeDuration))
            .Join(cueBottom.ColorTo(Color.White, revealCueFadeDuration))
            .WithId(this);
        isLoaded = true;
    }
}
