using Korvelin.Localization;

namespace Rackmoor;

/// <summary>What the player sees while the game has no other screen. Its large pictures are files, since painting them would take longer than the loading.</summary>
internal static class LoadingPicture
{
    private const string Content = "Picture";
    private const float BarWidth = 560;

    /// <summary>Over the map and its popups, below the black.</summary>
    private const int OrderOfCover = 800;

    /// <summary>Hides at once what is to be loaded anew.</summary>
    public static SceneNode Cover()
    {
        var cover = Create(new() { Text = LocalizationKeys.LOADING.Localize() }, out _);
        cover.GetComponent<Canvas>()!.SortingOrder = OrderOfCover;
        return cover.Enter();
    }

    /// <param name="caption">Stands below the bar.</param>
    /// <param name="bar">How far it is.</param>
    public static SceneNode Create(Label caption, out ProgressBar bar)
    {
        var track = ProgressBar.Create(0, ProgressFill.Gold, Place.Centre(BarWidth, 36));
        bar = track.GetComponent<ProgressBar>()!;
        caption.Style = TextStyles.Heading(32, Color.White, Color.Hex("#0D3E9F"));
        caption.Wraps = true;
        return new("Loading", Place.Fill()) { new Canvas(), new KVCanvasScaler(), ComposePicture(caption, track, bar) };
    }

    /// <summary>Lets the next scene come behind the picture, which stays until that is ready.</summary>
    public static void Keep(SceneNode screen) => BlackOverlayService.Instance.Keep(screen.FindChild(Content)!);

    private static SceneNode ComposePicture(Label caption, SceneNode track, ProgressBar bar) =>
        new(Content, Place.Fill())
        {
            new PictureRelease(),
            new SceneNode("Sea", Place.Fill()) { new Image { Picture = new SeaPicture() } },
            new SceneNode("Rays", Place.Centre(1900, 1900, 0, 70)) { new Image { Picture = new SunRays() } },
            Show("map/cloud", Place.At(0, 1, 300, 300, -70, 70)),
            Show("map/cloud", Place.At(0, 1, 150, 150, 250, -10)),
            Show("map/cloud", Place.At(1, 1, 250, 250, 66, 46)),
            Show("map/whale", Place.At(0, 0.5f, 92, 92, 120, 40)),
            Show("map/sailboat", Place.At(1, 0.5f, 112, 112, -120, 70)),
            Show("loading/coast_left", Place.At(0, 0, 634, 472, -60, -60)),
            Show("loading/coast_right", Place.At(1, 0, 634, 406, 60, -60)),
            Show("loading/logo", Place.Centre(1166, 644, 8, 87)),
            new SceneNode("Bar", Place.At(0.5f, 0, BarWidth + 18, 54, 0, 139))
            {
                new Image { Picture = new GlassPlate() },
                track,
                new SceneNode("Ball", Place.At(0, 0.5f, 58, 58)) { new RollingBall(bar) },
                new SceneNode("Tip", Place.At(0.5f, 0, 1000, 50, 0, -61)) { caption },
            },
        };

    private static SceneNode Show(string picture, RectTransform place) =>
        new(picture, place) { new Image { Picture = new ImageFile($"{picture}.webp"), IsHitTarget = false } };

    /// <summary>In a large window the pictures take more memory than those of the match that follows.</summary>
    private sealed class PictureRelease : SceneComponent
    {
        protected override void OnDestroy()
        {
            foreach (var image in Node.GetComponentsInChildren<Image>(includeInactive: true))
            {
                Application.Pictures.Release(image.Picture!);
            }
        }
    }
}
