namespace Rackmoor;

/// <summary>Cream houses, grey roofs, and half the trees in blossom.</summary>
internal sealed class Paris : CityFace
{
    public override int Seed => 27;

    public override GroundLook Ground { get; } = new((Color.Hex("#C3EB8C"), Color.Hex("#84D26E"), Color.Hex("#4FB76E")))
    {
        Cliff = (Color.Hex("#E5B07C"), Color.Hex("#A5664A")),
        Meadows = [Color.Hex("#E9FBA8").WithAlpha(0.32f), Color.Hex("#1E8A5A").WithAlpha(0.14f)],
        // Petals that the wind has carried from the trees.
        Flowers = [Color.White, Color.Hex("#FFB6D2"), Color.Hex("#FF8FB4")],
        Hollow = Color.Hex("#1E8050"),
    };

    public override RiverLook River { get; } = new(122) { HasQuays = true };

    public override void Grow(CityGrowth growth)
    {
        growth.BuildHouses(MansardHouses.Paint);
        Color[] leaves = [Color.Hex("#FFA3C4"), RoundTree.Green, Color.Hex("#FFB3CF"), Color.Hex("#58C24E")];
        growth.PlantTrees(random => Tree.Round(46 + random.Next(32), leaves[random.Next(leaves.Length)]));
    }
}
