/*
 * Checks how the coin counter follows the wallet: it runs up to a new amount over time, waits
 * while it is held or hidden, and can count for show. The constructor fills the wallet before the
 * node enters the scene, so each test begins with 1000 on display. The tests change the shared
 * wallet variables, let game time pass and read the amount shown by the Counter; ranges are used
 * where a count is still under way.
 */
using Korvelin.Core;
using Korvelin.Rackmoor.Audio.Events;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Economy;

public sealed class CurrencyNodeTests : IDisposable
{
    private readonly HeadlessGame game = new();
    /// <summary>
    /// Made by a field initializer, so after the game object but before the constructor body. It
    /// enters the scene only once the services, the wallet and the audio are ready.
    /// </summary>
    private readonly SceneNode node = CurrencyNode.Create(Place.Centre(176, 44));

    public CurrencyNodeTests()
    {
        game.Open(new PlayerDataService());
        TestWallet.Fill();
        AudioManager.Instance!.Initialize();
        node.Enter();
        game.Step();
    }

    private static WalletVariables Wallet => WalletVariables.Instance;

    private long Shown => node.GetComponent<Counter>()!.Amount;

    public void Dispose() => game.Dispose();

    [Fact]
    public void CoinsAreCountedAlsoThoseThatComeMeanwhile()
    {
        Assert.Equal(1000, Shown);
        Wallet.coins.CreditRefund(1000);
        game.Pass(0.5);
        // About half way from 1000 to 2000. The single coin credited next must not throw the count
        // back or end it at once, and it is included in the final 2001.
        Assert.InRange(Shown, 1300, 1600);

        Wallet.coins.CreditRefund(1);
        game.Pass(0.8);
        Assert.InRange(Shown, 1500, 2000);
        game.Pass(0.5);
        Assert.Equal(2001, Shown);

        // From then on a count lets the player look first.
        Wallet.coins.Debit(1);
        game.Pass(0.9);
        Assert.Equal(2001, Shown);
        game.Pass(0.2);
        Assert.Equal(2000, Shown);
    }

    [Fact]
    public void TheRichestPlayerSeesEachCoin()
    {
        // The total is 1000 + 3 * 2147483647 = 6442451942, well beyond an int. The amount must
        // stay a long all the way to the display, and 3L keeps the expected value one too.
        for (var gift = 0; gift < 3; gift++)
        {
            Wallet.coins.CreditRefund(int.MaxValue);
        }

        game.Pass(5);
        Assert.Equal(1000 + (3L * int.MaxValue), Shown);
    }

    /// <summary>A reward that is still in its box must not show in the coins already.</summary>
    [Fact]
    public void ACounterThatIsHeldOrHiddenCountsAfterwards()
    {
        Wallet.canUpdateCurrency.Value = false;
        Wallet.coins.CreditRefund(10);
        game.Pass(1);
        Assert.Equal(1000, Shown);
        Wallet.canUpdateCurrency.Value = true;
        game.Pass(1);
        Assert.Equal(1010, Shown);

        // An inactive node leaves its display as it was, at 1010, and catches up only once it is
        // active again.
        node.IsActive = false;
        Wallet.coins.CreditRefund(10);
        game.Pass(2);
        Assert.Equal(1010, Shown);
        node.IsActive = true;
        game.Pass(2);
        Assert.Equal(1020, Shown);
    }

    [Fact]
    public void CoinsCanBeCountedForShowAndHidden()
    {
        var coins = node.GetComponent<CurrencyNode>()!;
        // The first argument is where the count begins. With 0 as the second it ends at the 1000
        // in the wallet, passing about 500 half way; with 50 it ends at 50, although the wallet
        // still holds 1000.
        coins.AnimateValueChange(0, 0);
        game.Pass(0.75);
        Assert.InRange(Shown, 450, 550);
        game.Pass(0.8);
        Assert.Equal(1000, Shown);

        coins.AnimateValueChange(1000, 50);
        game.Pass(1.6);
        Assert.Equal(50, Shown);
        coins.HideText();
        Assert.Equal("", node.GetComponent<Counter>()!.Text);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ACountIsHeardUnlessCoinsAreSilent(bool canPlay)
    {
        Wallet.canPlayCoinSound.Value = canPlay;
        Wallet.coins.CreditRefund(10);
        game.Step(2);
        Assert.Equal(canPlay, AudioEvents.Coins.IsPlaying());
    }
}
