/*
 * Turns, repeats and skips the fades of BlackOverlayService, watching the alpha of the overlay's
 * canvas group and whether input is blocked. Callbacks add words to a list, which shows whose
 * request was answered and in what order.
 */
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class BlackOverlayTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> calls = [];

    public BlackOverlayTests() => game.Open(new BlackOverlayService());

    private static BlackOverlayService Overlay => BlackOverlayService.Instance;

    private static float Alpha => Application.Scenes.FindNode("BlackOverlay(Clone)")!.GetComponent<CanvasGroup>()!.Alpha;

    public void Dispose() => game.Dispose();

    [Fact]
    public void AFadeThatIsTurnedRoundGoesOnFromWhereItIs()
    {
        Overlay.FadeIn(true, () => calls.Add("black"));
        game.Pass(0.15);
        var reached = Alpha;
        Overlay.FadeOut(true, () => calls.Add("clear"));
        game.Step(2);
        // The fade out starts from the alpha reached, so two frames later it is neither above that
        // nor already at zero.
        Assert.InRange(Alpha, 0.01f, reached);
        Assert.True(Overlay.IsBlockingInput);

        game.Pass(0.4);
        // The fade in never reached its end, so its callback is dropped.
        Assert.Equal(["clear"], calls);
        Assert.Equal((0, false), (Alpha, Overlay.IsBlockingInput));
    }

    [Fact]
    public void WhoeverAsksForAFadeUnderWayHearsOfItsEnd()
    {
        Overlay.FadeIn(true, () => calls.Add("first"));
        game.Pass(0.1);
        Overlay.FadeIn(true, () => calls.Add("second"));
        Assert.Empty(calls);
        game.Pass(0.25);
        Assert.Equal(["first", "second"], calls);

        Overlay.FadeIn(true, () => calls.Add("black already"));
        // No time passes in between: when the screen is already black, the callback runs inside
        // the call.
        Assert.Equal("black already", calls[^1]);
    }

    [Fact]
    public void WithoutAnimationItIsBlackAtOnce()
    {
        Overlay.FadeIn(false, () => calls.Add("black"));
        Assert.Equal(["black"], calls);
        Assert.Equal((1, true), (Alpha, Overlay.IsBlockingInput));
    }
}
