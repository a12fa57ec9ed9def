using Korvelin.Localization;
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The only turn is lost: a video brings one more, if it is watched to its end. In a match it is offered once.</summary>
public sealed class ShotForVideoScene : TestScene
{
    private static StateIdentifier Offer => StateIdentifier.OutOfTurnsAdState;

    protected override void Build()
    {
        TestVideos.Allow();
        LoadGame();
        Do("own no shots, and have come to level 6", () =>
        {
            TestWallet.Debit(ProductIds.ExtraShots, 3);
            PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(5);
        });
        Do("open a level with one turn", () => BoosterTable.Enter(turns: 1));
        Until("it can be played, and there is a video", () => BoosterTable.IsPlayersTurn && RewardedVideoAd.OutOfTurnsRewardedVideo.IsAdReady());
        Do("waste it", () => CueHand.Strike(new(-61, 40), 0.2f));
        Until("a video is offered", () => TestVideos.FindButton(Offer, LocalizationKeys.OUT_OF_TURNS_ADPOPUP_ADBUTTON_TEXT.Localize()) is { IsOperable: true });
        Do("watch it", () => Player.Click(TestVideos.FindButton(Offer, LocalizationKeys.OUT_OF_TURNS_ADPOPUP_ADBUTTON_TEXT.Localize())!.Node));
        Until("the balls roll", () => TestVideos.Film is { Elapsed: > 0.5f });
        Until("the match goes on with one shot", () => !Offer.IsOpen() && BoosterTable.IsPlayersTurn && !AdsService.Instance.IsShowingAd && BoosterTable.Match.currentRuleset.Value!.TurnRule.RemainingTurns() == 1);
        Do("waste that too", () => CueHand.Strike(new(-61, -40), 0.2f));
        Until("there is no second video, only shots to be bought", () => TestVideos.FindButton(StateIdentifier.OutOfTurnsState, $"{EconomyWrapper.CoinPrice("buy_shots")}") is { IsOperable: true });
    }
}
