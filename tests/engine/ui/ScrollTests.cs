/*
 * Checks how a scroll view answers the wheel, a dragging pointer and scrolling by code. The
 * constructor lays content of 1000 into a view of 300, so places run from 0 to 700. The tests feed
 * input, let game time pass and read the content's Y, which grows as the content moves up.
 */
using System.Numerics;
using Rackmoor.Scenes;

namespace Tests.Engine.Ui;

public sealed class ScrollTests : IDisposable
{
    private static readonly Vector2 Middle = new(800, 450);

    private readonly HeadlessGame game = new();
    private readonly ScrollView view = new();

    public ScrollTests()
    {
        game.Show(new SceneNode("screen", Place.Fill())
        {
            new Canvas(),
            new EventSystem(),
            new SceneNode("list", Place.Centre(400, 300)) { view, new SceneNode("content", Place.Top(1000)) },
        });
        game.Step();
    }

    private float Y => view.ContentPosition.Y;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheWheelScrollsSmoothlyAsFarAsTheContentReaches()
    {
        Player.Scroll(Middle, -1);
        game.Step(2);
        // After two frames the content is on its way but not there yet, which rules out a jump.
        Assert.InRange(Y, 1, view.WheelStep - 1);
        game.StepUntil(() => !view.IsTravelling);
        Assert.Equal(view.WheelStep, Y, 0.01f);

        Player.Scroll(Middle, -50);
        game.Pass(1);
        Assert.Equal(700, Y, 0.01f);
        Player.Scroll(Middle, 50);
        game.Pass(1);
        Assert.Equal(0, Y, 0.01f);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(10)]
    public void ThrownContentFollowsThePointerAndGlidesOn(int framesPerSecond)
    {
        var seconds = 1.0 / framesPerSecond;
        Player.Press(Middle);
        // The pointer moves 900 a second, which is 15 a frame at 60 frames and 90 at 10. The
        // content has to be exactly under it after each one.
        for (var moved = 0.0; moved < 150; moved += 900 * seconds)
        {
            Player.Move(Middle + new Vector2(0, (float)moved));
            game.Jump(TimeSpan.FromSeconds(seconds));
            Assert.Equal(moved, Y, 0.01f);
        }

        Player.Release(Middle + new Vector2(0, 150));
        game.Jump(TimeSpan.FromSeconds(seconds));
        game.Pass(3);
        // The same range holds for both frame rates. It ends below 700, so the content comes to
        // rest by itself and not at the edge.
        Assert.InRange(Y, 350, 650);
        Assert.Equal(default, view.Velocity);
    }

    [Fact]
    public void PulledPastItsEdgeElasticContentGivesWayAndSpringsBack()
    {
        Player.Press(Middle);
        Player.Move(Middle - new Vector2(0, 200));
        game.Step();
        // The pointer pulls by 200, and the content yields by only a part of it.
        Assert.InRange(Y, -150, -50);

        Player.Release(Middle - new Vector2(0, 200));
        game.Step();
        // One frame after the release it is still well past the edge, so it springs back over
        // time.
        Assert.True(Y < -10);
        game.Pass(1);
        Assert.Equal(0, Y, 0.01f);

        view.Movement = ScrollMovement.Clamped;
        Player.Press(Middle);
        Player.Move(Middle - new Vector2(0, 200));
        game.Step();
        Assert.Equal(0, Y, 0.01f);
    }

    [Fact]
    public void ASmoothScrollSaysWhenItIsOverAlsoWhenThePlayerStopsIt()
    {
        var done = 0;
        view.ScrollTo(new(0, 400), 0.5f, () => done++);
        game.Pass(0.4);
        Assert.Equal(0, done);
        game.Pass(0.2);
        Assert.Equal((1, 400), (done, Y));

        // The goal lies beyond 700, so the range below also shows that the press caught the
        // content before the end.
        view.ScrollTo(new(0, 9999), 0.5f, () => done++);
        game.Pass(0.1);
        Player.Press(Middle);
        game.Step();
        var stoppedAt = Y;
        game.Pass(1);
        // The callback came once for each scroll, and the content doesn't move on while the
        // pointer is held.
        Assert.Equal((2, stoppedAt), (done, Y));
        Assert.InRange(stoppedAt, 401, 699);
    }

    [Fact]
    public void ContentSmallerThanTheViewStaysAtItsSide()
    {
        view.Content!.SizeDelta = new(0, 100);
        Player.Scroll(Middle, -3);
        game.Pass(1);
        Assert.Equal(0, Y);
    }
}
