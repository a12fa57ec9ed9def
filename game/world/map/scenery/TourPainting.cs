using SkiaSharp;

namespace Rackmoor;

/// <summary>All that is painted of a tour's map.</summary>
internal sealed class TourPainting(TourPlan plan)
{
    // Whoever first paints a part of a city draws the city.
    private readonly Lazy<CityScenery>[] cities = [.. plan.Cities.Select(city => new Lazy<CityScenery>(() => new(city, plan.Seed)))];

    public void Paint(SKCanvas canvas, float from, float to)
    {
        SeaPainter.Paint(canvas, from, to, SeaPainter.Blue);
        foreach (var (city, scenery) in plan.Cities.Zip(cities))
        {
            if (city.From - CityScenery.Reach < to && city.To + CityScenery.Reach > from)
            {
                canvas.DrawPicture(scenery.Value.Picture);
            }
        }
    }
}
