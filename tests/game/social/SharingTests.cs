using Korvelin.Core;
using Korvelin.Framework.NativeAppSharing;
using Rackmoor;
using Rackmoor.Variables;

namespace Tests.Game.Social;

public sealed class SharingTests : IDisposable
{
    private readonly List<string> opened = [];
    private readonly HeadlessGame game;

    public SharingTests() => game = new(openAddress: uri =>
    {
        opened.Add(uri.OriginalString);
        return Task.FromResult(true);
    });

    private static ServerCooldownData Cooldown => PlayerDataService.Instance.PlayerData.MetaGame.WhatsAppShareCooldown;

    public void Dispose() => game.Dispose();

    /// <summary>An address, or a file to send along, could be hidden in what a table says.</summary>
    [Fact]
    public async Task AMailHasNothingButItsSubjectAndItsText()
    {
        game.Show(new("Scene"));
        Assert.True(await game.Call(() => new MailShare().ShareMessage("Come & see?\nattach=/etc/passwd&to=eve@pool.test")));
        Assert.Matches("^mailto:\\?subject=[^&]+&body=Come%20%26%20see%3F%0Aattach%3D%2Fetc%2Fpasswd%26to%3Deve%40pool.test$", Assert.Single(opened));
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("http://127.0.0.1:1", false)]
    public void ALifeComesOnceADayByTheClockThatCanBeTrusted(string server, bool comesAgain)
    {
        game.OpenWhole();
        ((EnvironmentVariable)BuildEnvironmentRouter.Instance).UseServer(server);
        Assert.True(Cooldown.HasExpired());
        Cooldown.Reset();
        game.Jump(TimeSpan.FromHours(23));
        Assert.False(Cooldown.HasExpired());
        game.Jump(TimeSpan.FromHours(2));
        Assert.Equal(comesAgain, Cooldown.HasExpired());
    }
}
