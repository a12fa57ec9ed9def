using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>A player who has lost lives gets one for a video: on the panel of his lives, and on the map.</summary>
public sealed class LifeForVideoScene : TestScene
{
    private static StateIdentifier Lives => StateIdentifier.LivesWalletPopupState;

    protected override void Build()
    {
        TestVideos.Allow();
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("have lost two lives on level 3", () =>
        {
            TestWallet.Debit(ProductIds.Life, 2);
            PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(2);
            StateIdentifier.SagaMapState.Enter();
            Add(new SceneNode("Bar", Place.Fill()) { MapBar.Compose() });
        });
        Until("there is a video", () => RewardedVideoAd.FreeLifeRewardedVideo.IsAdReady());
        Do("look at the lives", Lives.Enter);
        Until("one is offered", () => TestVideos.FindButton(Lives, "+1") is { IsOperable: true });
        Do("watch the video", () => Player.Click(TestVideos.FindButton(Lives, "+1")!.Node));
        Until("the balls roll", () => TestVideos.Film is { Elapsed: > 0.5f });
        Until("there is one more life", () => TestWallet.GetAmount(ProductIds.Life) == 4 && !AdsService.Instance.IsShowingAd);
        Until("the next one is offered", () => TestVideos.FindButton(Lives, "+1") is { IsOperable: true });
        Do("close the panel", () => Player.Tap(KeyCode.Escape));
        Until("under the hearts there is another way", () => Application.Scenes.FindAll<LivesAdPrompt>().Single().Transform.LocalScale.Y >= 1);
    }
}
