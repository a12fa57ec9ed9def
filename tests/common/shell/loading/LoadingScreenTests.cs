/*
 * Cuts a LoadingScreen short, by Hide and by Destroy, in a headless game that is opened with the
 * black overlay's service.
 */
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class LoadingScreenTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public LoadingScreenTests() => game.Open(new BlackOverlayService());

    public void Dispose() => game.Dispose();

    [Fact]
    public void AScreenThatIsHiddenTooSoonStillGoes()
    {
        var screen = LoadingScreen.Create();
        screen.Show();
        game.Step();
        screen.Hide();
        game.Pass(1.1);
        Assert.False(screen.Exists());
    }

    [Fact]
    public void AScreenThatIsDestroyedCallsNobody()
    {
        var isCalled = false;
        var screen = LoadingScreen.Create();
        screen.Show(() => isCalled = true);
        // The callback must still be pending here: a call within these 0.2 seconds would fail the
        // final check.
        game.Pass(0.2);
        screen.Node.Destroy();
        game.Pass(1);
        Assert.False(isCalled);
    }
}
