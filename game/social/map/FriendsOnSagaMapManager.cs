/*
 * Spawns pooled pins when a level comes into view and returns them when it leaves. When the list
 * of friends changes, the shown levels are rebuilt and only newcomers pop up. The dictionary holds
 * the pins by level, and the removal relies on it to find them.
 */
using Korvelin.Framework.Pooling;
using Korvelin.Rackmoor.Social;
using Rackmoor;

namespace Korvelin.Rackmoor.Map.Friends;

/// <summary>Lets friends stand on the map, above the levels that they have reached.</summary>
public sealed class FriendsOnSagaMapManager : SceneComponent
{
    private const int PreloadedPins = 20;

    public required SagaMap sagaMap;

    private readonly Blueprint<SagaMapFriendGUI> sagaMapFriendGUIBlueprint = new("Friend", SagaMapFriendGUI.Compose);
    private readonly Dictionary<LevelLauncherData, List<SagaMapFriendGUI>> launcherDataToFriends = [];

    private static FacebookFriendsService Friends => FacebookFriendsService.Instance;

    protected override void OnEnable()
    {
        sagaMap.OnLevelLauncherShownEvent += AddFriendsToLevel;
        sagaMap.OnLevelLauncherHiddenEvent += RemoveFriendsFromLevel;
        Friends.OnFriendsChangedEvent += ShowAnew;
        // Friends is reached through a static property, so a subscription left behind would let it
        // call this component after its end.
        AtEnd(() =>
        {
            sagaMap.OnLevelLauncherShownEvent -= AddFriendsToLevel;
            sagaMap.OnLevelLauncherHiddenEvent -= RemoveFriendsFromLevel;
            Friends.OnFriendsChangedEvent -= ShowAnew;
        });
    }

    private void AddFriendsToLevel(LevelLauncherData launcher)
    {
        var level = launcher.LevelSettings.LevelNumber;
        // Looks one level ahead: friends on level 7 stay away while a reward waits on level 8.
        if (!Friends.HasFriends || MidCityRewardManager.HasAvailableRewardOnLevel(level + 1))
        {
            return;
        }

        // Most players have none, and need no pins.
        SimplePool.Preload(sagaMapFriendGUIBlueprint, PreloadedPins, this);
        var pins = new List<SagaMapFriendGUI>();
        foreach (var friend in Friends.GetFriendsOnLevel(level, FacebookFriendsService.Settings.MaximumFriendsPerLevel))
        {
            var pin = SimplePool.Spawn(sagaMapFriendGUIBlueprint, Node);
            // The count before adding is the pin's index: 0 for the first, which stands next to
            // the level, then 1.
            pin.Initialize(launcher, friend, pins.Count);
            pins.Add(pin);
        }

        // This replaces an older list without despawning its pins, so a level has to be removed
        // before it is added again, as ShowAnew does.
        launcherDataToFriends[launcher] = pins;
    }

    private void RemoveFriendsFromLevel(LevelLauncherData launcher)
    {
        if (launcherDataToFriends.Remove(launcher, out var pins))
        {
            pins.ForEach(SimplePool.Despawn);
        }
    }

    /// <summary>Who comes while the player looks at the map pops up there.</summary>
    private void ShowAnew()
    {
        // Collected before the rebuild, which despawns these pins and binds them to other friends.
        // Someone who moved from level 5 to 6 is thus known, and doesn't pop up.
        var known = launcherDataToFriends.Values.SelectMany(pins => pins).Select(pin => pin.FacebookFriend.ID).ToHashSet();
        foreach (var launcher in sagaMap.ShownLevels)
        {
            RemoveFriendsFromLevel(launcher);
            AddFriendsToLevel(launcher);
        }

        foreach (var pin in launcherDataToFriends.Values.SelectMany(pins => pins).Where(pin => !known.Contains(pin.FacebookFriend.ID)))
        {
            pin.PopUp();
        }
    }
}
