/*
 * Offers a rewarded video on a button and shows it on a press, if the connection check succeeds. A
 * routine waits for a running video to end, then asks the placement until the video may be
 * offered, and stops there. The start, a reward and each report of a showing begin that routine
 * anew. Subclasses can replace both the waiting and the look of the button.
 */
using System.Collections;

namespace Rackmoor;

/// <summary>Starts a video that brings something. It looks every two seconds whether the video may be offered.</summary>
[DebuggableClass("Ad Button", isUIDebuggable: true)]
public class AdButton : ButtonBase
{
    protected const float SHOW_TENTATIVE_INTERVAL = 2;

    public required RewardedVideoAd adPlacement;

    /// <summary>Without an offer the whole button is hidden; else it only turns grey.</summary>
    public bool failRequirementsDisablesButton = true;

    /// <summary>
    /// Runs through ResumableSurrogate and not on the button itself: SetButtonState may switch the
    /// button's own node off, and the checks must go on to bring it back.
    /// </summary>
    private Routine? waitToCheckAdRequirementsRoutine;

    public void CheckAdRequirements() => ResumableSurrogate.StopAndStart(ref waitToCheckAdRequirementsRoutine, WaitToCheckAdRequirementsEnumerator());

    protected override void OnStart()
    {
        adPlacement.OnRewarded += CheckAdRequirements;
        adPlacement.OnShown += OnShown;
        CheckAdRequirements();
    }

    protected override void OnDestroy()
    {
        ResumableSurrogate.StopAndClear(ref waitToCheckAdRequirementsRoutine);
        adPlacement.OnRewarded -= CheckAdRequirements;
        adPlacement.OnShown -= OnShown;
    }

    protected virtual IEnumerator WaitToCheckAdRequirementsEnumerator()
    {
        while (true)
        {
            yield return AdsService.Instance.WaitForVideoEnumerator();
            var isOffered = adPlacement.IsMeetingAllRequirements();
            SetButtonState(isOffered);
            if (isOffered)
            {
                // Nothing is asked from here on until CheckAdRequirements is called again, as
                // OnRewarded and OnShown do.
                yield break;
            }

            yield return new WaitForSeconds(SHOW_TENTATIVE_INTERVAL);
        }
    }

    protected virtual void SetButtonState(bool enabled)
    {
        if (failRequirementsDisablesButton)
        {
            Node.IsActive = enabled;
        }

        Button?.Interactable = enabled;
    }

    protected override void OnButtonClicked()
    {
        base.OnButtonClicked();
        AdsService.Instance.CheckIfConnected(isConnected =>
        {
            if (isConnected)
            {
                adPlacement.ShowAd();
            }
        });
    }

    [DebuggableAction("Show Connection Failed Popup")]
    private void ShowConnectionFailedPopup() => StateIdentifier.NoAdsAvailablePopupState.Enter();

    /// <summary>
    /// A showing that failed starts the checks too, so success is not looked at.
    /// </summary>
    private void OnShown(bool success) => CheckAdRequirements();
}
