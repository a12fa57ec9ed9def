using SkiaSharp;

namespace Rackmoor;

/// <summary>All that is painted of a tour's map.</summary>
internal sealed class TourPainting(TourPlan plan)
{
    /// <summary>On so much of the way from one city to the next the sea changes its colour.</summary>
    private const float SeaChange = 1000;

    // Whoever first paints a part of a city draws the city.
    private readonly Lazy<CityScenery>[] cities = [.. plan.Cities.Select(city => new Lazy<CityScenery>(() => new(city, plan.Seed)))];

    private readonly Color[] seas = [.. plan.Cities.Select(city => CityFace.Of(city).Sea)];

    /// <summary>Of the content for which it was made.</summary>
    public int Edition { get; } = Application.Content.Edition;

    public void Paint(SKCanvas canvas, float from, float to)
    {
        PaintSea(canvas, from, to);
        foreach (var city in FindCities(from, to))
        {
            canvas.DrawPicture(city.Picture);
        }
    }

    public IReadOnlyList<LifeSpot> FindLife(float from, float to) =>
        [.. FindCities(from, to).SelectMany(city => city.Life).Where(spot => spot.At.X >= from && spot.At.X < to)];

    private void PaintSea(SKCanvas canvas, float from, float to)
    {
        SeaPainter.PaintWater(canvas, from, to, seas[0]);
        for (var i = 1; i < seas.Length; i++)
        {
            var start = (plan.Cities[i - 1].To + plan.Cities[i].From - SeaChange) / 2;
            if (start < to && seas[i] != seas[i - 1])
            {
                SeaPainter.BlendWater(canvas, start, start + SeaChange, to, seas[i]);
            }
        }

        SeaPainter.PaintWaves(canvas, from, to);
    }

    private IEnumerable<CityScenery> FindCities(float from, float to) =>
        plan.Cities.Zip(cities).Where(found => found.First.From - CityScenery.Reach < to && found.First.To + CityScenery.Reach > from).Select(found => found.Second.Value);
}
