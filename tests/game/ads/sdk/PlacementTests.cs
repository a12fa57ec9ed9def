/*
 * Tests the ad placements against a plugin whose answers the test gives itself. WrittenCalls notes
 * what the SDK asks of the plugin, VideoListener notes what the SDK tells the game, and the tests
 * compare both lists in order. Answers are sent through OnPluginThread, from a worker as a real
 * plugin might, and reach the listener when the game steps. The factory has to be set before a
 * placement is created, since creating one already calls the plugin.
 */
using CoreAds.API;
using CoreAds.API.Listeners;
using Kv.Ads;

namespace Tests.Game.Ads;

public sealed class PlacementTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly WrittenCalls plugin = new();
    private readonly VideoListener heard = new();

    public PlacementTests()
    {
        game.Open();
        CoreAdsSDK.InstanceFactory = plugin;
        RewardedVideos.SetListener(heard);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhatIsToBeShownWhenLoadedIsShownOnce()
    {
        var placement = RewardedVideos.CreateCoreAdsPlacement("unit");
        placement.ShowAsync();
        OnPluginThread(() => CoreAdsAdLoadCallback.OnAdLoaded(plugin.Id, "net"));
        OnPluginThread(() => CoreAdsAdLoadCallback.OnAdLoaded(plugin.Id, "net"));
        // ShowAsync finds nothing loaded and only asks for a load; the first answer brings the
        // show, and the second adds nothing. The blank after show is where a custom parameter
        // would stand.
        Assert.Equal(["create RewardedVideos unit", "load RewardedVideos", "show "], plugin.Calls);
        plugin.IsLoaded = true;
        placement.ShowAsync();
        Assert.Equal("show ", plugin.Calls[^1]);
        // Create, load, show, show: an ad that is ready is shown at once, without another load.
        Assert.Equal(4, plugin.Calls.Count);
    }

    /// <summary>
    /// A half goes to the nearest even number: 2.5 becomes 2 and 3.5 becomes 4.
    /// </summary>
    [Theory]
    [InlineData(2.5, 2)]
    [InlineData(3.5, 4)]
    public void ARewardComesOnTheMainThreadAsAWholeNumber(double amount, int told)
    {
        RewardedVideos.CreateCoreAdsPlacement("unit");
        OnPluginThread(() => CoreAdsAdEventCallback.OnAdRewarded(plugin.Id, "net", new("coin", amount)));
        Assert.Equal([$"reward {told} coin, main thread: True"], heard.News);
    }

    /// <summary>A late answer belongs to an ad that is no more.</summary>
    [Fact]
    public void AVideoThatKeepsSilentIsGivenUpAndClosed()
    {
        var placement = RewardedVideos.CreateCoreAdsPlacement("unit");
        placement.Show();
        // Kept before giving up, because that creates a new ad and plugin.Id then names the new
        // one.
        var silent = plugin.Id;
        placement.GiveUpShowing();
        Assert.Equal(["create RewardedVideos unit", "show ", "destroy", "create RewardedVideos unit"], plugin.Calls);
        OnPluginThread(() => CoreAdsAdEventCallback.OnAdShown(silent, "net"));
        // The answer for the old id is ignored: the failure told on giving up remains the only
        // news, and the state stays None.
        Assert.Equal(["shown False"], heard.News);
        Assert.Equal(PlacementState.None, placement.State);
    }

    /// <summary>As in games that are not the player's own.</summary>
    [Fact]
    public void WithoutAPluginNothingIsEverReady()
    {
        CoreAdsSDK.InstanceFactory = new CoreAds.Platforms.Editor.CoreAdsInstanceFactory();
        var placement = RewardedVideos.CreateCoreAdsPlacement("unit");
        placement.Preload();
        placement.Show();
        // Both calls are answered with a failure at once, without a step of the game, so nobody is
        // left waiting for a plugin that isn't there.
        Assert.Equal(["loaded False", "shown False"], heard.News);
        Assert.Equal((PlacementState.None, false), (placement.State, placement.IsReady()));
    }

    private void OnPluginThread(Action call)
    {
        // The call is made on a worker thread. The step after it lets the main thread deliver what
        // the SDK has queued.
        Application.Workers.Run(call).ReportErrors();
        game.Step();
    }

    private sealed class VideoListener : IRewardedVideosListener
    {
        public List<string> News { get; } = [];

        public void OnRewardedVideoLoaded(Placement placement, string providerName, bool success) => News.Add($"loaded {success}");

        public void OnRewardedVideoShown(Placement placement, string providerName, bool success) => News.Add($"shown {success}");

        public void OnRewardedVideoDismissed(Placement placement, string providerName) => News.Add("dismissed");

        public void OnRewardedVideoClicked(Placement placement, string providerName) => News.Add("clicked");

        /// <summary>
        /// Also writes down whether it is called on the main thread, so that the test can check the
        /// hand-over from the worker.
        /// </summary>
        public void OnRewardedVideoRewarded(Placement placement, string providerName, string currency, int amount) =>
            News.Add($"reward {amount} {currency}, main thread: {Application.MainThread.IsCurrent}");

        public void OnRewardedVideoImpressionRegistered(Placement placement, string providerName, ImpressionData impressionData) => News.Add("impression");
    }
}
