using Korvelin.Core;
using Rackmoor;

namespace Tests;

public sealed class CueDataTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(30, 0, 0, 1, 1, 1.14)]
    [InlineData(0, 100, 100, 0.76, 1.28, 1.98)]
    [InlineData(100, 50, 50, 1.21, 1.14, 1.56)]
    public void RatingsMakeACueStrongerAndSharper(int force, int spin, int aim, double power, double spinning, double accuracy)
    {
        var settings = new PhysicsSettings();
        var cue = DataAsset.Load(new CueData { force = force, spin = spin, aim = aim });

        Assert.Equal(power * settings.CuePropertiesMaxPower, cue.CalculatedPower, 0.01);
        Assert.Equal(spinning * settings.CuePropertiesSpin, cue.CalculatedSpin, 0.01);
        Assert.Equal(accuracy * settings.CuePropertiesDefaultAccuracy, cue.CalculatedAccuracy, 0.01);
    }

    [Fact]
    public void WhoeverReadsTheCueHearsOfAnAimBoost()
    {
        var boost = DataAsset.Load(new IntVariable());
        var cue = new CueData { CurrentAimBoost = boost };
        var current = DataAsset.Load(new CueDataVariable { currentAimBoost = boost });
        current.Value = cue;
        var accuracy = cue.CalculatedAccuracy;
        var heard = new List<CueData?>();
        current.OnValueSet += heard.Add;

        boost.Value = 50;

        Assert.Same(cue, Assert.Single(heard));
        Assert.True(cue.CalculatedAccuracy > accuracy);
        Assert.Equal(accuracy, cue.CalculatedAccuracyWithoutAimBoost);
    }
}
