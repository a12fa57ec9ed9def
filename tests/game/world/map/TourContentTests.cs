using Rackmoor;

namespace Tests.Game.World;

/// <summary>Every tour that ships has a map on which all of its levels stand.</summary>
public sealed class TourContentTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public TourContentTests()
    {
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
    }

    private static TourLayout[] Tours => WorldLayoutService.Instance.WorldLayoutData!.Tours;

    public void Dispose() => game.Dispose();

    [Trait("Checks", "Content")]
    [Fact]
    public void EveryTourIsSound() => Faults.ExpectNone(Tours.SelectMany(tour => new TourCheck(tour, Load(tour)).FindFaults().Select(fault => $"map/{tour.TourLabel}_Info.json, {fault}.")));

    [Fact]
    public void AFaultNamesTourAndCity()
    {
        var tour = Tours[1];
        var city = Load(tour).Cities[0] with { To = 1200, Way = [0, 0, 0, 0, 0, 0, 0, 0, 0], Things = [new("nothing", default, 1)] };
        var faults = new TourCheck(tour, new() { Cities = [city, .. Load(tour).Cities.Skip(1)] }).FindFaults().ToArray();
        Assert.All(faults, fault => Assert.StartsWith("World1__Tour2, city_name_new_york: ", fault));
        Assert.Contains(faults, fault => fault.EndsWith("9 heights for 10 levels"));
        Assert.Contains(faults, fault => fault.EndsWith("levels 1 and 2 of the city stand too close"));
        Assert.Contains(faults, fault => fault.EndsWith("no picture nothing"));
    }

    private static TourDesign Load(TourLayout tour) => Application.Content.ReadJson<TourDesign>($"map/{tour.TourLabel}_Info.json");
}
