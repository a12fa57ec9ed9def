/*
 * Tests the star bar on variables of its own, so no match or level has to run. Build changes the
 * score and watches two outputs: whether the bar is animating and the index of the last lit star,
 * which is -1 for none and 2 for all three.
 */
using Korvelin.Core;

namespace Rackmoor.Scenes;

/// <summary>The star bar fills with the score, lights its stars, and goes back at once when a shot is taken back.</summary>
public sealed class StarBarScene : TestScene
{
    protected override void Build()
    {
        var score = new IntVariable();
        var isAnimating = new BoolVariable();
        var level = new LevelSettingsVariable { Value = new() { ScoreProgression = [1000, 4500, 10000] } };
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Navy } });
        var plate = Add(new SceneNode("Plate", Place.Centre(560, 96)) { new Image { Picture = new GlassPlate() } });
        var meter = StarBar.Create(Place.Centre(480, 0, 0, -14), score, level, isAnimating).Enter(plate).GetComponent<StarMeter>()!;

        Do("score 1500", () => score.Value = 1500);
        // 1500 lies past the first mark at 1000, so star 0 lights while the bar still moves.
        Until("the bar is on its way", () => isAnimating.Value && meter.currentUnlockedStars.Value == 0);
        Do("score more meanwhile", () => score.Value = 5000);
        Until("it has arrived", () => !isAnimating.Value);
        // The index counts from 0: 5000 is past 4500 but short of 10000, which makes 1.
        Check("two stars are lit", () => meter.currentUnlockedStars.Value == 1);
        Do("take the shot back", () => score.Value = 500);
        // A Check and no Until: falling below 1000 has to clear stars and animation without a
        // wait.
        Check("no star is lit, at once", () => meter.currentUnlockedStars.Value == -1 && !isAnimating.Value);
        Do("score more than the last star takes", () => score.Value = 12000);
        Until("all stars are lit", () => meter.currentUnlockedStars.Value == 2);
    }
}
