using Rackmoor;

namespace Tests.Game.World;

public sealed class TourPlanTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void AMapIsAsWideAsItsCitiesAndTheSeaBehindThem()
    {
        var plan = Load("Tour1");
        Assert.Equal((8600, 8, 200), (plan.Width, plan.SliceCount, plan.LastSliceWidth));
        Assert.Equal([new(430, -60), new(2570, 100), new(3230, -140)], new[] { 0, 9, 10 }.Select(level => plan.Levels[level]));
        Assert.All(plan.Levels, level => Assert.Equal(level.Y, TourPlan.GetHeight(plan.Road, level.X), 0.5f));
    }

    [Fact]
    public void TheCameraRisesGentlyAndHasAHeightBeyondBothEnds()
    {
        var path = Load("Tour1").CameraPath;
        Assert.All(path.Zip(path.Skip(1)), step => Assert.InRange(MathF.Abs(step.Second.Y - step.First.Y), 0, 80));
        Assert.Equal(-60, TourPlan.GetHeight(path, -5000), 0.1f);
        Assert.Equal(-20, TourPlan.GetHeight(path, 90000), 0.1f);
    }

    private static TourPlan Load(string tour) => new(Application.Content.ReadJson<TourDesign>($"map/{tour}_Info.json"));
}
