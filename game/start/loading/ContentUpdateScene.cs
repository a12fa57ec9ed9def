using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Shows that new content is being put in place. The loading scene follows, and looks the same.</summary>
public static class ContentUpdateScene
{
    public const string Name = "ContentUpdate";

    /// <summary>So much of the bar belongs to this scene. The rest is the loading scene's.</summary>
    public const float ShareOfBar = 0.4f;

    public static SceneTemplate CreateTemplate() => new(Name, Compose);

    public static IEnumerable<SceneNode> Compose()
    {
        var text = new Label();
        var screen = LoadingPicture.Create(text, out var bar);
        text.Node.Add(new GTX_LocalizedKey(LocalizationKeys.DLC_INSTALL_UPDATE_TEXT));
        screen.Add(new EnterStateIdentifier(StateIdentifier.ContentUpdateInstallationState));
        screen.Add(new Beginning(bar));
        return [screen];
    }

    private sealed class Beginning(ProgressBar bar) : SceneComponent
    {
        /// <summary>Whoever comes from a match comes behind a black screen.</summary>
        protected override void OnStart() => BlackOverlayService.Instance.FadeOut();

        protected override void OnUpdate() => bar.Value = Math.Min(ShareOfBar, bar.Value + ShareOfBar * Application.Time.DeltaTime / (float)ContentUpdateInstallOperation.LeastTime);
    }
}
