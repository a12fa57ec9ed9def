/*
 * Starts the whole game, waits until loading is completed, and checks that canPlayCoinSound is the
 * opposite of isMatchRunning.
 */
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class CoinSoundTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void CoinsAreHeardOnlyOutsideAMatch()
    {
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        var variables = MatchVariables.Instance;
        // No frame passes between setting this and reading the other variable, so the change has
        // to carry over at once.
        variables.isMatchRunning.Value = true;
        Assert.False(WalletVariables.Instance.canPlayCoinSound.Value);
        variables.isMatchRunning.Value = false;
        Assert.True(WalletVariables.Instance.canPlayCoinSound.Value);
    }
}
