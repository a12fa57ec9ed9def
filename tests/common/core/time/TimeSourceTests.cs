/*
 * Checks a pausable clock whose pace can be changed, and how the master clock sets the pace of the
 * whole application. The constructor puts the source into a scene and resets it after one frame,
 * so each test counts from zero.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class TimeSourceTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly TimeSource source = new();

    public TimeSourceTests()
    {
        game.Show(new SceneNode("time") { source });
        game.Step();
        source.ResetTime();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void EachPauseNeedsItsResumeAndThePauseDoesNotCount()
    {
        var bell = new Bell();
        source.Node.Add(bell);
        // The targets name their method as text, so renaming Bell.Ring means changing these
        // strings too.
        source.onPause.targets.Add(new(source.Node, "Ring"));
        source.onResume.targets.Add(new(source.Node, "Ring"));
        game.Pass(1);
        source.Pause();
        source.Pause();
        game.Pass(5);
        source.Resume();
        game.Pass(5);
        Assert.True(source.IsPaused);
        source.Resume();
        game.Pass(1);

        // One second before the pause and one after it make 2; the ten between don't count. The
        // bell rings once for the pause and once for the resume, not for the nested pair.
        Assert.Equal(2, source.TotalTime, 0.05f);
        Assert.Equal(2, bell.Rings);
    }

    [Fact]
    public void ALongFrameIsCappedAndThenSlowed()
    {
        source.TimeMultiplier = 0.5f;
        game.Jump(TimeSpan.FromSeconds(0.5));

        // The half second is first cut to 1/12 and then halved by the multiplier, which gives
        // 1/24.
        Assert.Equal(1 / 24f, source.DeltaTime);
        Assert.Equal(1 / 24f, source.TotalTime);
    }

    [Fact]
    public void SlowMotionsFollowEachOtherAndAStoppedOneGivesThePaceBack()
    {
        source.PlaySloMo(1, 0.5f, 1, Easing.EaseNone);
        source.QueueSloMo(0.25f, 1);
        game.Pass(0.5);
        // Halfway from 1 to 0.5 is 0.75. A second later the queued motion is halfway from 0.5 to
        // 0.25, which is 0.375.
        Assert.Equal(0.75f, source.TimeMultiplier, 0.02f);
        game.Pass(1);
        Assert.Equal(0.375f, source.TimeMultiplier, 0.02f);

        source.StopSloMo();
        Assert.Equal(1, source.TimeMultiplier);

        source.PlaySloMo(0.5f, 1);
        game.Pass(2);
        // A motion that ends by itself keeps its last pace; only StopSloMo above went back to 1.
        Assert.Equal(0.5f, source.TimeMultiplier);
        Assert.False(source.IsPlayingSloMo);
    }

    [Fact]
    public void TheMasterSourceDrivesTheGameAlsoToAStandstill()
    {
        var master = TimeManager.Instance!.MasterSource!;
        game.SetPaused(true);
        Assert.Equal(0, Application.Time.TimeScale);
        game.SetPaused(false);
        master.TimeMultiplier = 0;
        game.Step();
        master.TimeMultiplier = 2;

        Assert.Equal(2, Application.Time.TimeScale);
        Assert.Equal(0.04f, Application.Time.FixedDeltaTime);
    }

    private sealed class Bell : SceneComponent
    {
        public int Rings { get; private set; }

        private void Ring() => Rings++;
    }
}
