using Korvelin.Localization;

namespace Rackmoor;

/// <summary>
/// The clouds at an end of a tour. When the player flies on, more of them close over all that he sees, and stay where they
/// are on the screen while the map below them changes.
/// </summary>
public sealed class TourClouds : SceneComponent
{
    /// <summary>Of the clouds at the end, which reach a little over the map.</summary>
    private const int EndBanks = 6;
    private const float EndWidth = 270;
    private const float EndHeight = 1500;
    private const float EndReach = 60;
    private const float Mist = 6000;

    private static readonly Color Haze = Color.Hex("#D5DFFA");

    /// <summary>Seconds of each slide.</summary>
    public float animationTime = 1.2f;

    public required SceneNode newLevelsComingSoonText;

    /// <summary>What lies at the tour's end all the time.</summary>
    public required SceneNode end;

    /// <summary>What the player sees of the map.</summary>
    public required Func<Rect> getView;

    /// <summary>What the clouds hide when they are closed: nobody has to draw it then.</summary>
    public required CanvasGroup ground;

    private readonly RawImage haze = new() { IsHitTarget = false };
    private SceneNode? cover;
    private Tween? slide;
    private float closed;
    private (float Goal, Action? Complete) way;

    /// <summary>They come from far away: most of the slide's first part can't be seen.</summary>
    private float Coverage => MathF.Pow(closed, 0.3f);

    public float AnimationTime => animationTime / Speed;

    /// <summary>Changed on their way, they go on from where they are.</summary>
    public float Speed
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                if (slide is { IsActive: true })
                {
                    Slide(way.Goal, way.Complete);
                }
            }
        }
    } = 1;

    /// <summary>At the world's end they say that it goes on some day.</summary>
    public bool NewLevelsComingSoonEnabled
    {
        set => newLevelsComingSoonText.IsActive = value;
    }

    /// <summary>Before the world's first tour there is only the sea.</summary>
    public bool LiesAtEnd
    {
        set => end.IsActive = value;
    }

    /// <param name="side">-1 for the tour's start, 1 for its end.</param>
    /// <param name="getView">What the player sees of the map.</param>
    /// <param name="ground">What lies below the clouds.</param>
    public static SceneNode Create(int side, Func<Rect> getView, CanvasGroup ground)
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
        var end = ComposeEnd(side);
        return new(side < 0 ? "Clouds before the tour" : "Clouds behind the tour", Place.At(0, 0.5f, 0, 0))
        {
            end,
            text,
            new TourClouds { newLevelsComingSoonText = text, end = end, getView = getView, ground = ground },
        };
    }

    /// <summary>They close, and pass by while they are closed.</summary>
    /// <param name="onComplete">Runs when nothing else can be seen.</param>
    /// <param name="direction">The player's way: 1 to the next tour, -1 to the one before.</param>
    public void PlaySlideToMiddleAnim(Action? onComplete, int direction)
    {
        cover ??= Compose(direction).Enter(Node);
        cover.IsActive = true;

        // Over those at the other end.
        Node.SiblingIndex = int.MaxValue;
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
            new SceneNode("Mist", side < 0 ? Place.Fill(right: EndWidth * 3) : Place.Fill(left: EndWidth * 3)) { new RawImage { Color = Haze, IsHitTarget = false } },
        };
        for (var i = 0; i < EndBanks; i++)
        {
            // Their edges bulge towards the map, one behind the other. Two pictures serve all.
            var bank = new CloudBank(i % 2 == 0 ? CloudPuff.Middle : CloudPuff.Near, EndWidth, IsRight: side > 0, Seed: 7);
            var away = i * 0.95f * EndWidth + EndWidth - bank.Width;
            end.Add(new SceneNode("Bank", Place.At(edge, 0.5f, bank.Width, EndHeight, side * away)) { new Image { Picture = bank, IsHitTarget = false } });
        }

        return end;
    }

    private SceneNode Compose(int direction) => new("Cover", Place.Centre(0, 0))
    {
        new SceneNode("Haze", Place.Centre(0, 0)) { haze },
        CloudCover.Create(() => Coverage),
        PassingClouds.Create(() => Coverage, -direction),
    };

    private void Slide(float goal, Action? onComplete)
    {
        slide?.Kill();
        way = (goal, onComplete);
        slide = Tween.To(() => closed, share => closed = share, goal, AnimationTime).WithEase(Ease.InOutExpo).LinkedTo(this).Then(() => onComplete?.Invoke());
    }

    /// <summary>Also the clouds at the tour's ends, over which he flies.</summary>
    private void HideLand(bool isHidden)
    {
        var alpha = isHidden ? 0 : 1;
        if (ground.Alpha != alpha)
        {
            ground.Alpha = alpha;
            Node.Parent!.GetComponentsInChildren<TourClouds>().ForEach(clouds => clouds.end.GetOrAddComponent<CanvasGroup>().Alpha = alpha);
        }
    }

    private void Follow()
    {
        if (cover is { IsActive: true })
        {
            var view = getView();
            cover.Rect.SizeDelta = view.Size;
            cover.Rect.AnchoredPosition = view.Centre - Node.Rect.AnchoredPosition;
            HideLand(closed >= 1);
            haze.Color = Haze.WithAlpha(Math.Clamp(3 * Coverage - 2, 0, 1));
            haze.Node.Rect.SizeDelta = view.Size with { X = CloudCover.GetGap(Coverage, view.Size) };
        }
    }
}
