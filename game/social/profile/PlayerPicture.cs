namespace Rackmoor;

/// <summary>The player's own picture. A click on it opens his profile.</summary>
public static class PlayerPicture
{
    public static SceneNode Create(RectTransform place)
    {
        var picture = Avatar.CreateOwn(place);
        var button = new KVTintTransitionButton { Graphics = [.. picture.GetComponentsInChildren<Image>(includeInactive: true)] };
        button.Clicked += StateIdentifier.PlayerProfileState.Enter;
        picture.Add(button);
        picture.Add(new ButtonBase());
        return picture;
    }
}
