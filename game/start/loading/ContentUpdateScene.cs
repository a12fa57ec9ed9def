using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Shows that new content is being put in place. The loading scene follows, and looks the same.</summary>
public static class ContentUpdateScene
{
    public const string Name = "ContentUpdate";

    public static SceneTemplate CreateTemplate() => new(Name, Compose);

    public static IEnumerable<SceneNode> Compose()
    {
        var screen = LoadingPicture.Create(StateIdentifier.ContentUpdateInstallationState, new() { Text = LocalizationKeys.DLC_INSTALL_UPDATE_TEXT.Localize() }, out _);
        screen.Add(new LeaveTheBlack());
        return [screen];
    }

    /// <summary>Whoever comes from a match comes behind a black screen.</summary>
    private sealed class LeaveTheBlack : SceneComponent
    {
        protected override void OnStart() => BlackOverlayService.Instance.FadeOut();
    }
}
