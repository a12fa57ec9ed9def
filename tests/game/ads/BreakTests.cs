/*
 * Checks when a film may interrupt the way from a match to the map, and that the player gets there
 * in any case. Allow sets up a player for whom breaks are permitted, and the tests then play
 * matches or take away one condition. LeaveAndSeeBreak leaves the match, skips the film if there
 * is one, and tells whether the notice of a break was seen on the way.
 */
using Korvelin.Configuration;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Ads;

/// <summary>Breaks with a film between two matches. The game can have them, and does without.</summary>
public sealed class BreakTests : IDisposable
{
    private readonly VideoGame video = new();

    /// <summary>
    /// Each action spoils one condition after Allow has fulfilled them all.
    /// </summary>
    public static TheoryData<string, Action> Reasons => new()
    {
        { "There are none in this group", () => Break.SetDebugABTest("none") },
        { "The player has bought something", () => Profile.SetIsPayingUser(true) },
        { "He has just begun", () => Profile.SetMaximumUnlockedLevel(19) },
        { "Only others' devices have them", () => Change(new() { Key = "normal", Enabled = true, AdLimit = 1, AvailableOnPlatform = "Android, iOS" }) },
        { "Only other countries have them", () => Change(new() { Key = "normal", Enabled = true, AdLimit = 1, CountryAvailability = "FR,IT" }) },
        { "There was one in this hour", () => PlayerDataService.Instance.PlayerData.Advertising.DecreaseAdLimitCount("gameplay", 1) },
    };

    private static InterstitialAd Break => InterstitialAd.GameplayInterstitial;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    private static StateIdentifier Notice => StateIdentifier.InterstitialAdBreakPopupState;

    private HeadlessGame Game => video.Game;

    public void Dispose() => video.Dispose();

    [Fact]
    public void ThereAreNoneInTheGameAsItIs()
    {
        video.Kill();
        Profile.SetMaximumUnlockedLevel(40);
        for (var i = 0; i < 5; i++)
        {
            video.EnterMatch();
            Assert.False(LeaveAndSeeBreak());
        }

        Assert.False(Break.IsAdReady());
        Assert.False(AdsService.Instance.CanDisplayInterstitial());
    }

    /// <summary>Four points for the second one, and each loss brings none.</summary>
    [Fact]
    public void TheFirstComesAtOnceAndOthersAfterSomeWins()
    {
        Allow("normal");
        // The limit of nine leaves room for more than one break, so that only the score decides.
        Change(new() { Key = "normal", Enabled = true, AdLimit = 9, AdLimitCooldownInSeconds = 3600, ShowScore = 2, WinScore = 1 });
        Break.ResetAdLimit();
        // The matches are played as the assertion reads the sequence, one after another. The win
        // and the loss after the first break aren't enough; the next win brings the second.
        Assert.Equal([true, false, false, true, false], new[] { true, true, false, true, false }.Select(isWon =>
        {
            video.EnterMatch();
            GameplayService.Instance.SetCurrentMatchState(isWon ? MatchState.Won : MatchState.Quit);
            return LeaveAndSeeBreak();
        }));
    }

    [Fact]
    public void AFilmThatNeverComesHoldsNobody()
    {
        Allow("aggressive");
        video.EnterMatch();
        // Single throws if there is no such command or more than one, so the test can't pass
        // without the trouble it needs.
        VideoGame.Switch(VideoGame.Troubles.All.OfType<ToggleCommand>().Single(command => command.name == "Silence"), on: true);
        Assert.True(LeaveAndSeeBreak());
    }

    [Theory]
    [MemberData(nameof(Reasons), DisableDiscoveryEnumeration = true)]
    public void NoneComesWhen(string reason, Action arrange)
    {
        Allow("normal");
        // Breaks have to be possible first, or the refusal below would prove nothing about the
        // reason.
        Assert.True(Break.IsMeetingRequirements());
        Break.ResetAdLimit();
        arrange();
        Assert.False(Break.IsMeetingRequirements(), reason);
    }

    [Fact]
    public void TheFirstSessionHasNone()
    {
        Profile.SetMaximumUnlockedLevel(40);
        Prepare("aggressive");
        // The level is high enough and a film is ready, so only the session can be the reason.
        // After Kill the level isn't set again: it has to survive the restart.
        Assert.False(Break.IsMeetingRequirements());
        video.Kill();
        Prepare("aggressive");
        Assert.True(Break.IsMeetingRequirements());
    }

    /// <summary>
    /// Replaces the whole row under its key, so properties that are not given fall back to their
    /// defaults.
    /// </summary>
    private static void Change(InterstitialAdPlacementsConfig row) => ConfigurationService.Get<InterstitialAdPlacementsConfigs>()[row.Key] = row;

    /// <summary>In the player's second session, and far on his tour.</summary>
    private void Allow(string group)
    {
        video.Kill();
        Profile.SetMaximumUnlockedLevel(40);
        Prepare(group);
    }

    private void Prepare(string group)
    {
        Break.SetDebugABTest(group);
        // The group is chosen before loading begins, and the wait makes sure that a missing film
        // is never why a break doesn't come.
        AdsService.Instance.TryToPreloadAllAds();
        Game.StepUntil(Break.IsAdReady);
    }

    /// <summary>The player clicks twice. In the end he is on the map, and hears nothing more of it.</summary>
    private bool LeaveAndSeeBreak()
    {
        var (hasNotice, coins) = (false, TestWallet.GetAmount(ProductIds.Coins));
        LevelCommands.Instance.leave.Execute();
        LevelCommands.Instance.leave.Execute();
        Game.StepUntil(() =>
        {
            // Remembered from frame to frame, since the notice is closed again by the time the map
            // is there.
            hasNotice |= Notice.IsOpen();
            VideoGame.Film?.Skip();
            return VideoGame.IsMapThere && !AdsService.Instance.IsBusy;
        }, 30);
        // One more second gives a late popup the chance to show itself before the checks.
        Game.Pass(1);
        Assert.False(Notice.IsOpen() || StateIdentifier.NoAdsAvailablePopupState.IsOpen());
        // The break neither costs nor brings coins.
        Assert.Equal(coins, TestWallet.GetAmount(ProductIds.Coins));
        return hasNotice;
    }
}
