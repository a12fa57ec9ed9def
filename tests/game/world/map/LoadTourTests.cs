using System.Runtime.CompilerServices;
using Korvelin.Core;
using Rackmoor;

namespace Tests.Game.World;

/// <summary>What stays of the tours that were loaded.</summary>
public sealed class LoadTourTests : IDisposable
{
    private readonly HeadlessGame game = new();

    private static LoadTourOperation Loading => StartUp.Instance.tour;

    public void Dispose() => game.Dispose();

    /// <summary>A map takes much memory. A player may fly to and fro all day, and through ever so many tours.</summary>
    [Fact]
    public void OnlyTheMapsOfTheLastTwoToursStay()
    {
        game.Play();
        game.StepUntil(() => SagaMapService.Instance?.SagaMapInstance is { IsMapLoaded: true });
        var tours = WorldLayoutService.Instance.WorldLayoutData!.Tours;
        var (first, second) = (Load(tours[0]), Load(tours[1]));
        Assert.Equal((first, second), (Load(tours[0]), Load(tours[1])));

        (first, second) = (null!, null!);
        var maps = Enumerable.Range(0, 5).Select(i => LoadCopy(tours[i % 2])).ToArray();
        GC.Collect();
        Assert.InRange(maps.Count(map => map.IsAlive), 1, 2);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference LoadCopy(TourLayout tour) => new(Load(new() { name = tour.name, Cities = tour.Cities }).Painting);

    private TourPlan Load(TourLayout tour)
    {
        var loading = ResumableSurrogate.StartResumable(Loading.Load(tour))!;
        game.StepUntil(() => !loading.IsRunning);
        return Loading.currentTour.Value!.Plan;
    }
}
