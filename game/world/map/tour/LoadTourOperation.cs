using System.Collections;
using Korvelin.FetchableAssets;

namespace Rackmoor;

/// <summary>Loads the map of a tour. The one before stays until the next one is there.</summary>
public sealed class LoadTourOperation : LoadOperation
{
    public readonly TourVariable currentTour = new();

    private readonly Dictionary<string, Blueprint> tourSlices = [];
    private TourLayout? tourToLoadLayout;
    private Exception? failure;

    /// <summary>The last attempt brought no tour.</summary>
    public bool Failed => failure is not null;

    /// <summary>Developers try out what the game does then.</summary>
    public bool FailsToLoad { get; set; }

    /// <summary>For the map, which goes on also without the tour.</summary>
    public IEnumerator Load(TourLayout layout)
    {
        tourToLoadLayout = layout;
        return Read();
    }

    /// <param name="name">The tour's, and the slice's index: "Tour1_0".</param>
    public Blueprint? GetSlice(string name) => tourSlices.GetValueOrDefault(name);

    protected override void OnWake() => Load(currentTour);

    /// <summary>When the game starts. A player whose tour can't be read plays on in the one before it.</summary>
    protected override IEnumerator LoadInternalEnumerator()
    {
        yield return Read();
        var world = WorldLayoutService.Instance;
        for (var tour = world.currentTourLayout.Value!; failure is not null && world.WorldLayoutData!.GetPreviousTour(tour) is { } before; tour = before)
        {
            yield return Load(before);
            if (failure is null)
            {
                world.FallBackTo(before);
            }
        }

        if (failure is not null)
        {
            throw failure;
        }
    }

    private IEnumerator Read()
    {
        var layout = tourToLoadLayout ?? WorldLayoutService.Instance.currentTourLayout.Value!;
        tourToLoadLayout = null;
        var loading = KVFetchables.LoadAssetAsync<TourDesign>($"{layout.TourLabel}_Info");
        yield return loading;
        failure = FailsToLoad ? new ContentException(layout.TourLabel, "tours fail to load") : loading.OperationException;
        if (failure is null && loading.Result is { } design)
        {
            var plan = new TourPlan(design);
            for (var i = 0; i < plan.SliceCount; i++)
            {
                var index = i;
                var name = $"{layout.TourLabel}_{index}";
                tourSlices[name] = new(name, () => TourScenery.CreateSlice(plan, index));
            }

            currentTour.Value = new(layout, plan);
        }
    }
}
