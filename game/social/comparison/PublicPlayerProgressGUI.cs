/*
 * Builds and runs one player's sheet: head, avatar, name, cue and a column of numbers. Compose
 * makes the nodes; after that Setup must come before Show or SkipAnimations, because both read
 * currentProfile. Show starts a routine that sets off one row after the other, and each row then
 * counts by itself. Skipping or cleaning up therefore has to stop the routine as well as the rows.
 */
using System.Collections;
using Rackmoor;
using static Korvelin.Localization.LocalizationKeys;

namespace Korvelin.Rackmoor.UI.PlayerComparison;

/// <summary>One player's sheet in the comparison. His numbers count up, one after the other.</summary>
/// <param name="side">-1 for the left one, 1 for the right one. They look at each other.</param>
public sealed class PublicPlayerProgressGUI(int side) : SceneComponent
{
    /// <summary>
    /// Rows are 54 high, so 5.5 stay free between them.
    /// </summary>
    private const float RowStep = 59.5f;

    /// <summary>In seconds.</summary>
    public float statsAnimationDuration = 0.5f;
    public float intervalBetweenItems = 0.2f;

    private static readonly Color Ground = Color.Hex("#1D56C4");
    private static readonly Color OtherGround = Color.Hex("#5A26BE");

    private readonly Image avatar = new();
    private readonly Label playerName = new() { Style = TextStyles.Heading(62, Color.White, (side < 0 ? Ground : OtherGround).Shade(0, 1, 0.5f)), MinSize = 22, HasMarkup = false };
    private readonly Image cue = new();
    private readonly Label cueName = new() { Style = TextStyles.Counter, MinSize = 14 };
    /// <summary>
    /// The order here is the order on the sheet from top to bottom and also the order of counting.
    /// Each property name must match the one under which the popup records a win.
    /// </summary>
    private readonly List<ComparedNumber> numbers =
    [
        new(Icons.Star, MENU_PROFILE_STARS, nameof(ComparableProfile.TotalStars), profile => profile.TotalStars),
        new(Icons.Crown, MENU_PROFILE_CROWNS, nameof(ComparableProfile.TotalCrowns), profile => profile.TotalCrowns),
        new(Icons.Bullseye, MENU_PROFILE_ACCURACY, nameof(ComparableProfile.PotAccuracy), profile => profile.PotAccuracy) { Format = "F1" },
        new(Icons.Rack, MENU_PROFILE_BALLS_POTTED, nameof(ComparableProfile.BallsPotted), profile => profile.BallsPotted),
        new(Icons.CushionShot, MENU_PROFILE_CUSHION, nameof(ComparableProfile.CushionShots), profile => profile.CushionShots),
        new(Icons.Combination, MENU_PROFILE_COMBO, nameof(ComparableProfile.ComboShots), profile => profile.ComboShots),
        new(Icons.MultiShot, MENU_PROFILE_MULTI, nameof(ComparableProfile.MultiShots), profile => profile.MultiShots),
    ];

    private ComparableProfile? currentProfile;
    /// <summary>
    /// Set while rows are still being started; a row's own count may outlast it.
    /// </summary>
    private Routine? animateInResumable;

    public SceneNode Compose()
    {
        // The sign of side also serves as a factor below: the avatar sits at side * 162, so at
        // -162 on the left sheet and 162 on the right, with the name shifted the other way.
        var (frame, light, ring) = side < 0
            ? (PanelFrame.Blue, new HeadBand(Color.Hex("#62B8FF"), Ground, side), AvatarRing.Gold)
            : (PanelFrame.Purple, new HeadBand(Color.Hex("#B98BFF"), OtherGround, side), AvatarRing.White);
        var paper = new SceneNode("Paper", Place.Fill(PanelFrame.Border, PanelFrame.Border, PanelFrame.Border, PanelFrame.Border + 8))
        {
            new SceneNode("Head", Place.At(0.5f, 1, 500, 218, 0, -13)) { new Image { Picture = light } },
            Avatar.Create(avatar, Place.At(0.5f, 1, 132, 132, side * 162, -24), ring),
            new SceneNode("Name", Place.At(0.5f, 1, 316, 80, side * -68, -50)) { playerName },
            new SceneNode("Cue", Place.At(0.5f, 1, 470, 52, 0, -166))
            {
                new Image { Picture = new CounterPill() },
                new SceneNode("Stick", Place.Centre(262, 15, side * -86, 1)) { cue },
                new SceneNode("Name", Place.Centre(170, 40, side * 134, 1)) { cueName },
            },
        };
        for (var i = 0; i < numbers.Count; i++)
        {
            // Offsets run down from the top edge: the first row lies at -242, the seventh at -242
            // - 6 * 59.5 = -599.
            paper.Add(numbers[i].Compose(Place.At(0.5f, 1, 500, 54, 0, -242 - i * RowStep)));
        }

        // Gives the row names a common size, so that a long translation doesn't leave one smaller
        // than the rest.
        paper.Add(new FontSizeEqualizer([.. numbers.Select(number => number.Name)]) { minSize = 16, maxSize = ComparedNumber.NameSize });
        return new("Player", Place.Centre(560, 720, side * 296, -10)) { new Image { Picture = frame }, this, paper };
    }

    public void Setup(ComparableProfile profile)
    {
        // Stops the old routine before the profile changes; otherwise its remaining rows would
        // count up the new player's numbers.
        Cleanup();
        currentProfile = profile;
        (playerName.Text, avatar.Picture) = (profile.DisplayName, profile.ProfilePicture);
        (cueName.Text, cue.Picture) = (profile.EquippedCue.LocalizedName, new MirroredCue(new(profile.EquippedCue.Colors, profile.EquippedCue.Pattern), IsMirrored: side > 0));
    }

    public void Show(float startDelay, bool animated)
    {
        // Replaces a routine that is still running, so that two never start the same rows.
        ResumableSurrogate.StopAndStart(ref animateInResumable, CountUp(startDelay), this);
        if (!animated)
        {
            // Stops the routine just started and puts the final numbers there, whatever the start
            // delay.
            SkipAnimations();
        }
    }

    public void SkipAnimations()
    {
        // The routine goes first, or it would set rows counting from 0 again after they have been
        // finished.
        ResumableSurrogate.StopAndClear(ref animateInResumable);
        // A duration of 0 kills a row's running count and shows its goal at once, also for rows
        // that hadn't started.
        numbers.ForEach(number => number.CountUp(currentProfile!, 0));
    }

    public void Cleanup()
    {
        ResumableSurrogate.StopAndClear(ref animateInResumable);
        numbers.ForEach(number => number.Clear());
    }

    protected override void OnDestroy() => Cleanup();

    /// <summary>
    /// Rows overlap, since a new one starts every 0.2 seconds and each takes 0.5. The seventh
    /// starts about 1.2 seconds after the delay and ends at about 1.7.
    /// </summary>
    private IEnumerator CountUp(float startDelay)
    {
        yield return new WaitForSeconds(startDelay);
        foreach (var number in numbers)
        {
            number.CountUp(currentProfile!, statsAnimationDuration);
            yield return new WaitForSeconds(intervalBetweenItems);
        }
    }
}
