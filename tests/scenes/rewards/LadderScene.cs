/*
 * Climbs the ladder from its button on the map to the box at its top, by watching five videos.
 * Each round waits for the watch button, skips the film, waits for the next step and collects what
 * it brought. The popup of the ladder must have the focus again before the next round begins.
 */
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The player climbs the ladder of videos, up to the box at its top.</summary>
public sealed class LadderScene : TestScene
{
    private static ProgressiveRewardVideoAd Ladder => RewardedVideoAd.ProgressiveRewardRewardedVideo;

    private static StateIdentifier State => StateIdentifier.ProgressiveVideoRewardsPopupState;

    /// <summary>
    /// Must match the ladder's length, as the box is expected right after the last round.
    /// </summary>
    private const int Stairs = 5;

    /// <summary>
    /// Filled by the step that shows the button, and read by the one that clicks it.
    /// </summary>
    private SceneNode? button;

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        TestVideos.Allow();
        LoadGame();
        Do("show its button", () =>
        {
            StateIdentifier.SagaMapState.Enter();
            PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(10);
            Add(ShopButtonsGUI.Create(Place.At(0, 1, 382, 46, 144, -38)));
            button = Add(ProgressiveVideoRewardsEntryButton.Create(Place.At(1, 0, 130, 172, -113, 154)));
        });
        Do("open it", () => Player.Click(button!));
        Until("the ladder is there", State.IsFocused);
        for (var i = 1; i <= Stairs; i++)
        {
            // A copy for each round: the loop has one i for all of them, and a step that runs
            // later would find it at 6. The first video leads to step 2.
            var next = i + 1;
            Until("he can watch a video", () => State.IsFocused() && FindWatchButton() is { IsOperable: true, Transform.LocalScale.X: 1 });
            Do("watch it", () => Player.Click(FindWatchButton()!.Node));
            Until("it shows", () => AdsService.Instance.IsShowingAd);
            Do("wait for its end", () => TestVideos.Film!.Skip());
            Until("he is a step higher", () => Ladder.CurrentProgressionStep == next);
            Until("and has taken what it brings", IsTaken);
        }

        Until("the box opens", StateIdentifier.OpenBoxState.IsFocused);
    }

    /// <summary>
    /// The popup may have other buttons; the one for the video is told by its
    /// TimerCooldownAdButton.
    /// </summary>
    private static Button? FindWatchButton() => State.StateSceneNode?.GetComponentsInChildren<Button>().Find(button => button.GetComponent<TimerCooldownAdButton>() is not null);

    /// <summary>
    /// More than a question: each time it is asked, it clicks the collect button if that is ready.
    /// It is true once the reward is neither open nor queued, so a step that brings no such popup
    /// passes too.
    /// </summary>
    private static bool IsTaken()
    {
        var reward = StateIdentifier.StarRoadRewardState;
        if (reward.IsFocused() && reward.StateSceneNode!.GetComponentInChildren<Button>() is { IsOperable: true, Transform.LocalScale.X: 1 } collect)
        {
            Player.Click(collect.Node);
        }

        return !reward.IsOpen() && !reward.IsQueued();
    }
}
