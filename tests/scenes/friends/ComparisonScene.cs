/*
 * Plays through the popup that sets the player's numbers beside a friend's, first with chosen
 * figures and then with a random opponent. Build gives the two sides different numbers, so a
 * label's text alone tells whose value has arrived. The waits and checks read the popup through
 * its state's scene node, where Find searches the labels by exact text.
 */
using Korvelin.Rackmoor;
using Korvelin.Rackmoor.Social;

namespace Rackmoor.Scenes;

/// <summary>The player beside a friend who is better at some things, and calls himself what others would take for a command.</summary>
public sealed class ComparisonScene : TestScene
{
    protected override void Build()
    {
        var state = StateIdentifier.PlayerComparisonPopup;
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        StateIdentifier.MainMenuState.Enter();

        LoadGame();
        Do("play a lot", () =>
        {
            var profile = PlayerDataService.Instance.PlayerData.Profile;
            profile.SetPlayerNickname("Ben");
            profile.SetTotalStars(17);
            ProfileScene.Play(profile, shots: 500, pots: 357, combinations: 23, cushions: 42, multiples: 31);
        });
        Do("click a friend", () => FacebookFriendsService.ComparePlayers(new("<b>Ann</b>", "8", new PublicProgress
        {
            TotalStars = 24,
            TotalAccuracy = 68.9f,
            BallsPotted = 240,
            CushionShots = 37,
            ComboShots = 29,
            MultiShots = 18,
            CueProductID = "cue:modern",
        })));
        // The friend's 24 stars must still be missing while more than 20 labels already have text,
        // which catches the popup while it counts.
        Until("the numbers begin to count", () => state.IsOpen() && Find("24") is null && state.StateSceneNode!.GetComponentsInChildren<Label>().Count(label => label.Text.Length > 0) > 20);
        // 18 is the friend's MultiShots and 31 the player's multiples, so both sides have to reach
        // their end.
        Until("they are there", () => Find("18") is not null && Find("31") is not null);
        Check("a name is no command", () => Find("<b>Ann</b>") is not null);
        Do("compare anybody", () => FacebookFriendsService.Instance.ComparePlayerToRandom());
        Until("the popup shows them", () => Find("Random Name") is not null);
        Do("click, to see it all at once", () => Player.Click(state.StateSceneNode!.GetComponentsInChildren<NonDrawingGraphic>().First().Node));
        Check("all numbers are there", () => state.StateSceneNode!.GetComponentsInChildren<Label>().TrueForAll(label => label.Text.Length > 0));
    }

    /// <summary>
    /// Gives null while the popup has no scene node as well as when no label matches, so a wait can
    /// call it early.
    /// </summary>
    private static Label? Find(string text) => StateIdentifier.PlayerComparisonPopup.StateSceneNode?.GetComponentsInChildren<Label>().Find(label => label.Text == text);
}
