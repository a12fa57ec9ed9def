using CoreAds.API;
using CoreAds.Platforms.Desktop;

namespace Rackmoor.Scenes;

/// <summary>Films for test scenes: only the player's own game has them by itself.</summary>
public static class TestVideos
{
    /// <summary>To be called before the first screen opens.</summary>
    public static void Allow() => CoreAdsSDK.InstanceFactory = new CoreAdsInstanceFactory();

    /// <summary>The film that is on, or waits for its turn.</summary>
    public static FilmScreen? Film => Application.Scenes.FindAll<FilmScreen>().FirstOrDefault();

    public static Button? FindButton(StateIdentifier popup, string text) =>
        popup.StateSceneNode?.GetComponentsInChildren<Button>().Find(button => button.Node.GetComponentInChildren<Label>()?.Text.StartsWith(text, StringComparison.OrdinalIgnoreCase) ?? false);
}
