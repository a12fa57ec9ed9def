/*
 * Fills the player's record with known numbers, opens the profile by a click on his picture, and
 * looks for these numbers among its labels. Then it changes the cue while the profile is open, and
 * waits for the new name. PlayALot writes the record through the same counters that go up by one
 * at a time, with Repeat calling them as often as needed.
 */
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The player's picture leads to his profile.</summary>
public sealed class ProfileScene : TestScene
{
    protected override void Build()
    {
        var profile = StateIdentifier.PlayerProfileState;
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        var picture = Add(PlayerPicture.Create(Place.At(0, 1, 96, 96, 22, -14)));
        StateIdentifier.MainMenuState.Enter();

        LoadGame();
        Do("play a lot", PlayALot);
        Do("click the picture", () => Player.Click(picture));
        Until("the profile is there", () => profile.IsOpen() && profile.StateSceneNode?.GetComponentInChildren<Button>() is { IsOperable: true });
        // 71.4 is the accuracy, 357 pots in 500 shots. The count must be exactly three, so a text
        // that appears twice fails as well as one that is missing.
        Check("it tells what was done", () => profile.StateSceneNode!.GetComponentsInChildren<Label>().Count(label => label.Text is "Foxtrot" or "34" or "71.4") == 3);
        // Set directly and not by a click, so the open profile has to notice the change itself.
        Do("take another cue", () => CueVariables.Instance.currentCueData.Value = CueData.TwentySevenJesterCue);
        Until("it is shown", () => profile.StateSceneNode!.GetComponentsInChildren<Label>().Exists(label => label.Text == CueData.TwentySevenJesterCue.LocalizedName));
    }

    private static void PlayALot()
    {
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        profile.SetPlayerNickname("Foxtrot");
        profile.SetMaximumUnlockedLevel(34);
        profile.SetTotalStars(87);
        profile.SetHighestPotStreak(9);
        Play(profile, shots: 500, pots: 357, combinations: 42, cushions: 17, multiples: 58);
        // These raise the balls potted to 357 + 129 = 486, but leave the accuracy alone, which has
        // its own counter.
        Repeat(129, profile.IncreaseBallsPotted);
    }

    /// <summary>
    /// Adds to what the profile already holds. Pots go into two counters, one for the accuracy and
    /// one for the total, and need their shots counted as well.
    /// </summary>
    internal static void Play(ProfileData profile, int shots, int pots, int combinations, int cushions, int multiples)
    {
        Repeat(shots, profile.IncreaseTotalShots);
        Repeat(pots, profile.IncreaseTotalBallPottedForAccuracy);
        Repeat(pots, profile.IncreaseBallsPotted);
        Repeat(combinations, profile.IncreaseComboShots);
        Repeat(cushions, profile.IncreaseTotalCushionShots);
        Repeat(multiples, profile.IncreaseTotalMultiShots);
    }

    private static void Repeat(int times, Action action)
    {
        for (var i = 0; i < times; i++)
        {
            action();
        }
    }
}
