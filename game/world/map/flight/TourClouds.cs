using Korvelin.Localization;

namespace Rackmoor;

/// <summary>
/// The clouds at an end of a tour. When the player flies on, more of them close over all that he sees, and stay where they
/// are on the screen while the map below them changes.
/// </summary>
public sealed class TourClouds : SceneComponent
{
    /// <summary>Of the clouds at the end, which reach a little over the map.</summary>
    private const float EndWidth = 330;
    private const float EndHeight = 1500;
    private const float EndReach = 60;
    private const float Mist = 6000;

    /// <summary>Seconds of each slide.</summary>
    public float animationTime = 1.2f;

    public required SceneNode newLevelsComingSoonText;

    /// <summary>What the player sees of the map.</summary>
    public required Func<Rect> getView;

    private readonly Image haze = new() { Picture = new CloudHaze(), IsHitTarget = false };
    private SceneNode? cover;
    private Tween? slide;
    private float closed;

    public float AnimationTime => animationTime;

    /// <summary>At the world's end they say that it goes on some day.</summary>
    public bool NewLevelsComingSoonEnabled
    {
        set => newLevelsComingSoonText.IsActive = value;
    }

    /// <param name="side">-1 for the tour's start, 1 for its end.</param>
    /// <param name="getView">What the player sees of the map.</param>
    public static SceneNode Create(int side, Func<Rect> getView)
    {
        var text = new SceneNode("New levels coming soon", Place.Centre(250, 110, -170))
        {
            new Image { Picture = new CityPlate(), IsHitTarget = false },
            new SceneNode("Text", Place.Fill(18, 10, 18, 6))
            {
                new Label { Style = CityPlate.Lettering with { Size = 26 }, Wraps = true, MinSize = 16, IsHitTarget = false },
                new GTX_LocalizedKey(LocalizationKeys.SAGAMAP_NEW_LEVELS_COMING_SOON),
            },
        };
        text.IsActive = false;
        return new(side < 0 ? "Clouds before the tour" : "Clouds behind the tour", Place.At(0, 0.5f, 0, 0))
        {
            ComposeEnd(side),
            text,
            new TourClouds { newLevelsComingSoonText = text, getView = getView },
        };
    }

    /// <summary>They close, and pass by while they are closed.</summary>
    /// <param name="onComplete">Runs when nothing else can be seen.</param>
    /// <param name="direction">The player's way: 1 to the next tour, -1 to the one before.</param>
    public void PlaySlideToMiddleAnim(Action? onComplete, int direction)
    {
        cover ??= Compose(direction).Enter(Node);
        cover.IsActive = true;
        Follow();
        Slide(1, onComplete);
    }

    /// <summary>Back to where they came from: the view is free again.</summary>
    public void PlaySlideToPositionAnim(Action? onComplete) => Slide(0, () =>
    {
        cover?.IsActive = false;
        onComplete?.Invoke();
    });

    /// <summary>After the view has moved.</summary>
    protected override void OnLateUpdate() => Follow();

    /// <summary>Clouds along the map's end, and mist behind them, as far as any window looks.</summary>
    private static SceneNode ComposeEnd(int side)
    {
        var edge = side < 0 ? 1 : 0;
        var end = new SceneNode("End", new RectTransform { Pivot = new(edge, 0.5f), SizeDelta = new(Mist, EndHeight), AnchoredPosition = new(-side * EndReach, 0) })
        {
            new SceneNode("Mist", side < 0 ? Place.Fill(right: EndWidth / 2) : Place.Fill(left: EndWidth / 2)) { new RawImage { Color = Color.Hex("#D5DFFA"), IsHitTarget = false } },
        };
        foreach (var (puff, away) in new[] { (CloudPuff.Middle, 0), (CloudPuff.Near, 110f) })
        {
            // Its edge bulges towards the map.
            var bank = new CloudBank(puff, EndWidth, IsRight: side > 0, Seed: 7);
            end.Add(new SceneNode("Bank", Place.At(edge, 0.5f, bank.Width, EndHeight, side * (away + EndWidth - bank.Width))) { new Image { Picture = bank, IsHitTarget = false } });
        }

        return end;
    }

    private SceneNode Compose(int direction) => new("Cover", Place.Centre(0, 0))
    {
        new SceneNode("Haze", Place.Fill()) { haze },
        CloudCover.Create(() => closed),
        PassingClouds.Create(() => closed, -direction),
    };

    private void Slide(float goal, Action? onComplete)
    {
        slide?.Kill();
        slide = Tween.To(() => closed, share => closed = share, goal, animationTime).WithEase(Ease.InOutExpo).LinkedTo(this).Then(() => onComplete?.Invoke());
    }

    private void Follow()
    {
        if (cover is not null)
        {
            var view = getView();
            cover.Rect.SizeDelta = view.Size;
            cover.Rect.AnchoredPosition = view.Centre - Node.Rect.AnchoredPosition;
            haze.Color = Color.White.WithAlpha(Math.Clamp(3 * closed - 2, 0, 1));
        }
    }
}
