/*
 * Drives SkipInput with simulated presses and counts how often its event fires. SkipInput is used
 * through static members, so the constructor opens a fresh game before each test starts listening
 * and lets time pass between presses.
 */
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class SkipInputTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private int skips;

    public SkipInputTests() => game.Open();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(true, 0.1, true)]
    [InlineData(true, 0.3, false)]
    [InlineData(false, 0.3, true)]
    public void ATapSkipsAndAHoldOnlyWhereAnyPressDoes(bool tap, double held, bool isSkipped)
    {
        SkipInput.StartListening(tap);
        SkipInput.OnTriggeredEvent += () => skips++;
        // A press right after StartListening is ignored; 0.3 seconds later it counts.
        Press(0.1);
        Assert.Equal(0, skips);

        game.Pass(0.3);
        Press(held);
        Assert.Equal(isSkipped ? 1 : 0, skips);
        Assert.Equal(!isSkipped, SkipInput.IsListening);
    }

    [Fact]
    public void OneTapSkipsWhatStartsSoonAfterwards()
    {
        SkipInput.StartListening(true);
        game.Pass(0.4);
        Press(0.05);
        game.Pass(0.5);
        SkipInput.OnTriggeredEvent += () => skips++;
        Assert.Equal(1, skips);

        game.Pass(1);
        // Neither this early subscription nor the tap that follows raises the count: a handler has
        // to be added after StartListening to hear a tap.
        SkipInput.OnTriggeredEvent += () => skips++;
        SkipInput.StartListening(true);
        game.Pass(0.4);
        Press(0.05);
        Assert.Equal(1, skips);
    }

    private void Press(double seconds)
    {
        Rackmoor.Scenes.Player.Press(new(10, 10));
        game.Pass(seconds);
        Rackmoor.Scenes.Player.Release(new(10, 10));
        game.Step(2);
    }
}
