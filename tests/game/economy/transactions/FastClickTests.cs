/*
 * Clicks the same spot three times in quick succession and checks that one purchase was made. Both
 * tests open a place that sells a refill of lives and leave the clicking to ClickOften, which
 * differs between cases only in the frames between clicks. A refill costs 300 of the 1000 starting
 * coins, so 700 must be left where three purchases would leave 100.
 */
using Korvelin.Economy.Lives;
using Korvelin.PromoSystem;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Economy;

/// <summary>Whoever clicks in haste pays once.</summary>
public sealed class FastClickTests : IDisposable
{
    private const int Clicks = 3;

    private readonly HeadlessGame game = new();

    public FastClickTests()
    {
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        // Finished loading alone isn't enough; the products have to be registered too before the
        // tests buy anything.
        game.StepUntil(() => loading.IsCompleted && EconomyWrapper.AreProductsRegistered);
    }

    private static long Coins => TestWallet.GetAmount(ProductIds.Coins);

    public void Dispose() => game.Dispose();

    /// <param name="frames">From one click to the next.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void ARefillOfLives(int frames)
    {
        LivesService.Instance.SubtractLife();
        StateIdentifier.LivesWalletPopupState.Enter();
        ClickOften(() => Application.Scenes.FindAll<RefillLivesConsumableButton>().Single().Node, frames);
        // Here the refill is used at once: the lost life is back, which makes 5, and no refill
        // stays in the wallet. The shop below leaves its refill there, hence the 1.
        Assert.Equal((700, 5, 0), (Coins, LivesService.Instance.LivesAmount, TestWallet.GetAmount(ProductIds.LifeRefill)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(12)]
    public void ACardOfTheShop(int frames)
    {
        new OpenedShop(game).Open(Korvelin.Rackmoor.Promos.RKMLayoutDelegateDisplayTypes.ShopLives);
        // Other nodes can carry the lock as well; one with an ActionComponent is wanted, since the
        // click needs something to act on.
        ClickOften(() => Application.Scenes.FindAll<LockWhileBuying>().First(found => found.Node.GetComponent<ActionComponent>() is not null).Node, frames);
        Assert.Equal((700, 1), (Coins, TestWallet.GetAmount(ProductIds.LifeRefill)));
    }

    private void ClickOften(Func<SceneNode> find, int frames)
    {
        // The button is looked up only after this wait, which is why the caller passes a function
        // and not a node. Its centre is then taken once, so later clicks land on the same point
        // whatever has become of the button.
        game.Pass(1.5);
        var button = Player.CentreOf(find());
        for (var i = 0; i < Clicks; i++)
        {
            Player.Click(button);
            game.Step(frames);
        }

        game.Pass(1);
    }
}
