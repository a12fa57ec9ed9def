/*
 * Logs testers in through the settings screen of a headless game and checks friends, login rewards
 * and the handling of bad answers. Open connects the in-process server and waits until the map
 * takes input; Login clicks through the settings and the account dialog; PlayAsFox joins the two
 * and sets a level for others to see. The tests on bad answers then swap the network for Liar and
 * call the friends update directly. Find by level reads the result back.
 */
using System.Net;
using Korvelin.Configuration;
using Korvelin.Core;
using Korvelin.Economy.Lives;
using Korvelin.Rackmoor.AppleSignIn;
using Korvelin.Rackmoor.Map.Friends;
using Korvelin.Rackmoor.Social;
using Rackmoor;
using Rackmoor.Scenes;
using Tests.Services;

namespace Tests.Game.Social;

/// <summary>Two testers, each at his own computer, with the real server.</summary>
public sealed class FriendsTests : IDisposable
{
    private readonly ServerInside server = new();
    private readonly HeadlessGame game = new();

    private static FacebookFriendsService Friends => FacebookFriendsService.Instance;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Fact]
    public void EachSeesHowFarTheOtherIsAlsoAfterARestart()
    {
        PlayAsFox();
        // Fox's level has to reach the server before the move, because Owl's computer can learn it
        // from there alone.
        game.MoveTo("owl's");
        Open();
        Login("owl");
        game.StepUntil(() => Friends.HasFriends);
        Assert.Equal(("Fox", 3), Find(level: 3));
        game.StepUntil(() => Application.Scenes.FindAll<SagaMapFriendGUI>().Any());

        game.Close();
        Open();
        // No Login follows this restart, so the link, the name and the friend must all come back
        // by themselves.
        game.StepUntil(() => StartUp.Instance.sessionManager.LinkedWithHoldry);
        Assert.Equal((true, "Owl", ("Fox", 3)), (AppleSignInService.Instance.IsLoggedIn, Profile.DisplayName, Find(level: 3)));

        // Logging out must empty the list at once, which makes the wait after the next login proof
        // that the friends were fetched again.
        AppleSignInService.Instance.Logout();
        Assert.False(Friends.HasFriends);
        Login("owl");
        game.StepUntil(() => Friends.HasFriends);
    }

    [Fact]
    public void TheFirstLoginPaysAndNoOther()
    {
        Open();
        var coins = TestWallet.GetAmount(ProductIds.Coins);
        Login("fox");
        Assert.Equal(coins + 500, TestWallet.GetAmount(ProductIds.Coins));
        // The same tester logs in again on the same computer, so the reward must be remembered
        // beyond the logout.
        AppleSignInService.Instance.Logout();
        Login("fox");
        Assert.Equal(coins + 500, TestWallet.GetAmount(ProductIds.Coins));
    }

    /// <summary>
    /// The four cases are no connection, an error status, text that is not valid JSON, and valid
    /// JSON that is an object instead of a list.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData("503")]
    [InlineData("[[[")]
    [InlineData("""{"name":"Eve"}""")]
    public void WithoutASoundAnswerTheListStaysAsItIs(string? answer)
    {
        PlayAsFox();
        // Ann is added locally and is not on the server, so she would be gone if a bad answer were
        // taken for an empty or new list.
        Friends.AddOrUpdateFriend(new("Ann", "77", 5));
        SharedHttp.ReplaceNetwork(new Liar(answer), framesWait: true);
        Friends.DeleteLastLoadedKey();
        game.Call(() => Friends.UpdateFriendsFromServerAsync());
        game.Pass(1);
        Assert.Equal(("Ann", 5), Find(level: 5));
        // A failed update must not count as done, or the next attempt would be put off.
        Assert.True(Friends.ShouldUpdateFriendsFromServer());
    }

    [Fact]
    public void AFriendWhoLiesHarmsNobody()
    {
        PlayAsFox();
        // The answer is a list in which some entries can be repaired and others must be dropped.
        // One bad entry must not cost the player the rest, so the second is still expected as a
        // friend.
        SharedHttp.ReplaceNetwork(
            new Liar("""
                [
                    { "name": "<size=900>../../a\u202Eb\nAnnabella the Incredible", "id": "../x", "public_progression": { "maximumUnlockedLevel": 1e300, "totalAccuracy": 1000, "totalStars": -5, "cueProductID": "../../cue" } },
                    { "name": 7, "id": "8", "public_progression": { "maximumUnlockedLevel": 2 } },
                    { "name": "New", "id": "9", "public_progression": {} },
                    { "name": "Text", "id": "10", "public_progression": { "totalStars": "many" } },
                    { "name": "Nobody" }, null, 5
                ]
                """),
            framesWait: true);
        Friends.DeleteLastLoadedKey();
        game.Call(() => Friends.UpdateFriendsFromServerAsync());
        game.StepUntil(() => Friends.HasFriends);

        Assert.True(Friends.TryGetNextFriend(out var liar));
        // The direction mark and the line break are removed and the name is cut to 20 characters:
        // 10 for the tag, 6 for the dots and slashes, then "abAn". Accuracy 1000 is held to 100,
        // and stars of -5 become 0.
        Assert.Equal(("<size=900>../../abAn", 100f, 0), (liar.Name, liar.PublicProgression.TotalAccuracy, liar.PublicProgression.TotalStars));
        // The name was a number, so "Player" stands in for it, while the valid level 2 is kept.
        Assert.Equal(("Player", 2), Find(level: 2));
        // An empty progression and a text in place of a number both cause the entry to be left
        // out.
        Assert.False(Friends.TryGetFriendByID("9", out _) || Friends.TryGetFriendByID("10", out _));
        // The comparison popup is opened with the cleaned friend and left running, to see that the
        // odd cue and the huge level do not break it.
        FacebookFriendsService.ComparePlayers(liar);
        game.StepUntil(() => StateIdentifier.PlayerComparisonPopup.IsOpen());
        game.Pass(3);
    }

    [Fact]
    public void WhateverTheFirstLoginBringsIsInUseAtOnce()
    {
        Open();
        // The reward is pointed at a known bundle, so that the expected lives and cue are fixed.
        ConfigurationService.Get<BundleRewards>()["login"] = new() { Key = "login", BundleId = "deal_starter_2" };
        new AwardFBRewardCommand().Execute();
        // The infinite lives must already be running, with none left in the wallet, and the cue
        // must be equipped, not merely owned.
        Assert.Equal((true, 0, "cue:victory"), (LivesService.Instance.HasInfiniteLivesModifier, TestWallet.GetAmount(ProductIds.InfiniteLives), CuesService.Instance.EquippedCueData!.CueProductId));
    }

    private static (string Name, int Level) Find(int level)
    {
        // Single makes the test fail on no friend as well as on two at the level, so a duplicate
        // after an update would be noticed.
        var friend = Assert.Single(Friends.GetFriendsOnLevel(level, 9));
        return (friend.Name, friend.PublicProgression.MaximumUnlockedLevel);
    }

    private void PlayAsFox()
    {
        Open();
        Profile.SetMaximumUnlockedLevel(3);
        Login("fox");
        game.Pass(1);
    }

    /// <summary>As a tester does it, in the settings. The first time he reads there of the coins that it brings.</summary>
    private void Login(string tester)
    {
        // Read before the first click, because the login itself pays the reward and IsDue would
        // then no longer tell which path was taken.
        var isFirst = AwardFBRewardCommand.IsDue;
        Open(StateIdentifier.SettingsState);
        Click(StateIdentifier.SettingsState.StateSceneNode!.GetComponentInChildren<SettingsSocialAppleLogin>()!.Node.GetComponentInChildren<Button>()!);
        if (isFirst)
        {
            game.StepUntil(() => Popup.IsOpen(StateIdentifier.FacebookUpgradeState));
            game.Pass(0.5);
            Click(Find(StateIdentifier.FacebookUpgradeState.StateSceneNode!, "menu_fb_upgrade_button"));
        }

        // The account dialog lies in an outer dialog and not under the settings node. Its buttons
        // are named after the testers, so the name picks the account.
        Click(Find(Application.Scenes.FindAll<OuterDialog>().Single().Node, tester));
        // Being linked is not enough: both popups must have closed as well, so that the caller
        // goes on from the map.
        game.StepUntil(() => StartUp.Instance.sessionManager.LinkedWithHoldry && !StateIdentifier.SettingsState.IsOpen() && !StateIdentifier.FacebookUpgradeState.IsOpen());
    }

    private static Button Find(SceneNode screen, string name) => screen.GetComponentsInChildren<Button>().Find(button => button.Node.name == name)!;

    private void Open(StateIdentifier state)
    {
        state.Enter();
        game.Pass(0.5);
    }

    private void Click(Button button)
    {
        Player.Click(button.Node);
        game.Pass(0.5);
    }

    private void Open()
    {
        // Every start sets the server's handler again, before Play, since a handler from an
        // earlier start or a Liar could otherwise still be in place.
        SharedHttp.ReplaceNetwork(server.CreateHandler(), framesWait: true);
        game.Play(environment: BuildEnvironment.Development);
        game.StepUntil(() => StateIdentifier.SagaMapState.IsFocused() && !BlackOverlayService.Instance.IsBlockingInput);
    }

    /// <summary>Answers everything with the same text or status; null: not at all.</summary>
    private sealed class Liar(string? answer) : HttpMessageHandler
    {
        /// <summary>
        /// Null throws instead of returning a response. Text that parses as a whole number, such as
        /// "503", becomes a bare status; any other text is sent as the body with status 200.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) => Task.FromResult(
            answer is null ? throw new HttpRequestException("Nobody answers")
            : int.TryParse(answer, out var status) ? new HttpResponseMessage((HttpStatusCode)status)
            : new() { Content = new StringContent(answer) });
    }
}
