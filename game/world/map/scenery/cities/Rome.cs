using SkiaSharp;

namespace Rackmoor;

/// <summary>Ochre and red tiles under dark pines, in the evening.</summary>
internal sealed class Rome : CityFace
{
    public override int Seed => 31;

    public override GroundLook Ground { get; } = new((Color.Hex("#F8DE86"), Color.Hex("#DFC85C"), Color.Hex("#93AE48")))
    {
        Cliff = (Color.Hex("#E59A62"), Color.Hex("#9C4F3B")),
        Meadows = [Color.Hex("#FFF0A8").WithAlpha(0.38f), Color.Hex("#8DB63E").WithAlpha(0.5f), Color.Hex("#D08A36").WithAlpha(0.2f)],
        Flowers = [Color.Hex("#F0452F"), Color.Hex("#F0452F"), Color.White, Color.Hex("#FFF3B0")],
        Hollow = Color.Hex("#8A6A1C"),
        Sand = (Color.Hex("#FFF6DC"), Color.Hex("#FFE2AC")),
        Surf = Color.Hex("#C9F1F6"),
        Blades = Color.Hex("#A88A2A").WithAlpha(0.5f),
    };

    public override RoadLook Road => RoadLook.Evening;

    public override RiverLook River { get; } = new(122) { HasQuays = true };

    public override void Grow(CityGrowth growth)
    {
        growth.BuildHouses(TiledHouses.Paint);
        growth.PlantTrees(random => random.Next(10) switch
        {
            < 4 => new(68 + random.Next(38), 0.3f, 0.62f, StonePine.Paint),
            < 8 => new(62 + random.Next(34), 0.15f, 0.6f, Cypress.Paint),
            _ => new(44 + random.Next(34), 0.26f, 0.5f, Olive.Paint),
        });
    }

    public override void Finish(SKCanvas canvas, CityPlan city) => EveningLight.Paint(canvas, city.From, city.To);
}
