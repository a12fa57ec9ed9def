/*
 * Checks when the banner is loaded, shown and hidden, by reading the calls that reach the ad
 * plugin. Open starts the whole game with a recording plugin and a given ad unit, then goes
 * through loading to the map. The tests play the plugin's part by raising its callbacks and
 * compare the calls written down since.
 */
using CoreAds.API;
using CoreAds.API.Listeners;
using Rackmoor;

namespace Tests.Game.Ads;

/// <summary>The strip that a build with an ad unit for it would have.</summary>
public sealed class BannerTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly WrittenCalls plugin = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ItComesAfterTheLoadingAndMakesRoomForTheShop()
    {
        Open("banner");
        var created = plugin.Calls.IndexOf("create Banners banner");
        Assert.Equal("load Banners", plugin.Calls[created + 1]);

        // One that fails is tried again later, not at once.
        plugin.Calls.Clear();
        CoreAdsAdLoadCallback.OnAdFailedToLoad(plugin.Id, "none");
        game.Pass(29);
        Assert.DoesNotContain("load Banners", plugin.Calls);
        game.Pass(2);
        Assert.Contains("load Banners", plugin.Calls);

        plugin.IsLoaded = true;
        CoreAdsAdLoadCallback.OnAdLoaded(plugin.Id, "net");
        Assert.Equal("show banner BOTTOM_CENTER", plugin.Calls[^1]);
        StateIdentifier.ShopPopupState.Enter();
        // Hiding may take some frames after the shop opens, but showing again has to follow its
        // exit at once.
        game.StepUntil(() => plugin.Calls[^1] == "hide banner");
        StateIdentifier.ShopPopupState.Exit(ignoreCustomExitCallback: true);
        Assert.Equal("show banner BOTTOM_CENTER", plugin.Calls[^1]);
    }

    [Fact]
    public void TheGameAsItIsHasNone()
    {
        Open("");
        AdsService.Instance.ShowBanner();
        AdsService.Instance.HideBanner();
        // Without its first letter the word matches both "Banners" and "banner".
        Assert.DoesNotContain(plugin.Calls, call => call.Contains("anner", StringComparison.Ordinal));
    }

    private void Open(string unit)
    {
        game.OpenWhole();
        // The plugin and the unit have to be in place before Load starts.
        CoreAdsSDK.InstanceFactory = plugin;
        AdsService.Instance.configuration = new() { BannerUnitId = unit };
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        StateIdentifier.LoadingState.Enter();
        StateIdentifier.SagaMapState.Enter();
        game.Step(2);
    }
}
