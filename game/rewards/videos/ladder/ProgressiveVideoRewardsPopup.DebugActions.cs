/*
 * Gives the popup debug commands that call the ladder directly: pay a step, reset, or move the end
 * close. The popup then follows through its usual events and its reset routine.
 */
namespace Rackmoor;

/// <summary>Lets developers climb the ladder without a film, and see it end.</summary>
public sealed partial class ProgressiveVideoRewardsPopup
{
    [DebuggableAction("Increase progression step +1")]
    private void IncreaseProgression() => Ladder.PayStep();

    [DebuggableAction("Reset Progression")]
    private void ResetLadder() => Ladder.ResetAdPlacement();

    [DebuggableAction("Show No Ads Available Popup")]
    private void ShowNoAdsAvailable() => StateIdentifier.NoAdsAvailablePopupState.Enter();

    [DebuggableAction("Set to 10 seconds to end")]
    private void SetTo10SecondsToEnd() => EndIn(10);

    [DebuggableAction("Set to 30 seconds to end")]
    private void SetTo30SecondsToEnd() => EndIn(30);

    private void EndIn(int seconds)
    {
        Ladder.EndIn(TimeSpan.FromSeconds(seconds));
        // The running routine took its waiting time from the old end, so it has to start over.
        TryToResetProgression();
    }
}
