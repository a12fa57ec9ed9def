/*
 * Watches the ladder of videos in a whole game and checks that each step pays once, that drawn
 * prizes outlast a kill, and that unusable ones are drawn again. Start opens the game with videos
 * allowed; the constructor calls it, and so does the test that kills the game. Ladder is looked up
 * at each use, so it also serves the reopened game.
 */
using Korvelin.Configuration;
using Rackmoor;
using Rackmoor.Scenes;
using Tests.Game.Ads;

namespace Tests.Game.Rewards;

/// <summary>What the ladder of videos pays, and when it is drawn anew.</summary>
public sealed class LadderPrizesTests : IDisposable
{
    private const int Steps = 5;

    private readonly HeadlessGame game = new();

    public LadderPrizesTests() => Start();

    private static ProgressiveRewardVideoAd Ladder => RewardedVideoAd.ProgressiveRewardRewardedVideo;

    public void Dispose() => game.Dispose();

    [Fact]
    public void EachVideoPaysItsStepOnceAlsoWhenTheGameIsKilledAfterIt()
    {
        var coins = TestWallet.GetAmount(ProductIds.Coins);
        VideoGame.Watch(game, Ladder);
        // The prize of the step to come, which must be the same after the kill: the draw is kept,
        // not repeated.
        var second = Ladder.RewardsForSteps[2].Single();
        game.Step(20);
        game.Kill();
        Start();
        Assert.Equal((2, coins + 25, second), (Ladder.CurrentProgressionStep, TestWallet.GetAmount(ProductIds.Coins), Ladder.RewardsForSteps[2].Single()));

        // The step counts on past the last one, so the loop ends at 6.
        while (Ladder.CurrentProgressionStep <= Steps)
        {
            VideoGame.Watch(game, Ladder);
        }

        Assert.Equal((Steps + 1, coins + 125), (Ladder.CurrentProgressionStep, TestWallet.GetAmount(ProductIds.Coins)));
        Assert.InRange(TestWallet.GetAmount(second.Id), 1, 2);
        Assert.Equal("15m", ProgressiveVideoRewardsRewardHandler.GetStepRewardVisual(Ladder.RewardsForSteps[4].Single(), 4).iconText);
    }

    /// <summary>
    /// A text that breaks off, a first step without prizes, and a prize that its table no longer
    /// has. The actions run only inside the test, after a first draw.
    /// </summary>
    public static TheoryData<Action> Faults => new()
    {
        () => Application.Preferences.Set("pvr_rewards", "{\"steps\":3"),
        () => Application.Preferences.Set("pvr_rewards", "{\"steps\":[{\"Key\":1,\"Value\":[]}]}"),
        () => ConfigurationService.Get<ProgressiveVideoRewardsPrizes>().Remove(new(1, ProductIds.Coins)),
    };

    /// <summary>Newer content may have lost a prize, and a file can be damaged.</summary>
    [Theory]
    [MemberData(nameof(Faults), DisableDiscoveryEnumeration = true)]
    public void PrizesThatAreGoneAreDrawnAnew(Action damage)
    {
        ProgressiveVideoRewardsRewardHandler.FetchRewards(Steps);
        // Added after the first draw, which therefore can't hold it. Finding it in step 1 later
        // proves that the prizes were drawn anew.
        ConfigurationService.Get<ProgressiveVideoRewardsPrizes>()[new(1, ProductIds.Reposition)] = new() { Step = 1, Reward = ProductIds.Reposition, Amount = 1, Mode = "required", RewardType = "single_product" };
        damage();
        var prizes = ProgressiveVideoRewardsRewardHandler.FetchRewards(Steps);
        Assert.Equal(Enumerable.Range(1, Steps), prizes.Keys.Order());
        Assert.Contains(prizes[1], prize => prize.Id == ProductIds.Reposition);
        // Fetched again without damage, the prizes stay, so the new draw was kept.
        Assert.Equal(prizes[2], ProgressiveVideoRewardsRewardHandler.FetchRewards(Steps)[2]);
    }

    private void Start()
    {
        // Videos are allowed before the game loads, and ads are initialized only once loading is
        // complete.
        TestVideos.Allow();
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        AdsService.Instance.TryToInitializeAdsImplementation();
    }
}
