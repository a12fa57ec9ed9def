using SkiaSharp;

namespace Rackmoor;

/// <summary>All that is painted of a tour's map.</summary>
internal sealed class TourPainting(TourPlan plan)
{
    // Whoever first paints a part of a city draws the city.
    private readonly Lazy<CityScenery>[] cities = [.. plan.Cities.Select(city => new Lazy<CityScenery>(() => new(city, plan.Seed)))];

    private readonly Color sea = CityFace.Of(plan.Cities[0]).Sea;

    public void Paint(SKCanvas canvas, float from, float to)
    {
        SeaPainter.Paint(canvas, from, to, sea);
        foreach (var (city, scenery) in plan.Cities.Zip(cities))
        {
            if (city.From - CityScenery.Reach < to && city.To + CityScenery.Reach > from)
            {
                canvas.DrawPicture(scenery.Value.Picture);
            }
        }
    }
}
