/*
 * Places a friend's pin above a level and moves it when the player's pin leaves, approaches or
 * lands. Initialize binds it to a level and a friend, and has to come before anything that reads
 * the launcher; OnDespawn undoes the binding so that the pool can reuse the pin. The launcher's
 * events lead to UpdateVisualPosition, which derives scale, visibility and place anew from the
 * present state.
 */
using System.Numerics;
using Korvelin.Framework.Pooling;
using Korvelin.Rackmoor.Social;
using Rackmoor;

namespace Korvelin.Rackmoor.Map.Friends;

/// <summary>A friend's face above the level that he has reached. It makes room for the stars there, and for the player's pin.</summary>
public sealed class SagaMapFriendGUI : SceneComponent, IOnDespawn
{
    private const float Size = 72;

    /// <summary>Of whoever stands above the first one.</summary>
    private const float UpperScale = 60 / Size;

    private const float GapToLevel = 12;
    private const float GapBetween = 8;

    /// <summary>Seen from the middle of the level: its own upper edge, that of the newest one, and that of its stars.</summary>
    private const float TopOfLevel = 46;
    private const float TopOfNewestLevel = 54;
    private const float TopOfStars = 82;

    /// <summary>In seconds.</summary>
    public float movementDuration = 0.3f;
    public float delayBetweenItems = 0.08f;

    private readonly Image profilePictureImage = new();
    private FacebookFriend? facebookFriend;
    private LevelLauncherData? levelLauncherData;
    private int displayIndex;
    /// <summary>
    /// True from the announcement of the player's pin until its landing, so that FindPlace makes
    /// room before the launcher counts him as there.
    /// </summary>
    private bool playerPinIncoming;

    public FacebookFriend FacebookFriend => facebookFriend!;

    private LevelLauncher Launcher => levelLauncherData!.LevelLauncher!;

    /// <summary>
    /// The states are compared by order, from Star1 upwards. Stars still to be animated count
    /// already, so their room is kept in advance.
    /// </summary>
    private bool HasStars => Launcher.State >= LevelLauncher.States.Star1 || SagaMapService.Instance.WillShowStarAnimationForLevel(levelLauncherData!);

    /// <summary>It lies behind a city's lock, or beyond the map's edge.</summary>
    private bool IsHidden
    {
        get
        {
            var (level, world) = (levelLauncherData!.LevelSettings.LevelNumber, WorldLayoutService.Instance);
            // FindPlace gives the centre, so half the scaled size is added for the upper edge: 36
            // for the first pin, 30 for one above it.
            return (world.IsFirstCityLevel(level) && world.IsLevelLocked(level)) || FindPlace().Y + Size * Scale / 2 > TourPlan.Height / 2;
        }
    }

    private float Scale => displayIndex == 0 ? 1 : UpperScale;

    public static SceneNode Compose()
    {
        var pin = new SagaMapFriendGUI();
        var avatar = Avatar.Create(pin.profilePictureImage, Place.Centre(Size, Size), AvatarRing.White);
        var button = new KVTintTransitionButton { Graphics = [.. avatar.GetComponentsInChildren<Image>(includeInactive: true)] };
        // Reads the field at the click, not when composed, so a reused pin compares with its
        // present friend.
        button.Clicked += () => FacebookFriendsService.ComparePlayers(pin.facebookFriend!);
        avatar.Add(pin);
        avatar.Add(button);
        avatar.Add(new ButtonBase());
        return avatar;
    }

    /// <param name="launcher">The level, which is in view.</param>
    /// <param name="friend">Who has reached it.</param>
    /// <param name="positionIndex">0 for the one next to the level.</param>
    public void Initialize(LevelLauncherData launcher, FacebookFriend friend, int positionIndex)
    {
        (levelLauncherData, facebookFriend, displayIndex, playerPinIncoming) = (launcher, friend, positionIndex, false);
        profilePictureImage.Picture = friend.ProfilePicture;
        Launcher.OnPlayerPinLeftEvent += OnPlayerPinLeft;
        Launcher.OnPlayerPinWillLandEvent += OnPlayerPinWillLand;
        Launcher.OnPlayerPinLandEvent += OnPlayerPinLanded;
        // Without animation, since a pin from the pool may still lie where its former level was.
        UpdateVisualPosition(animated: false);
    }

    public void UpdateVisualPosition(bool animated)
    {
        var rect = Node.Rect;
        // A running tween would overwrite the values set below. This also ends a PopUp midway, and
        // the pin takes its full scale at once.
        rect.KillTweens();
        rect.LocalScale = new(Scale);
        Node.IsActive = !IsHidden;
        if (animated && Node.IsActive)
        {
            // Pins follow one another: index 2 starts after 0.16 seconds and arrives after 0.46.
            rect.AnchoredMoveTo(FindPlace(), movementDuration).WithEase(Ease.OutBack).WithDelay(delayBetweenItems * displayIndex);
        }
        else
        {
            rect.AnchoredPosition = FindPlace();
        }
    }

    public void PopUp()
    {
        // Grows from nothing to the scale of its index, so it has to come after Initialize, which
        // sets the full scale.
        Node.Rect.LocalScale = default;
        Node.Rect.ScaleTo(Scale, movementDuration).WithEase(Ease.OutBack).WithDelay(delayBetweenItems * displayIndex);
    }

    void IOnDespawn.OnDespawn()
    {
        // When the level no longer has a launcher, there is nothing to unsubscribe from.
        if (levelLauncherData?.LevelLauncher is { } launcher)
        {
            launcher.OnPlayerPinLeftEvent -= OnPlayerPinLeft;
            launcher.OnPlayerPinWillLandEvent -= OnPlayerPinWillLand;
            launcher.OnPlayerPinLandEvent -= OnPlayerPinLanded;
        }

        levelLauncherData = null;
    }

    private Vector2 FindPlace()
    {
        // The player's pin takes precedence over stars, and stars over the newest level's edge.
        // GetPinPlace is measured on the map, so the level's own height is subtracted to count
        // from its middle.
        var below = Launcher.PlayerOnLauncher || playerPinIncoming ? Launcher.GetPinPlace(HasStars).Y - levelLauncherData!.Position.Y + PinClips.Tip + PinClips.Height
            : HasStars ? TopOfStars
            : Launcher.State == LevelLauncher.States.Star0Pulsing ? TopOfNewestLevel
            : TopOfLevel;
        // With stars, the first pin's centre lies 82 + 12 + 36 = 130 above the level's middle.
        // Index 1 adds half of both sizes and the gap, 66 + 8, which makes 204.
        var height = below + GapToLevel + Size / 2 + (displayIndex == 0 ? 0 : (Size + Size * UpperScale) / 2 + GapBetween);
        return levelLauncherData!.Position + new Vector2(0, height);
    }

    private void OnPlayerPinLeft() => UpdateVisualPosition(animated: true);

    private void OnPlayerPinWillLand()
    {
        playerPinIncoming = true;
        UpdateVisualPosition(animated: true);
    }

    private void OnPlayerPinLanded()
    {
        var wasExpected = playerPinIncoming;
        playerPinIncoming = false;
        // An announced landing has already had its animated move, so the pin is just set in place;
        // an unannounced one is animated now.
        UpdateVisualPosition(animated: !wasExpected);
    }
}
