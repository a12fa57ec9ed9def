using SkiaSharp;

namespace Rackmoor;

/// <summary>All that is painted of a tour's map.</summary>
internal sealed class TourPainting(TourPlan plan)
{
    // Whoever first paints a part of a city draws the city.
    private readonly Lazy<CityScenery>[] cities = [.. plan.Cities.Select(city => new Lazy<CityScenery>(() => new(city, plan.Seed)))];

    private readonly Color sea = CityFace.Of(plan.Cities[0]).Sea;

    /// <summary>Of the content for which it was made.</summary>
    public int Edition { get; } = Application.Content.Edition;

    public void Paint(SKCanvas canvas, float from, float to)
    {
        SeaPainter.Paint(canvas, from, to, sea);
        foreach (var city in FindCities(from, to))
        {
            canvas.DrawPicture(city.Picture);
        }
    }

    public IReadOnlyList<LifeSpot> FindLife(float from, float to) =>
        [.. FindCities(from, to).SelectMany(city => city.Life).Where(spot => spot.At.X >= from && spot.At.X < to)];

    private IEnumerable<CityScenery> FindCities(float from, float to) =>
        plan.Cities.Zip(cities).Where(found => found.First.From - CityScenery.Reach < to && found.First.To + CityScenery.Reach > from).Select(found => found.Second.Value);
}
