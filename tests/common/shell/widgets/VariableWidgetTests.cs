/*
 * Checks widgets that follow events, prices and wallet stocks. The constructor opens the game and
 * fills the test wallet, so the product variables start with a stock. Tests then change a variable
 * and read the label or the active nodes, mostly without a step, because the widgets are expected
 * to react at once.
 */
using Korvelin.Core;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Common.Shell;

public sealed class VariableWidgetTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public VariableWidgetTests()
    {
        game.Open();
        TestWallet.Fill();
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void EventsSwitchAnObjectOnAndOff(bool startHidden)
    {
        var (on, off) = (DataAsset.Load(new ScriptableEvent()), DataAsset.Load(new ScriptableEvent()));
        var node = new SceneNode("Sign", Place.Fill()) { new ActivateOnTrigger { startHidden = startHidden, activateTrigger = on, deactivateTrigger = off } }.Enter();
        Assert.Equal(!startHidden, node.IsActive);

        // The node is inactive from here on, yet its component must still hear the other event, or
        // nothing could switch it on again.
        off.Trigger();
        Assert.False(node.IsActive);
        new SceneNode("Sender") { new EventOnStart { eventToSend = on } }.Enter();
        game.Step();
        Assert.True(node.IsActive);
    }

    [Fact]
    public void ABoosterIsFreeWhileThePlayerOwnsOne()
    {
        var undos = DataAsset.Load(new WalletProductVariable(ProductIds.Undo));
        var price = DataAsset.Load(new LongVariable { initialValue = 1500 });
        var logger = new UIConsumableVariableLogger { label = new(), variable = price, inventory = undos, freeString = "free", prefix = "-", suffix = "!" };
        Show(logger.label, logger);
        Assert.Equal("free", logger.label.Text);

        // Takes the whole stock, so the price shows. A price of 0 also reads as free, even without
        // a stock.
        undos.Debit(3);
        Assert.Equal("-1500!", logger.label.Text);
        price.Value = 0;
        Assert.Equal("free", logger.label.Text);

        logger.Node.IsActive = false;
        price.Value = 1234;
        // The stock goes up and back to zero while the widget is inactive, and the label keeps its
        // old text. Activating the node must bring it up to date: 1234 becomes 1.23K.
        undos.CreditRefund(1);
        undos.Debit(1);
        Assert.Equal("free", logger.label.Text);
        logger.kiloFormat = true;
        logger.Node.IsActive = true;
        Assert.Equal("-1.23K!", logger.label.Text);
    }

    [Fact]
    public void ACounterShowsUsesAndGivesWayToASignAtNone()
    {
        // One use costs two pieces, and the label counts whole uses: a stock of 3 shows 1, and 4
        // shows 2. At none the text is empty and the plus sign takes the badge's place.
        Korvelin.Configuration.ConfigurationService.Get<ProductUsageMultiplier>()[ProductIds.ExtraShots] = new() { QelProductId = ProductIds.ExtraShots, UsageMultiplier = 2 };
        var shots = DataAsset.Load(new WalletProductVariable(ProductIds.ExtraShots));
        var (badge, plus) = (new SceneNode("Badge"), new SceneNode("Plus"));
        var logger = new UIInventoryCounterVariableLogger { label = new(), variable = shots, objectToDisableOnZeroInventory = badge, objectToEnableOnZeroInventory = plus };
        Show(logger.label, logger);
        Assert.Equal(("1", true, false), (logger.label.Text, badge.IsActive, plus.IsActive));

        shots.Debit(3);
        Assert.Equal(("", false, true), (logger.label.Text, badge.IsActive, plus.IsActive));
        shots.CreditRefund(4);
        Assert.Equal(("2", true, false), (logger.label.Text, badge.IsActive, plus.IsActive));
    }

    private void Show(params SceneComponent[] components)
    {
        var node = new SceneNode("Widget", Place.Centre(200, 50));
        // The components share one node and are added in the order given, so the label is there
        // before the logger that writes to it.
        Array.ForEach(components, node.Add);
        node.Enter();
        game.Step();
    }
}
