namespace Rackmoor;

/// <summary>Shows the player's own picture on the image beside it.</summary>
public sealed class AvatarImageUpdater : SceneComponent
{
    private readonly SpriteVariable currentAvatar = AvatarVariables.Instance.currentAvatar;

    protected override void OnWake()
    {
        this.Follow(currentAvatar, Show);
        Show(currentAvatar.Value);
    }

    private void Show(Sprite? face) => GetComponent<Image>()!.Picture = face?.Picture;
}
