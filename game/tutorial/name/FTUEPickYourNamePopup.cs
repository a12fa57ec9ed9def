/*
 * Composes a lesson of two steps: a dark sheet behind the name input, and a greeting. ShowStep
 * opens the input over the first step, and the input's close event decides what follows: a picked
 * name leads to the greeting, otherwise the lesson is skipped.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Asks for the player's name, and greets him by it.</summary>
public sealed class FTUEPickYourNamePopup : FTUEPopup
{
    private const int NameStep = 0;

    public static SceneNode Compose()
    {
        var greeting = LocalizationKeys.FTUE_PICK_NAME_HEY_THERE_MESSAGE;
        greeting.SetFormatProvider(() => PlayerDataService.Instance.PlayerData.Profile.DisplayName);
        var popup = new FTUEPickYourNamePopup { tracker = FTUETracker.FtuePickYourNameTracker };
        var hello = LessonLook.CreateStep(greeting, CoachPose.Hello);
        hello.Add(new FTUETimedStep());

        // He may have another name by then.
        var bubble = hello.GetComponentInChildren<FTUESpeechBubble>(includeInactive: true)!;
        bubble.OnShowEvent += () => bubble.SetSpeech(greeting);
        return LessonLook.Compose(popup, StateIdentifier.FtuePickYourNameState, new("Step", Place.Fill()) { new FTUEPopupStep(), new CanvasGroup(), new Image { Picture = new DarkSheet() } }, hello);
    }

    public override void ShowStep(int index)
    {
        base.ShowStep(index);
        // The base call may turn the request down. If the lesson ended before its first step, the
        // index is still -1 and no input opens.
        if (index == NameStep && CurrentStepIndex == NameStep)
        {
            Open<PickNameInputPopup>(StateIdentifier.PickNameInputPopupState, input => input.OnCloseEvent += () => OnPickNameInputPopupClose(input));
        }
    }

    /// <summary>Whoever gives no name is not greeted by one.</summary>
    private void OnPickNameInputPopupClose(PickNameInputPopup input)
    {
        if (input.HasPickedName)
        {
            NextStep();
        }
        else
        {
            // This marks the lesson complete too, and gives its gift if the tracker has one.
            Skip();
        }
    }
}
