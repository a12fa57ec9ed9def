/*
 * Turns the value of a colour tag into a colour, first as hexadecimal digits after a '#', then as
 * a name in any case; on false, Markup shows the tag as text.
 */
namespace Runa;

/// <summary>The colours that markup knows by name.</summary>
internal static class TextColors
{
    private static readonly IReadOnlyDictionary<string, Color> Names = new Dictionary<string, Color>(StringComparer.OrdinalIgnoreCase)
    {
        ["black"] = Color.Black,
        ["blue"] = Color.Hex("#3B7BFF"),
        ["cyan"] = Color.Hex("#00E5FF"),
        ["gray"] = Color.Hex("#808080"),
        ["green"] = Color.Hex("#2FD04A"),
        ["grey"] = Color.Hex("#808080"),
        ["orange"] = Color.Hex("#FF9A1F"),
        ["purple"] = Color.Hex("#A04BFF"),
        ["red"] = Color.Hex("#FF3B3B"),
        ["white"] = Color.White,
        ["yellow"] = Color.Hex("#FFE53B"),
    };

    public static bool TryRead(ReadOnlySpan<char> text, out Color color)
    {
        // Six or eight digits pass, checked here before Color.Hex sees them. "#fff" fails and is
        // then looked up as a name, which finds nothing.
        if (text.StartsWith("#") && text.Length is 7 or 9 && text[1..].IndexOfAnyExcept("0123456789abcdefABCDEF") < 0)
        {
            color = Color.Hex(text.ToString());
            return true;
        }

        return Names.TryGetValue(text.ToString(), out color);
    }
}
