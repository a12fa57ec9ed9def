/*
 * Checks that SmoothDamp.Step gives the same way at any frame rate, stops at its target and keeps
 * to a speed limit, with the velocity carried from step to step by the caller.
 */
namespace Tests.Engine.Time;

public sealed class SmoothDampTests
{
    [Fact]
    public void TheWayIsTheSameAtAnyFrameRateAndNeverPassesTheTarget()
    {
        var (coarse, fine) = (Run(frames: 5), Run(frames: 60));
        Assert.Equal(fine, coarse, 0.001f);
        Assert.InRange(coarse, 9.5f, 10);
        Assert.Equal(10, Run(frames: 1, seconds: 100), 0.001f);

        // Thrown at the target, it stops there.
        var velocity = 500f;
        // At 500 a second, 0.02 seconds would cover 10, but only 0.1 is left.
        Assert.Equal(10, SmoothDamp.Step(9.9f, 10, ref velocity, 0.5f, 0.02f));
        Assert.Equal(0, velocity);
    }

    [Fact]
    public void TheSpeedHasALimit()
    {
        var (value, velocity) = (0f, 0f);
        for (var i = 0; i < 100; i++)
        {
            var next = SmoothDamp.Step(value, 1000, ref velocity, 0.1f, 0.01f, maxSpeed: 20);
            // 20 a second for 0.01 seconds is 0.2, plus room for rounding.
            Assert.InRange(next - value, 0, 0.2001f);
            value = next;
        }

        Assert.InRange(value, 18, 20);
    }

    private static float Run(int frames, float seconds = 1)
    {
        var (value, velocity) = (0f, 0f);
        for (var i = 0; i < frames; i++)
        {
            value = SmoothDamp.Step(value, 10, ref velocity, 0.4f, seconds / frames);
        }

        return value;
    }
}
