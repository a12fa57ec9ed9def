/*
 * Plays the lesson of the first shot, once for each controls setting. The base scene saves the
 * options before base.Build opens the match, then takes turns between moving the cue and waiting
 * for the popup step that answers. After the miss the lesson goes back from PullStep to AimStep,
 * and the pot ends it. The two sealed scenes only choose the controls.
 */
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>A new player's first match, until he has missed and potted.</summary>
public abstract class FirstShotScene : LessonScene
{
    private const float GoodAim = 16.2f;
    private const float BadAim = 18.8f;

    protected override FTUEPopupTracker Lesson => FTUETracker.FtueTutorialTracker;

    protected override int Level => 1;

    protected abstract bool HasNewControls { get; }

    private static Cue Cue => GameplayService.Instance.CurrentCue!;

    protected override void Build()
    {
        Do("take the controls", () =>
        {
            var options = PlayerDataService.Instance.PlayerData.Options;
            options.SetControlsTypeSetByUser(true);
            options.SetNewControlsSetByUser(HasNewControls);
        });
        base.Build();
        Do("play", () => Popup!.NextStep());
        WaitForStep(FTUETutorialPopup.TurnStep);
        Do("turn the cue", () => Cue.SetRotation(8, 0.1f));
        WaitForStep(FTUETutorialPopup.AimStep);
        Do("aim at the ball", () => Cue.SetRotation(GoodAim, 0.1f));
        WaitForStep(FTUETutorialPopup.PullStep);
        Do("miss it", () => Strike(BadAim));
        WaitForStep(FTUETutorialPopup.AimStep);
        Do("pot it", () => Strike(GoodAim));
        Until("the lesson is over", () => Lesson.IsComplete);
    }

    private static void Strike(float angle)
    {
        // The angle is set again for each shot, since the cue still points at GoodAim when the
        // miss is due.
        Cue.SetRotation(angle, 0);
        Cue.SetSwingForceMultiplier(0.5f);
        Cue.Swing(animated: true);
    }

    /// <summary>
    /// The index alone would let the next action come while the step is still fading in, so full
    /// alpha is needed too.
    /// </summary>
    private void WaitForStep(int step) => Until($"step {step} shows", () => Popup?.CurrentStepIndex == step && Popup.steps[step].GetComponent<CanvasGroup>()!.Alpha == 1);
}

public sealed class FirstShotWithWheelScene : FirstShotScene
{
    protected override bool HasNewControls => true;
}

public sealed class FirstShotWithPowerBarScene : FirstShotScene
{
    protected override bool HasNewControls => false;
}
