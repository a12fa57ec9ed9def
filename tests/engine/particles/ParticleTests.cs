/*
 * Runs particle systems in a headless game and checks them from two sides. Counts and flags of the
 * system show births, deaths, stopping and clearing, while the vertices that reach the eye show
 * what the renderer builds. Show puts a system and its renderer into a scene and hands the system
 * back already playing. Tests that read vertices show a camera first, and time moves on only
 * through the game's passes.
 */
using System.Numerics;
using Tests.Engine.Drawing;

namespace Tests.Engine.Particles;

public sealed class ParticleTests : IDisposable
{
    private readonly Eye eye = new();
    private readonly HeadlessGame game;

    public ParticleTests() => game = new(eye);

    public void Dispose() => game.Dispose();

    [Fact]
    public void ParticlesAreBornInBurstsAndByRateAndLiveTheirLife()
    {
        var system = Show(new() { Burst = 10, Rate = 60, Duration = 0.5f, Life = 1 });
        Assert.Equal(10, system.Count);
        game.Pass(0.5);
        // The burst of 10 and 60 * 0.5 = 30 by rate, give or take one at the edge of a frame.
        Assert.InRange(system.Count, 39, 41);
        Assert.False(system.IsPlaying);

        game.Pass(0.55);
        // At 1.05 seconds the burst is dead, and so are the three or so born in the first 0.05
        // seconds: 40 - 10 - 3 = 27.
        Assert.InRange(system.Count, 26, 30);
        game.Pass(0.5);
        // The last one was born at 0.5 seconds and died at 1.5, before the 1.55 reached here.
        Assert.False(system.IsAlive);

        system.Play();
        Assert.Equal(10, system.Count);
    }

    [Fact]
    public void StopLetsLiveAndClearDoesNotAndBothReachTheSystemsBelowOnlyWhenAsked()
    {
        var child = new ParticleSystem { Effect = new() { Burst = 5, Loops = true } };
        var system = Show(new() { Burst = 3, Loops = true }, new SceneNode("child") { child });

        system.Stop(withChildren: false);
        Assert.Equal((false, 3, true, 5), (system.IsPlaying, system.Count, child.IsPlaying, child.Count));
        // Without an argument the call reaches the child too. It stops playing but keeps its 5
        // particles until a Clear that includes it.
        system.Stop();
        system.Clear(withChildren: false);
        Assert.Equal((0, false, 5), (system.Count, child.IsPlaying, child.Count));
        system.Clear();
        Assert.Equal(0, child.Count);

        system.Play();
        Assert.Equal((3, 5), (system.Count, child.Count));

        // Out of the pool and back again.
        system.Node.IsActive = false;
        Assert.Equal(0, system.Count);
        // Switching on starts both systems afresh, so the bursts are there without a call to Play.
        system.Node.IsActive = true;
        Assert.Equal((3, 5), (system.Count, child.Count));
    }

    [Theory]
    [InlineData(false, 4)]
    [InlineData(true, 0)]
    public void WhileTheGameStandsStillASystemRunsOnlyIfItShould(bool usesUnscaledTime, int left)
    {
        // MaxCount cuts the burst of 9 down to 4. On unscaled time these outlive their half second
        // during the pass, on scaled time they don't age.
        var system = Show(new() { Burst = 9, MaxCount = 4, Life = 0.5f });
        system.UsesUnscaledTime = usesUnscaledTime;
        Application.Time.TimeScale = 0;
        game.Pass(1);
        Assert.Equal(left, system.Count);
    }

    [Fact]
    public void ARunningSystemMakesNoGarbage()
    {
        game.Show(new SceneNode("camera") { new Camera() });
        Show(new() { Burst = 50, Rate = 500, Life = 0.3f, Loops = true, Speed = 3, Colors = Gradient.Between(Color.White, Color.Black) });
        // By now particles have been dying and being replaced for many lifetimes, so the measured
        // frames include births and deaths.
        game.Pass(2);
        Assert.Equal(0, game.MeasureGarbage());
    }

    [Fact]
    public void FramesAreBuiltAlikeWhileParticlesComeAndGo()
    {
        game.Show(new SceneNode("camera") { new Camera() });
        var system = Show(new() { Rate = 8, Life = new(0.2f, 0.6f), Loops = true });
        game.Pass(20);
        var (counts, builds) = (new HashSet<int>(), new HashSet<int>());
        for (var i = 0; i < 60; i++)
        {
            game.Pass(1 / 60.0);
            counts.Add(system.Count);
            builds.Add(eye.Frame.Vertices.Length);
        }

        // Without a changing count, the equal number of vertices below would prove nothing.
        Assert.True(counts.Count > 1);
        Assert.Single(builds);
    }

    [Fact]
    public void PaperTurnsOverAndShowsADarkerBack()
    {
        game.Show(new SceneNode("camera") { new Camera() });
        Show(new() { Burst = 1, Life = 10, Flutter = 90 });
        var (widths, colors) = (new List<float>(), new HashSet<uint>());
        // Four seconds in all, well within the life of 10, so it is the same particle throughout.
        for (var i = 0; i < 40; i++)
        {
            game.Pass(0.1);
            var corners = eye.Frame.Vertices;
            // The ratio of two neighbouring edges, which doesn't depend on how many pixels a unit
            // takes. A turn narrows one of them, though never to nothing.
            widths.Add(Vector2.Distance(corners[0].Position, corners[3].Position) / Vector2.Distance(corners[0].Position, corners[1].Position));
            colors.Add(corners[0].Color);
        }

        Assert.InRange(widths.Min(), 0.05f, 0.2f);
        Assert.InRange(widths.Max(), 0.98f, 1.01f);
        Assert.Equal(2, colors.Count);
    }

    [Fact]
    public void ATailLiesWhereTheParticleCameFrom()
    {
        game.Show(new SceneNode("camera") { new Camera() });
        Show(new() { Burst = 1, Life = 10, Speed = 2, Direction = 0, Tail = 0.5f });
        game.Pass(0.2);
        var corners = eye.Frame.Vertices.ToArray();
        Assert.Equal(8, corners.Length);
        // The tail's four corners come before the head's, which puts the head on top.
        var (tail, head) = (corners[..4], corners[4..]);
        var unit = head.Max(corner => corner.Position.X) - head.Min(corner => corner.Position.X);

        // Its way in half a second, and half of its own size.
        Assert.Equal(1.5f * unit, tail.Max(corner => corner.Position.X) - tail.Min(corner => corner.Position.X), 0.01f * unit);
        Assert.Equal(head.Average(corner => corner.Position.X), tail.Max(corner => corner.Position.X), 0.01f * unit);
    }

    private ParticleSystem Show(ParticleEffect effect, params SceneNode[] below)
    {
        var system = new ParticleSystem { Effect = effect };
        game.Show(new SceneNode("particles") { system, new ParticleRenderer(), below });
        return system;
    }
}
