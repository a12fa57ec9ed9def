/*
 * Credits coins during a match and outside one, and checks that the coin sound plays only in the
 * second case. The game must be fully loaded and a currency counter entered before the first
 * credit.
 */
using Korvelin.Rackmoor.Audio.Events;
using Rackmoor;

namespace Tests;

public sealed class CoinSoundTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void CoinsAreHeardOnlyOutsideAMatch()
    {
        game.OpenWhole();
        var loading = GameLoading.LoadAsync();
        game.StepUntil(() => loading.IsCompleted);
        var counter = Counter.Create(Icons.Coin, "");
        counter.Add(new CurrencyNode());
        counter.Enter();

        var isMatchRunning = MatchVariables.Instance.isMatchRunning;
        // The silent case comes first, because a coin sound still playing from the other case
        // would make IsHeard true here.
        isMatchRunning.Value = true;
        Assert.False(IsHeard());
        isMatchRunning.Value = false;
        Assert.True(IsHeard());

        bool IsHeard()
        {
            // The credit is followed by one step before the sound is asked for, so a sound started
            // in that frame counts.
            MatchVariables.Instance.coins.CreditRefund(10);
            game.Step();
            return AudioEvents.Coins.IsPlaying();
        }
    }
}
