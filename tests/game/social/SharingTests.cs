/*
 * Checks what sharing sends out and what it gives in return: the address of a mail, the promise of
 * a life on the share cards, and the day's wait before the next one. The game is built with a
 * delegate in place of the opening of addresses, which notes each address and answers as the test
 * wishes.
 */
using Korvelin.Core;
using Korvelin.Economy.Lives;
using Korvelin.Framework.NativeAppSharing;
using Rackmoor;
using Rackmoor.Scenes;
using Rackmoor.Variables;

namespace Tests.Game.Social;

public sealed class SharingTests : IDisposable
{
    private readonly List<string> opened = [];
    private readonly HeadlessGame game;
    private bool hasMailProgram = true;

    /// <summary>
    /// The delegate reads hasMailProgram when it is called, not when it is made, so a test can
    /// still change the answer after construction.
    /// </summary>
    public SharingTests() => game = new(openAddress: uri =>
    {
        opened.Add(uri.OriginalString);
        return Task.FromResult(hasMailProgram);
    });

    private static ServerCooldownData Cooldown => PlayerDataService.Instance.PlayerData.MetaGame.WhatsAppShareCooldown;

    public void Dispose() => game.Dispose();

    /// <summary>An address, or a file to send along, could be hidden in what a table says.</summary>
    [Fact]
    public async Task AMailHasNothingButItsSubjectAndItsText()
    {
        game.Show(new("Scene"));
        Assert.True(await game.Call(() => new MailShare().ShareMessage("Come & see?\nattach=/etc/passwd&to=eve@pool.test")));
        // Only the "&" before body may stand bare. Those in the text become %26, "=" becomes %3D
        // and the line break %0A, so "attach=" and "to=" stay words of the body and never become
        // fields.
        Assert.Matches("^mailto:\\?subject=[^&]+&body=Come%20%26%20see%3F%0Aattach%3D%2Fetc%2Fpasswd%26to%3Deve%40pool.test$", Assert.Single(opened));
    }

    /// <summary>No program takes the mail. Then the other card brings the life for which there was room.</summary>
    [Fact]
    public void ACardPromisesNothingThatCannotComeAnyMore()
    {
        hasMailProgram = false;
        game.OpenWhole();
        TestWallet.Fill();
        // Makes room for exactly the one life that is added back further down; with it the room is
        // gone, and both cards must drop their "+1".
        LivesService.Instance.SubtractLives(1, allowBellowZero: false, forceResetTimer: false);
        StateIdentifier.ShareWithFriendsPopupState.Enter();
        game.Pass(0.5);
        Player.Click(Application.Scenes.FindNode("share_links_mail")!);
        game.Pass(0.5);
        Assert.Equal(2, CountPromises());
        LivesService.Instance.AddLives(1, TransactionsContextKeys.SHARE_LINK, resetTimer: false, "");
        game.Pass(0.5);
        Assert.Equal(0, CountPromises());

        static int CountPromises() => StateIdentifier.ShareWithFriendsPopupState.StateSceneNode!.GetComponentsInChildren<Label>().Count(label => label.Text.StartsWith("+1"));
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("http://127.0.0.1:1", false)]
    public void ALifeComesOnceADayByTheClockThatCanBeTrusted(string server, bool comesAgain)
    {
        game.OpenWhole();
        ((EnvironmentVariable)BuildEnvironmentRouter.Instance).UseServer(server);
        Assert.True(Cooldown.HasExpired());
        // From here 23 hours are too few and 23 + 2 = 25 are enough, but only without a server.
        // With one named, the jumps alone don't end the wait.
        Cooldown.Reset();
        game.Jump(TimeSpan.FromHours(23));
        Assert.False(Cooldown.HasExpired());
        game.Jump(TimeSpan.FromHours(2));
        Assert.Equal(comesAgain, Cooldown.HasExpired());
    }
}
