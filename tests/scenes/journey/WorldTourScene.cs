/*
 * Sets up a player part of the way through the tour, opens the tour popup, collects one reward
 * with two clicks and checks the payment and the card's new state. Win writes stars and the
 * unlocked level into the player's data before the states are entered. The later steps read the
 * outcome through Cards and FindCard, which look at the popup afresh each time.
 */
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The world tour, with a card in each of its states. The player fetches a reward, and clicks more than once.</summary>
public sealed class WorldTourScene : TestScene
{
    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    /// <summary>
    /// Gives an empty array while the popup or its grid is missing, so a wait can poll it early.
    /// </summary>
    private static CityProgressPolaroid[] Cards =>
        [.. StateIdentifier.WorldTourPopupState.StateSceneNode?.GetComponentInChildren<CityPolaroidGridAdapter>()?.VisibleItems.Select(item => ((CityProgressPolaroidViewsHolder)item).Polaroid) ?? []];

    protected override void Build()
    {
        LoadGame();
        Do("open the tour in Rome", () =>
        {
            Win(24, level => level < 10 ? 3 : 1 + level % 3);
            Player.MetaGame.CollectedCitiesRewards.Add(0);
            Player.MetaGame.CollectedStarsCitiesRewards.Add(0);
            StateIdentifier.MainMenuState.Enter();
            StateIdentifier.WorldTourPopupState.Enter();
        });
        Until("it is there", () => Popup.IsOpen(StateIdentifier.WorldTourPopupState) && Cards is [.., { State: "Locked" }] && FindCard()?.CollectButton.IsOperable == true);
        Check("each city as far as he came", () => Cards.Select(card => card.State).SequenceEqual(["AllCityStarsConquered", "Collecting", "Progressing", "Locked"]));
        Do("fetch the coins of Paris, twice", () =>
        {
            // Both clicks go to one button, as a second FindCard could return null once the card
            // has left Collecting.
            var button = FindCard()!.CollectButton;
            button.Click();
            button.Click();
        });
        Check("they are paid once", () => TestWallet.GetAmount(ProductIds.Coins) == 1500);
        Until("the card rests", () => Cards.All(card => !card.IsAnimating));
        Check("it is conquered", () => Cards[1].State == "Conquered");
    }

    private static CityProgressPolaroid? FindCard() => Array.Find(Cards, card => card.State == "Collecting");

    private static void Win(int levels, Func<int, int> getStars)
    {
        foreach (var tour in WorldLayoutService.Instance.WorldLayoutData!.Tours)
        {
            // The bound is exclusive: with 24 levels, stars go up to level 23, and 24 is unlocked
            // without any.
            for (var level = tour.FirstLevelNumber; level < Math.Min(levels, tour.LastLevelNumber + 1); level++)
            {
                Player.MetaGame.ToursData.SetStars(tour.name, level, getStars(level), false);
            }
        }

        Player.Profile.SetMaximumUnlockedLevel(levels);
    }
}
