using System.Collections;
using Korvelin.FetchableAssets;

namespace Rackmoor;

/// <summary>Loads the map of a tour. The one before stays until the next one is there.</summary>
public sealed class LoadTourOperation : LoadOperation
{
    public readonly TourVariable currentTour = new();

    /// <summary>The last two. The map shows one until the other is there, and who flies back finds its land painted.</summary>
    private readonly List<Tour> kept = [];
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
    public Blueprint? GetSlice(string name) => kept.SelectMany(tour => tour.Slices).LastOrDefault(slice => slice.name == name);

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
        failure = FailsToLoad ? new ContentException(layout.TourLabel, "tours fail to load") : null;
        // A new version of the game's files brings new layouts.
        var tour = kept.Find(known => known.Layout == layout);
        if (tour is null && failure is null)
        {
            var loading = KVFetchables.LoadAssetAsync<TourDesign>($"{layout.TourLabel}_Info");
            yield return loading;
            failure = loading.OperationException;
            tour = loading.Result is { } design ? new(layout, new(design)) : null;
        }

        if (failure is null && tour is not null)
        {
            kept.RemoveAll(known => known == tour || known != currentTour.Value);
            kept.Add(tour);
            currentTour.Value = tour;
        }
    }
}
