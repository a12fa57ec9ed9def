using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The game's first picture: its name, and how far the loading has come. Its large pictures are files, since painting them would take longer than the loading.</summary>
public static class LoadingScene
{
    public const string Name = "Loading";

    private const float BarWidth = 560;

    public static SceneTemplate CreateTemplate() => new(Name, () => Compose(StartUp.Instance.transition));

    /// <param name="loading">What the bar shows.</param>
    public static IEnumerable<SceneNode> Compose(SceneLoaderTransition loading)
    {
        return
        [
            new("Loading", Place.Fill())
            {
                new Canvas(),
                new KVCanvasScaler(),
                new EnterStateIdentifier(StateIdentifier.LoadingState),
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
                ComposeBar(loading),
                new SceneNode("Failure", Place.Fill()) { new LoadingFailure() },
            },
        ];
    }

    private static SceneNode ComposeBar(SceneLoaderTransition loading)
    {
        var track = ProgressBar.Create(0, ProgressFill.Gold, Place.Centre(BarWidth, 36));
        var tip = new Label { Style = TextStyles.Heading(32, Color.White, Color.Hex("#0D3E9F")), Wraps = true };
        var bar = new LoadingBar
        {
            backgroundToLoadingTransition = loading,
            bar = track.GetComponent<ProgressBar>()!,
            caption = tip,
            // A start takes about a second.
            smoothTime = 0.25f,
            maxSpeed = 4,
        };
        return new("Bar", Place.At(0.5f, 0, BarWidth + 18, 54, 0, 139))
        {
            new Image { Picture = new GlassPlate() },
            track,
            new SceneNode("Ball", Place.At(0, 0.5f, 58, 58)) { new RollingBall(bar.bar) },
            new SceneNode("Tip", Place.At(0.5f, 0, 1000, 50, 0, -61)) { tip },
            bar,
            new LoadingTips(bar),
        };
    }

    private static SceneNode Show(string picture, RectTransform place) =>
        new(picture, place) { new Image { Picture = new ImageFile($"{picture}.webp"), IsHitTarget = false } };

    /// <summary>The tips begin when there is a language to write them in.</summary>
    private sealed class LoadingTips(LoadingBar bar) : SceneComponent
    {
        protected override void OnEnable()
        {
            LocalizationService.LanguageUpdated += Show;
            Show(LocalizationService.CurrentLanguage);
        }

        protected override void OnDisable() => LocalizationService.LanguageUpdated -= Show;

        private void Show(string language) => bar.possibleCaptions = LocalizationKeys.LOADING_TIPS.Localize() is var tips && tips != LocalizationKeys.LOADING_TIPS.Key ? tips : "";
    }
}
