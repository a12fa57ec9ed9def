/*
 * Shows friends on the saga map and switches between a crowd and a single one. Build writes
 * friends, stars and levels into the services before it enters the nodes of the map, which
 * therefore start with that data in place. From there it flips alwaysAddFriends: at least four
 * figures are expected while it is on, and one after it is off and Cleo has joined. The last step
 * turns it on again and leaves a travelling component on the stage.
 */
using Korvelin.Rackmoor;
using Korvelin.Rackmoor.Map.Friends;
using Korvelin.Rackmoor.Social;

namespace Rackmoor.Scenes;

/// <summary>Two friends on each level of the map. They make room for stars and for the player's pin.</summary>
public sealed class FriendsOnMapScene : TestScene
{
    private static SagaMap? Map => SagaMapService.Instance.SagaMapInstance;

    protected override void Build()
    {
        LoadGame();
        Do("open the map", () =>
        {
            FacebookFriendsService.Instance.AddOrUpdateFriends([new("Ann", "1", 14), new("Ben", "2", 15)], clearLocalData: true);
            FacebookFriendsService.Instance.alwaysAddFriends = true;
            var player = PlayerDataService.Instance.PlayerData;
            for (var level = 0; level < 8; level++)
            {
                // Levels 0 to 7 get 1, 2, 3, 1, 2, 3, 1 and 2 stars.
                player.MetaGame.ToursData.SetStars(player.Sagamap.CurrentTourIdentifier, level, 1 + level % 3, true);
            }

            player.Profile.SetMaximumUnlockedLevel(8);
            player.Profile.SetCurrentLevelNumber(6);
            foreach (var node in SagaMapScene.Compose())
            {
                node.Enter();
            }
        });
        Until("it is there", () => Map is { IsBusy: false, IsMapLoaded: true } && !BlackOverlayService.Instance.IsBlockingInput);
        Check("two stand on a level", () => Application.Scenes.FindAll<SagaMapFriendGUI>().Count() >= 4);
        Do("see only true friends", () =>
        {
            FacebookFriendsService.Instance.alwaysAddFriends = false;
            // Her last number, 6, equals the player's current level number, which puts her where
            // his pin is.
            FacebookFriendsService.Instance.AddOrUpdateFriend(new("Cleo", "5", 6));
        });
        Until("one stands above the player", () => Application.Scenes.FindAll<SagaMapFriendGUI>().Count() == 1);
        Do("travel with all of them", () =>
        {
            FacebookFriendsService.Instance.alwaysAddFriends = true;
            FacebookFriendsService.Instance.AddOrUpdateFriends([], clearLocalData: false);
            Stage.Add(new SagaMapTravelScene.Travel());
        });
    }
}
