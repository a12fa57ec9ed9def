using System.Numerics;

namespace Tests.Game.World;

/// <summary>The aeroplane takes long to paint, so the game shows it from files. These must be what the painter paints.</summary>
public sealed class AeroplaneTests
{
    private const int Side = 640;

    public static TheoryData<string> Parts => [.. Aeroplane.ByName.Keys];

    [Theory]
    [MemberData(nameof(Parts))]
    public void TheFileShowsWhatThePainterPaints(string name) =>
        BakedPicture.Check($"map/flight/{name}.webp", Side, Side, canvas => Aeroplane.ByName[name](canvas, new Vector2(Side)));
}
