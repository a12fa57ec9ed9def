namespace Rackmoor;

/// <summary>Lets an extra shot that a pocket gave fly into the display of turns.</summary>
public sealed class PocketRewardExtraShotAnimationManager : SceneComponent
{
    private static PocketRewardVariables Rewards => PocketRewardVariables.Instance;

    private ItemsMoveWithEmphasisAnimation Flight => GetComponent<ItemsMoveWithEmphasisAnimation>()!;

    protected override void OnEnable() => this.Follow(HudVariables.Instance.pocketRewardExtraShotAnimationEvent, StartAnimation);

    private void StartAnimation()
    {
        Rewards.pocketRewardGivingExtraShot.Value = true;
        PlaceStart();
        Flight.StartAnimation(1, onFinished: Arrive, onItemArrival: Arrive, onCanceled: Cancel);
    }

    /// <summary>The turn that waits may begin: it counts the shot.</summary>
    private static void Arrive() => HudVariables.Instance.pocketRewardVisualAnimationRunning.Value = false;

    private static void Cancel()
    {
        Rewards.pocketRewardGivingExtraShot.Value = false;
        Arrive();
    }

    /// <summary>Over the pocket: the display's own space is the window's.</summary>
    private void PlaceStart()
    {
        if (Application.Drawing.MainCamera is { } camera)
        {
            Flight.startPosition!.Position = camera.WorldToScreen(new(Rewards.currentPocketRewardPosition.Value, 0));
        }
    }
}
