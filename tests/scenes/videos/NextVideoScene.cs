using CoreAds.Platforms.Desktop;

namespace Rackmoor.Scenes;

/// <summary>A player asks for a film while it is still being loaded.</summary>
public sealed class NextVideoScene : TestScene
{
    protected override void Build()
    {
        TestVideos.Allow();
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("let films load slowly", () =>
        {
            VideoTroubles.Instance.loadSlowly.Execute();
            StateIdentifier.SagaMapState.Enter();
        });
        Until("one is on its way", () => RewardedVideoAd.RentCueRewardedVideo.IsOnItsWay);
        Do("ask for it", () => RewardedVideoAd.RentCueRewardedVideo.Watch());
        Until("he is asked to wait", () => Popup.GetInstance<VideoComingPopup>(StateIdentifier.VideoComingPopupState) is { Waited: > 0.8f });
    }
}
