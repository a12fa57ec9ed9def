using System.Numerics;

namespace Tests.Common.Shell;

/// <summary>The game's own icons take long to paint, so it shows them from files. These must be what the painters paint.</summary>
public sealed class BakedIconTests
{
    private const int Side = 384;

    public static TheoryData<string> Icons => [.. ReliefIcons.ByName.Keys];

    [Theory]
    [MemberData(nameof(Icons))]
    public void TheFileShowsWhatThePainterPaints(string name) =>
        BakedPicture.Check($"icons/{name}.webp", Side, Side, canvas => ReliefIcons.ByName[name].Paint(canvas, new Vector2(Side)));
}
