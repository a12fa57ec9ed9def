/*
 * Checks which special shots the banner shows and in what order. Shots are added to the shared
 * list in ScoreVariables, and the banner's labels are then read frame by frame until its node goes
 * inactive. The game has to be opened first, since the list and the clock used by Add belong to
 * the running game.
 */
using Rackmoor;
using static Rackmoor.SpecialShotType;

namespace Tests.Game.Controls;

public sealed class SpecialShotAnimationTests
{
    /// <summary>
    /// Within one turn a kind is shown once, except that a row of consecutive shots keeps its first
    /// and its longest: 2, 3, 4 gives 2 and 4. With a Combo between them, Consecutive 2 is dropped
    /// as well.
    /// </summary>
    [Theory]
    [InlineData("the rarest first, each kind once", new[] { Cushion, Cushion, Multi }, new[] { 0, 0, 2 }, "Multi 2, Cushion 0")]
    [InlineData("the first of a row, and its longest", new[] { Consecutive, Consecutive, Consecutive }, new[] { 2, 3, 4 }, "Consecutive 2, Consecutive 4")]
    [InlineData("another kind in between", new[] { Consecutive, Combo, Consecutive }, new[] { 2, 0, 3 }, "Combo 0, Consecutive 3")]
    public void AShotShowsNoMoreThanItNeeds(string _, SpecialShotType[] types, int[] numbers, string expected)
    {
        using var game = new HeadlessGame();
        var banner = Open(game);
        for (var i = 0; i < types.Length; i++)
        {
            Add(types[i], numbers[i]);
        }

        Assert.Equal(expected, string.Join(", ", Watch(game, banner)));
    }

    [Fact]
    public void ALaterShotOfAKindIsShownAgain()
    {
        using var game = new HeadlessGame();
        var banner = Open(game);
        Add(Cushion, 0);
        game.Pass(0.5);
        // The other turn number sets this shot apart from the first, though the kind is the same.
        Add(Cushion, 1, turn: 2);

        Assert.Equal(["Cushion 0", "Cushion 1"], Watch(game, banner));
        Assert.Empty(ScoreVariables.Instance.specialShots.Values);
    }

    private static SceneNode Open(HeadlessGame game) => game.Show(SpecialShotBanner.Create(Place.Centre(700, 130)));

    private static void Add(SpecialShotType type, int number, int turn = 1)
    {
        ScoreVariables.Instance.specialShots.AddValue(new(type, $"{type}", number, $"{number}", (float)Application.Time.Now, turn));
        TableVariables.Instance.lastPocketedBall.Value = null;
    }

    /// <summary>Reads the banners until there are no more.</summary>
    private static List<string> Watch(HeadlessGame game, SceneNode banner)
    {
        // Inactive labels are included because parts of the banner may still be hidden when the
        // reading begins.
        var labels = banner.GetComponentsInChildren<Label>(includeInactive: true).ToArray();
        List<string> shown = [];
        game.StepUntil(() =>
        {
            var text = string.Join(" ", labels.Select(label => label.Text));
            // A banner stands for many frames, so a text is noted only when it differs from the
            // last one noted; blank frames are passed over.
            if (text.Trim().Length > 0 && shown.LastOrDefault() != text)
            {
                shown.Add(text);
            }

            return !banner.IsActiveInScene;
        });
        return shown;
    }
}
