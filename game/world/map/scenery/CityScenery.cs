using SkiaSharp;

namespace Rackmoor;

/// <summary>A whole city, drawn once; each slice of the map then shows its part of it, so that no seam can be seen.</summary>
internal sealed class CityScenery
{
    /// <summary>How far surf, boats and light reach into the sea.</summary>
    public const float Reach = 400;

    public CityScenery(CityPlan city, int seed)
    {
        var face = CityFace.Of(city);
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(new(city.From - Reach, 0, city.To + Reach, TourPlan.Height), true);
        var random = new Random(face.Seed * seed);
        using var shore = face.CreateShore(city, random);
        var ground = new GroundPainter(canvas, shore, face.Ground);
        ground.Paint(random);
        PaintWater(canvas, city, shore, face.River, ground);
        using var growth = new CityGrowth(canvas, city, shore, face.River, random);
        growth.PlaceFlat();
        growth.PlaceStanding();
        face.LayStreets(growth);
        RoadPainter.Paint(canvas, city, face.Road, face.River);
        face.Grow(growth);
        growth.Paint();
        face.Finish(canvas, city);
        Picture = recorder.EndRecording();
        Life = CityLife.Find(city, growth.Chimneys);
    }

    public SKPicture Picture { get; }

    public IReadOnlyList<LifeSpot> Life { get; }

    private static void PaintWater(SKCanvas canvas, CityPlan city, SKPath shore, RiverLook look, GroundPainter ground)
    {
        if (city.River.Count == 0)
        {
            ground.PaintBeach(mouth: null);
            return;
        }

        new RiverPainter(canvas, shore, city.River, look).Paint();
        using var line = Paper.Line(city.River);
        using var bed = Brush.Line(Color.White, look.Width + 10);
        using var mouth = bed.GetFillPath(line);
        ground.PaintBeach(mouth);
    }
}
