/*
 * Plays the strip of days that follows a daily chest, for a given streak, and waits until it
 * closes without a click. The classes below differ only in the streak.
 */
namespace Rackmoor.Scenes;

/// <summary>The days pass after the player has opened his daily chest.</summary>
public abstract class DailyStripScene(int streak) : TestScene
{
    private static StateIdentifier State => StateIdentifier.ConsecutiveRewardState;

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("let the days pass", () =>
        {
            // Given before the state is entered, so that the animation finds its settings. A
            // streak of 6 takes the boxes of days 6 and 7, a streak of 0 those of days 0 and 1.
            ConsecutiveRewardsAnimation.SetSettings(new(GetBox(streak), GetBox(streak + 1), streak, SkipIntro: false));
            State.Enter();
        });
        Until("today has its tick", () => State.StateSceneNode?.GetComponentInChildren<ConsecutiveRewardsAnimation>() is { tick.Transform.LocalScale.X: 1 });
        Until("they leave by themselves", () => !State.IsOpen());
    }

    /// <summary>
    /// The box's name must be among the known visuals.
    /// </summary>
    private static Sprite GetBox(int day) => RewardBoxVisual.Values.Find(DailyBonusRewardHandler.GetBoxName(day))!.Sprite;
}

public sealed class DailyStripOfFirstDayScene() : DailyStripScene(1);

public sealed class DailyStripOfSixthDayScene() : DailyStripScene(6);

public sealed class DailyStripAfterMissedDayScene() : DailyStripScene(0);
