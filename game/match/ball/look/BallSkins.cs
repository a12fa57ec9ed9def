using System.Collections.Immutable;

namespace Rackmoor;

/// <summary>How the numbered balls are painted: 0 is the cue ball, 1 to 8 are solid, 9 to 15 striped.</summary>
public static class BallSkins
{
    private static readonly Color Ivory = Color.Hex("#F7F4EC");

    private static readonly ImmutableArray<Color> Colors =
    [
        Color.Hex("#FFC21A"), Color.Hex("#1763E8"), Color.Hex("#EE2D2D"), Color.Hex("#7A35D8"),
        Color.Hex("#FF7A12"), Color.Hex("#11A354"), Color.Hex("#A3202F"), Color.Hex("#22232B"),
    ];

    private static readonly SphereSkin Cue = new(Ivory) { SpotColor = Color.Hex("#E62929"), SpotRadius = 0.18f };

    private static readonly ImmutableArray<SphereSkin> Numbered = [.. Enumerable.Range(1, 15).Select(Paint)];

    public static SphereSkin Of(int number) => number == 0 ? Cue : Numbered[number - 1];

    public static Color ColorOf(int number) => number == 0 ? Ivory : Colors[(number - 1) % 8];

    private static SphereSkin Paint(int number) => new(ColorOf(number))
    {
        BandHeight = number > 8 ? 0.6f : 2,
        CapColor = Ivory,
        Disc = new BallNumber(number),
    };
}
