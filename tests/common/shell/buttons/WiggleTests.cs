/*
 * Checks two button effects over game time: a wiggle that changes angle and scale and then
 * restores them, and a looping light. The times passed add up, so a changed duration in the
 * animation shifts the later checks as well.
 */
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class WiggleTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public WiggleTests() => game.Open(new EventSystemBootstrap(), new StateMachine(), new PopupCacheService());

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(2, 1.4f)]
    [InlineData(3, 1.8f)]
    public void AButtonWigglesAndIsThenAsItWas(int rotations, float swingTime)
    {
        var button = IconButton.Create(Glyphs.Undo, ButtonColor.Blue);
        (button.Transform.LocalAngle, button.Transform.LocalScale) = (5, new(0.8f));
        var wiggle = new ButtonWiggleAnimation { rotations = rotations };
        button.Add(wiggle);
        button.Enter();
        wiggle.Animate();
        game.Pass(0.3);

        // Told again, it starts over from its own place.
        wiggle.Animate(0.5f);
        game.Step();
        Assert.Equal((5, 0.8f), (button.Transform.LocalAngle, button.Transform.LocalScale.X), (a, b) => Math.Abs(a.Item1 - b.Item1) + Math.Abs(a.Item2 - b.Item2) < 1e-3);
        game.Pass(0.7);
        Assert.Equal(15, button.Transform.LocalAngle, 0.5f);
        game.Pass(swingTime - 0.25);
        Assert.Equal(1.2f, button.Transform.LocalScale.X, 1e-3);
        game.Pass(0.6);
        Assert.Equal(5, button.Transform.LocalAngle, 1e-3);
        Assert.Equal(0.8f, button.Transform.LocalScale.X, 1e-3);
    }

    [Fact]
    public void ALoopOfLightEndsWithItsObject()
    {
        var light = new KVShinyMaterialManipulator { animation = new() { ShouldLoop = true } };
        var button = GameButton.Create("PLAY", ButtonColor.Green);
        button.Add(light);
        button.Enter();
        game.Pass(1.05);
        Assert.Equal(1.6f, light.ShinyTime);
        game.Pass(0.65);
        Assert.InRange(light.ShinyTime, -0.16f, 1.59f);

        // The object is destroyed exactly at the end of a round, when the next would begin, and
        // the value must then stay put.
        game.StepUntil(() => light.ShinyTime == 1.6f);
        button.Destroy();
        game.Pass(1);
        Assert.Equal(1.6f, light.ShinyTime);
    }
}
