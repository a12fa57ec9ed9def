using System.Collections.Immutable;

namespace Rackmoor;

internal static class AutumnLeaves
{
    private static readonly ImmutableArray<Color> Turned = [Color.Hex("#FFA63A"), Color.Hex("#F4772E"), Color.Hex("#FFC93A"), Color.Hex("#E5533D")];

    /// <summary>Every third tree has turned.</summary>
    public static Color Choose(Random random) =>
        random.Next(3) == 0 ? Turned[random.Next(3)] : random.Next(2) == 0 ? RoundTree.Green : Color.Hex("#5BCB4A");

    public static Color ChooseTurned(Random random) => random.Next(6) == 0 ? Color.Hex("#58C54A") : Turned[random.Next(Turned.Length)];
}
