namespace Rackmoor.Scenes;

/// <summary>The player climbs the ladder of videos, up to the box at its top.</summary>
public sealed class LadderScene : TestScene
{
    private static ProgressiveRewardVideoAd Ladder => RewardedVideoAd.ProgressiveRewardRewardedVideo;

    private static StateIdentifier State => StateIdentifier.ProgressiveVideoRewardsPopupState;

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("show its button", () =>
        {
            StateIdentifier.SagaMapState.Enter();
            Ladder.IsOpenToTesters = true;
            Add(ShopButtonsGUI.Create(Place.At(0, 1, 382, 46, 144, -38)));
            Player.Click(Add(ProgressiveVideoRewardsEntryButton.Create(Place.At(1, 0, 130, 172, -113, 154))));
        });
        Until("the ladder is there", State.IsFocused);
        for (var i = 1; i <= Ladder.MaximumViews; i++)
        {
            var next = i + 1;
            Until("he can watch a video", () => State.IsFocused() && FindWatchButton() is { IsOperable: true, Transform.LocalScale.X: 1 });
            Do("watch it", () => Player.Click(FindWatchButton()!.Node));
            Until("he is a step higher", () => Ladder.CurrentProgressionStep == next);
            Until("and has taken what it brings", IsTaken);
        }

        Until("the box opens", StateIdentifier.OpenBoxState.IsFocused);
    }

    private static Button? FindWatchButton() => State.StateSceneNode?.GetComponentsInChildren<Button>().Find(button => button.Node.name == "Watch");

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
