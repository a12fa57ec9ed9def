/*
 * Holds the road's colours in the order RoadPainter lays them, from the shadow at the bottom to
 * the dots on top, with two ready sets.
 */
namespace Rackmoor;

/// <summary>The colours of the road along which the levels lie.</summary>
internal sealed record RoadLook(Color Shadow, Color Edge, Color Rim, Color Way, Color Dots)
{
    public static readonly RoadLook Sand = new(
        Color.Hex("#0F5A32").WithAlpha(0.28f), Color.Hex("#CF9E66"), Color.Hex("#FFFBEC"), Color.Hex("#FFEBC2"), Color.Hex("#DDA969"));

    public static readonly RoadLook Evening = new(
        EveningLight.Shadow.WithAlpha(0.32f), Color.Hex("#A9623C"), Color.Hex("#FFFDF4"), Color.Hex("#FFF0D0"), Color.Hex("#D99A62"));
}
