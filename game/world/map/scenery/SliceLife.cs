namespace Rackmoor;

/// <summary>Adds what moves in a slice of the map, once the cities there are drawn.</summary>
internal sealed class SliceLife(TourPainting painting, float from, float to) : SceneComponent
{
    protected override void OnStart()
    {
        // Without a display nobody would see it.
        if (Application.Host.Display is not null)
        {
            AddSpots().ReportErrors(this);
        }
    }

    private async Task AddSpots()
    {
        var spots = await Application.Workers.Run(() => painting.FindLife(from, to));
        foreach (var spot in spots)
        {
            if (!Node.Exists())
            {
                return;
            }

            Node.Add(new SceneNode(spot.Item, Place.At(0, 0.5f, 10, 10, spot.At.X - from, spot.At.Y))
            {
                new SagamapItemSpawner(new(spot.Item)) { Scale = new(spot.Scale) },
            });
        }
    }
}
