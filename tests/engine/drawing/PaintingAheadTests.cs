/*
 * Checks that stepping the game waits for a picture still being painted on another thread before
 * it collects a frame or drops pictures. GoOn starts a scene whose only picture is a LongPainting,
 * lets it reach the middle of its work, then runs the step under test. Look notes whether the
 * painter was still busy at that moment. The painter ends when the game thread blocks or when Look
 * has run, so a step that fails to wait is caught instead of hanging.
 */
using System.Numerics;
using SkiaSharp;

namespace Tests.Engine.Drawing;

/// <summary>While other threads paint the first frame's pictures, the game goes on. It must not take their memory away.</summary>
public sealed class PaintingAheadTests
{
    private readonly Thread game = Thread.CurrentThread;
    private volatile bool isPainting;
    private volatile bool goesOn;
    private volatile bool hasLooked;
    private bool wasPainting;

    [Fact]
    public void NoFrameIsCollectedMeanwhile() => GoOn(static application => application.Step(HeadlessGame.Frame));

    [Fact]
    public void NoPictureIsThrownAwayMeanwhile() => GoOn(application =>
    {
        Application.Pictures.PaintAnew();
        Look();
    });

    private void GoOn(Action<Application> step)
    {
        using var application = new Application(new() { ContentFolder = "", DataFolder = "", ConfigFolder = "", CacheFolder = "", Display = new Eye() });
        Application.Screen.Resize(320, 200);
        Application.Scenes.Register(new("First", () =>
        [
            new SceneNode("Stage", Place.Fill()) { new Canvas(), new Image { Picture = new LongPainting(this) } },
            new SceneNode("Witness") { new Camera(), new Witness(this) },
        ]));
        application.Start("First");
        Assert.True(SpinWait.SpinUntil(() => isPainting, TimeSpan.FromMinutes(1)));

        // Both results are cleared before goesOn is set, since a stale hasLooked would release the
        // painter at once.
        hasLooked = wasPainting = false;
        goesOn = true;
        step(application);

        Assert.True(hasLooked);
        Assert.False(wasPainting);
    }

    private void Look()
    {
        wasPainting |= isPainting;
        hasLooked = true;
    }

    /// <summary>Ends once the game waits for it, or has gone on without.</summary>
    private sealed record LongPainting(PaintingAheadTests Test) : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            Test.isPainting = true;
            // Goes by goesOn first, because GoOn's own spin wait may put the game thread to sleep,
            // which would look like waiting for this painting.
            SpinWait.SpinUntil(() => Test.goesOn && (Test.hasLooked || Test.game.ThreadState.HasFlag(ThreadState.WaitSleepJoin)));
            Test.isPainting = false;
        }
    }

    private sealed class Witness(PaintingAheadTests test) : Renderer
    {
        protected override void Draw(DrawList list, in Matrix4x4 worldToPixels) => test.Look();
    }
}
