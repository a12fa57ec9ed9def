namespace Rackmoor;

/// <summary>Clouds that close over the map while another part of it loads. Each one is shown and hidden once.</summary>
public sealed class LoadingScreen : SceneComponent
{
    /// <summary>Over the map and its popups, below the black.</summary>
    private const int SortingOrder = 800;

    public required LoadingText loadingText;
    public required Image clouds;
    public float fadeTime = 0.5f;

    /// <summary>Makes one that waits to be shown.</summary>
    public static LoadingScreen Create()
    {
        var text = LoadingText.Create(TextStyles.Headline with { Size = 76 });
        var clouds = new Image { Picture = new CloudHaze(), Color = Color.White.WithAlpha(0) };
        var screen = new LoadingScreen { loadingText = text.GetComponent<LoadingText>()!, clouds = clouds };
        new SceneNode("Loading screen", Place.Fill())
        {
            new Canvas { SortingOrder = SortingOrder },
            new KVCanvasScaler(),
            screen,
            new SceneNode("Haze", Place.Fill()) { clouds },
            CloudCover.Create(() => clouds.Color.A * (2 - clouds.Color.A)),
            PassingClouds.Create(() => clouds.Color.A),
            text,
        }.Enter();
        return screen;
    }

    /// <param name="onComplete">Runs when nothing but clouds can be seen.</param>
    public void Show(Action? onComplete = null)
    {
        BlackOverlayService.Instance.FadeOut();
        clouds.FadeTo(1, fadeTime).Then(() =>
        {
            loadingText.Show();
            onComplete?.Invoke();
        });
    }

    /// <summary>Clears the view and destroys the screen.</summary>
    public void Hide()
    {
        BlackOverlayService.Instance.FadeIn();
        loadingText.Hide();
        clouds.FadeTo(0, fadeTime).WithDelay(fadeTime).Then(Node.Destroy);
    }

    protected override void OnDestroy() => clouds.KillTweens();
}
