namespace Rackmoor;

/// <summary>Darkens the screen behind the boxes. It stays as long as boxes come.</summary>
public sealed class BoxRewardFadeOverlayPopup : Popup
{
    protected override bool IsSilent => true;

    public static SceneNode Compose() => PopupScreen.Create(new BoxRewardFadeOverlayPopup());
}
