using Korvelin.Core;
using Korvelin.Economy.Lives;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Economy;

public sealed class ConsumableProductCommandTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public ConsumableProductCommandTests()
    {
        game.OpenWhole();
        TestWallet.Fill();
        BoosterVariables.Instance.canUseConsumables.Value = true;
    }

    public void Dispose() => game.Dispose();

    /// <summary>One purchase is unknown, the other brings something else.</summary>
    [Theory]
    [InlineData("no_such_thing")]
    [InlineData("buy_shots")]
    public void WhatThePurchaseDoesNotBringIsNeitherFreeNorPaidFor(string transaction)
    {
        var (uses, ends) = (0, new List<bool>());
        var booster = DataAsset.Load(new ConsumableRuleVariableDefinition(ProductIds.Undo, transaction));
        var command = new ConsumableProductCommand(booster) { successCommand = new TestCommand(() => uses++) };
        command.Ended += ends.Add;
        command.Execute();
        game.Step(5);
        Assert.Equal((0, 1000L, 3L), (uses, TestWallet.GetAmount(ProductIds.Coins), TestWallet.GetAmount(ProductIds.Undo)));
        Assert.Equal([false], ends);
    }

    [Fact]
    public void WhatLastsIsPaidForOnce()
    {
        var (isActive, uses) = (new BoolVariable(), 0);
        BoosterVariables.Instance.canUseConsumables.Value = true;
        var command = new ActiveConsumableProductCommand(BoosterVariables.Instance.repositionDefinition, isActive) { successCommand = new TestCommand(() => uses++) };
        var before = TestWallet.GetAmount(ProductIds.Reposition);
        command.Execute();
        isActive.Value = true;
        command.Execute();
        Assert.Equal((2, before - 1), (uses, TestWallet.GetAmount(ProductIds.Reposition)));
    }

    [Fact]
    public void EndlessLivesInStockBecomeTime()
    {
        TestWallet.Credit(ProductIds.InfiniteLives, 400);
        new InfiniteLivesConsumableProductCommand(LivesVariables.Instance.infiniteLives6Hours).Execute();
        Assert.Equal((true, 40L), (LivesService.Instance.HasInfiniteLivesModifier, TestWallet.GetAmount(ProductIds.InfiniteLives)));
        Assert.StartsWith("06:00:00", LivesService.Instance.DisplayInfiniteLivesRemainingTime());
    }
}
