using System.Numerics;

namespace Rackmoor;

/// <summary>Finds the spots in a city where something moves.</summary>
internal static class CityLife
{
    private const int ChimneysPerSmoke = 7;

    /// <param name="city">Where to look.</param>
    /// <param name="chimneys">Their tops on the paper.</param>
    public static IReadOnlyList<LifeSpot> Find(CityPlan city, IReadOnlyList<Vector2> chimneys)
    {
        var spots = new List<LifeSpot>();
        for (var i = 3; i < chimneys.Count; i += ChimneysPerSmoke)
        {
            spots.Add(new(SagamapItemIdentifiers.Smoke, Paper.At(chimneys[i])));
        }

        for (var i = 4; i < city.River.Count - 3; i += 5)
        {
            spots.Add(new(SagamapItemIdentifiers.Glint, city.River[i]));
        }

        // A basin's jet is higher the larger it is.
        spots.AddRange(city.Things.Where(thing => thing.Name.EndsWith("fountain", StringComparison.Ordinal))
            .Select(thing => new LifeSpot(SagamapItemIdentifiers.Fountain, thing.Foot + new Vector2(0, thing.Size * 0.55f), thing.Size / 80)));
        foreach (var (share, height) in new[] { (0.03f, -250), (0.3f, 330), (0.56f, -120), (0.97f, 290) })
        {
            spots.Add(new(SagamapItemIdentifiers.Gull, new(float.Lerp(city.From, city.To, share), height)));
        }

        foreach (var (aside, height) in new[] { (100, 420), (150, -380), (220, 170) })
        {
            spots.Add(new(SagamapItemIdentifiers.Glint, new(city.To + aside, height)));
        }

        spots.Add(new(SagamapItemIdentifiers.Boat, new(city.To + 195, -120)));
        return spots;
    }
}
