/*
 * Takes pocket rewards through their animations, by script and by buttons that share the same four
 * methods. Place fills the rewards field, and Catch, Win and Lose act on whatever it holds, so
 * Place has to run first. The script catches and wins one set, waits until it is gone, then places
 * another and loses it.
 */
using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>A reward on each pocket: they wait, are won and fly to where they are of use, or fall away.</summary>
public sealed class PocketRewardsScene : TestScene
{
    private PocketRewardsAnimationHandler[] rewards = [];

    protected override void Build()
    {
        var level = new LevelLayout { Table = "standard", CueBall = new(-40, -20), Balls = [new() { Number = 1, At = new(60, 40) }] };
        var match = PracticeTable.Compose(level).Enter().GetComponentInChildren<Match>()!;
        AddButton(0, "Place", Place);
        AddButton(1, "Catch a ball", Catch);
        AddButton(2, "Win", Win);
        AddButton(3, "Lose", Lose);

        Until("the table is ready", () => match.IsReadyToPlay);
        Do("put a reward on each pocket", Place);
        Do("a ball drops into each", Catch);
        Do("win them", Win);
        Until("they have arrived", () => !rewards.Any(reward => reward.Exists()));
        Check("the next turn waits no longer", () => !HudVariables.Instance.pocketRewardVisualAnimationRunning.Value);
        Do("put others there", Place);
        Do("lose them", Lose);
        Until("they have fallen", () => !rewards.Any(reward => reward.Exists()));
    }

    /// <summary>
    /// Runa.Place is written out because the method Place of this class hides the short name.
    /// </summary>
    private void AddButton(int place, string text, Action action) =>
        Add(GameButton.Create(text, ButtonColor.Blue, action, Runa.Place.At(0, 1, 240, 60, 20 + place * 254, -12)));

    /// <summary>
    /// Zip pairs rewards with pockets by their order and stops at the shorter list.
    /// </summary>
    private void Place() => rewards =
    [
        .. PocketRewardKinds.CreateHandlers().Zip(TableVariables.Instance.currentPockets.Values, (reward, pocket) =>
        {
            var visual = reward.VisualRepresentation.Create(pocket.Node);
            visual.Transform.Position = new(pocket.Hole.Centre, 0);
            return visual.GetComponent<PocketRewardsAnimationHandler>()!;
        }),
    ];

    private void Catch() => Array.ForEach(rewards, reward => reward.PlayCollectSuccessAnimation());

    private void Win()
    {
        // Set before any of the animations below is started.
        PocketRewardVariables.Instance.coinsAwardAmount.Value = 125;
        var cueBall = new Vector3(TableVariables.Instance.cueBall.Value!.Position, 0);
        foreach (var reward in rewards)
        {
            // The kind is told by the start of the node's name: goodies play the plus-one
            // animation, while the others are given the place of the cue ball.
            if (reward.Node.name.StartsWith(PocketRewardIds.PocketGoodies, StringComparison.Ordinal))
            {
                reward.PlayRewardPlusOneAnimation();
            }
            else
            {
                reward.PlayRewardAnimation(cueBall);
            }
        }
    }

    private void Lose() => Array.ForEach(rewards, reward => reward.PlayFailToCollectAnimation());
}
