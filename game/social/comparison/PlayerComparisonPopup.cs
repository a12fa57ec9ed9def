/*
 * Compares two profiles on two sheets, either the player with a friend or two random ones.
 * ComparePlayers is where both ways meet: it hands each sheet its profile, marks the winner of
 * each statistic in the profiles, then starts both counts, the right one a little later. A click
 * on the large Skip button ends both counts at once.
 */
using Korvelin.Rackmoor.Social;
using Rackmoor;

namespace Korvelin.Rackmoor.UI.PlayerComparison;

/// <summary>The player and a friend side by side: who has done more of what.</summary>
public sealed class PlayerComparisonPopup : Popup
{
    /// <summary>In seconds.</summary>
    public float rightPlayerStartDelay = 0.2f;

    /// <summary>
    /// The number is the side: its sign places the sheet, picks its colours and mirrors what has to
    /// face the middle.
    /// </summary>
    private readonly PublicPlayerProgressGUI leftPlayer = new(-1);
    private readonly PublicPlayerProgressGUI rightPlayer = new(1);

    public static SceneNode Compose()
    {
        var popup = new PlayerComparisonPopup();
        var skip = new Button();
        skip.Clicked += popup.SkipAnimations;
        return PopupScreen.Create(popup,
            popup.leftPlayer.Compose(),
            popup.rightPlayer.Compose(),
            new SceneNode("Versus", Place.Centre(108, 108, 0, 214)) { new Image { Picture = new VersusDisc() }, new SceneNode("Cues", Place.Fill(14, 14, 14, 14)) { new Image { Picture = Icons.Cues } } },
            new SceneNode("Skip", Place.Centre(1152, 720, 0, -10)) { new NonDrawingGraphic(), skip },
            IconButton.Create(Glyphs.Close, ButtonColor.Red, popup.ClosePopup, Place.Centre(70, 70, 577, 347)));
    }

    public void CompareToFriend(FacebookFriend friend) => ComparePlayers(ComparableProfile.GenerateFromLocalPlayer(), ComparableProfile.Generate(friend));

    public void CompareToRandom() => ComparePlayers(ComparableProfile.GenerateRandom(), ComparableProfile.GenerateRandom());

    public void ComparePlayers(ComparableProfile left, ComparableProfile right)
    {
        // Setup also clears what an earlier comparison left on the sheet.
        leftPlayer.Setup(left);
        rightPlayer.Setup(right);
        // This has to come before Show, as each row looks up its win when it starts to count.
        CheckWinners(left, right);
        leftPlayer.Show(0, animated: true);
        rightPlayer.Show(rightPlayerStartDelay, animated: true);
    }

    /// <summary>Who has as much as the other wins nothing.</summary>
    public static void CheckWinners(ComparableProfile left, ComparableProfile right)
    {
        // The names are the keys under which the rows look for their win, so a row's statistic
        // must be the same property name.
        Check(nameof(ComparableProfile.TotalStars), side => side.TotalStars);
        Check(nameof(ComparableProfile.TotalCrowns), side => side.TotalCrowns);
        Check(nameof(ComparableProfile.BallsPotted), side => side.BallsPotted);
        Check(nameof(ComparableProfile.ComboShots), side => side.ComboShots);
        Check(nameof(ComparableProfile.CushionShots), side => side.CushionShots);
        Check(nameof(ComparableProfile.MultiShots), side => side.MultiShots);
        Check(nameof(ComparableProfile.PotAccuracy), side => side.PotAccuracy);
        Check(nameof(ComparableProfile.TotalCities), side => side.TotalCities);

        // With 12 stars against 9 the left profile gets the name TotalStars; with 9 against 9
        // neither does.
        void Check(string name, Func<ComparableProfile, double> read)
        {
            var (here, there) = (read(left), read(right));
            if (here != there)
            {
                (here > there ? left : right).AssignWinning(name);
            }
        }
    }

    private void SkipAnimations()
    {
        leftPlayer.SkipAnimations();
        rightPlayer.SkipAnimations();
    }
}
