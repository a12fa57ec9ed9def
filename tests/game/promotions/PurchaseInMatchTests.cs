/*
 * Strikes a ball and buys a cue the player can't afford while it rolls, to show that the popup
 * about missing coins waits until the table is at rest.
 */
using Korvelin.Core;
using Korvelin.PromoSystem;
using Korvelin.Rackmoor.Promos;
using Rackmoor;

namespace Tests.Game.Promotions;

/// <summary>The shop opens over a match too.</summary>
public sealed class PurchaseInMatchTests : IDisposable
{
    private readonly PlayedLevel level = new(PlayedLevel.Level(new(-60, 0), 5, [new() { Number = 1, At = new(60, 20) }]));

    public PurchaseInMatchTests()
    {
        // Loads the promotion system by hand, stepping the level's game until it is ready.
        var loading = ResumableSurrogate.StartResumable(new LoadRKMPromoManager().LoadEnumerator());
        level.Game.StepUntil(() => loading is { IsCompleted: true });
    }

    public void Dispose() => level.Dispose();

    [Fact]
    public void NothingOpensWhileBallsRoll()
    {
        level.Strike(new(60, -20), 0.5f);
        Buy("buy_cue_tiger");
        level.Game.Pass(0.5);
        // Checks that balls still roll, or the missing popup would prove nothing.
        Assert.Equal((true, false), (level.Match.CurrentTable.Animating, IsTold()));

        level.WaitForTurn();
        level.Game.StepUntil(IsTold);
    }

    private static bool IsTold() => Popup.IsOpen(StateIdentifier.NotEnoughCoinsPopupState);

    private void Buy(string transaction) => level.Game.Call(() => PromoManager.ActionDelegate.Purchase(new(null!, transaction)));
}
