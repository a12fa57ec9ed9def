using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The game's first picture: its name, and how far the loading has come.</summary>
public static class LoadingScene
{
    public const string Name = "Loading";

    public static SceneTemplate CreateTemplate() => new(Name, () => Compose(StartUp.Instance.transition));

    /// <param name="loading">What the bar shows.</param>
    public static IEnumerable<SceneNode> Compose(SceneLoaderTransition loading)
    {
        // Who comes from there is still waiting for the same thing.
        var goesOn = SceneLoader.Instance?.currentScene.Value == ContentUpdateScene.Name;
        var tip = new Label();
        var screen = LoadingPicture.Create(tip, out var track);
        track.Value = goesOn ? ContentUpdateScene.ShareOfBar : 0;
        var bar = new LoadingBar
        {
            backgroundToLoadingTransition = loading,
            bar = track,
            caption = tip,
            // A start takes about a second.
            smoothTime = 0.25f,
            maxSpeed = 4,
        };
        screen.Add(new EnterStateIdentifier(StateIdentifier.LoadingState));
        screen.Add(bar);
        screen.Add(new LoadingTips(bar, goesOn ? LocalizationKeys.DLC_INSTALL_UPDATE_TEXT : LocalizationKeys.LOADING_TIPS));
        screen.Add(new SceneNode("Failure", Place.Fill()) { new LoadingFailure() });
        return [screen];
    }

    /// <summary>The tips begin when there is a language to write them in.</summary>
    private sealed class LoadingTips(LoadingBar bar, LocalizedKey key) : SceneComponent
    {
        protected override void OnEnable()
        {
            LocalizationService.LanguageUpdated += Show;
            Show(LocalizationService.CurrentLanguage);
        }

        protected override void OnDisable() => LocalizationService.LanguageUpdated -= Show;

        private void Show(string language) => bar.possibleCaptions = key.Localize() is var tips && tips != key.Key ? tips : "";
    }
}
