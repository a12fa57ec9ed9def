using Korvelin.Rackmoor.Social;
using Rackmoor;

namespace Korvelin.Rackmoor.Map.Friends;

/// <summary>
/// Shows at the right edge who is next ahead of the player, while his level lies beyond it. The arrow back to the pin has the
/// same place, but never at the same time.
/// </summary>
/// <param name="map">The map on which he stands.</param>
public sealed class NextFriendBadge(SagaMap map) : SceneComponent
{
    private const float FadeDuration = 0.3f;

    private readonly Image nextFriendAvatar = new();
    private readonly CanvasGroup nextFriendCanvas = new() { Alpha = 0, BlocksInput = false };
    private FacebookFriend? displayingFriend;

    public static SceneNode Create(SagaMap map)
    {
        var badge = new NextFriendBadge(map);
        var avatar = Avatar.Create(badge.nextFriendAvatar, Place.At(1, 0.5f, 92, 92, -30, 35), AvatarRing.White);
        var button = new KVTintTransitionButton { Graphics = [.. avatar.GetComponentsInChildren<Image>(includeInactive: true)] };
        button.Clicked += badge.GoToFriend;
        avatar.Add(badge.nextFriendCanvas);
        avatar.Add(button);
        avatar.Add(new ButtonBase());
        avatar.Add(new SceneNode("Arrow", Place.At(1, 0.5f, 40, 40, 18))
        {
            new Image { Picture = new BadgeDot(ButtonColor.Orange) },
            new SceneNode("Sign", Place.Fill(8, 8, 8, 8)) { new Image { Picture = Glyphs.Forward } },
        });
        return new("Next friend", Place.Fill()) { badge, avatar };
    }

    protected override void OnLateUpdate() => Show(FindFriend());

    /// <summary>Null while he can be seen, or there is nobody. Behind a lock or a chest he would be looked for in vain.</summary>
    private FacebookFriend? FindFriend()
    {
        if (!map.IsMapLoaded || !FacebookFriendsService.Instance.HasFriends || !(map.IsPlayerPinVisible || map.IsPlayerPinOnLeftEdge) || !FacebookFriendsService.Instance.TryGetNextFriend(out var friend))
        {
            return null;
        }

        var (level, world) = (friend.PublicProgression.MaximumUnlockedLevel, WorldLayoutService.Instance);
        return map.IsLevelLauncherAhead(level + 1) && !(world.IsFirstCityLevel(level) && world.IsLevelLocked(level)) && !MidCityRewardManager.HasAvailableRewardOnLevel(level + 1) ? friend : null;
    }

    private void Show(FacebookFriend? friend)
    {
        if (friend == displayingFriend)
        {
            return;
        }

        displayingFriend = friend;
        nextFriendAvatar.Picture = friend?.ProfilePicture ?? nextFriendAvatar.Picture;
        nextFriendCanvas.BlocksInput = friend is not null;
        nextFriendCanvas.KillTweens();
        nextFriendCanvas.FadeTo(friend is null ? 0 : 1, FadeDuration);
    }

    private void GoToFriend()
    {
        if (!map.IsBusy && displayingFriend is { } friend && map.GetLevelLauncherData(friend.PublicProgression.MaximumUnlockedLevel) is { } level)
        {
            map.scrollRect.TravelTo(level.Position.X);
        }
    }
}
