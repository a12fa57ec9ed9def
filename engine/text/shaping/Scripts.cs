namespace Runa;

/// <summary>Which writing system a character belongs to.</summary>
internal static class Scripts
{
    /// <summary>Signs, digits and spaces: they go with the letters around them.</summary>
    public const int Common = 0;

    private const int EastAsian = 0x2E80;
    private const int Hangul = 0xAC00;
    private const int Hebrew = 0x590;
    private const int Arabic = 0x600;

    /// <summary>A number that is equal for characters that can be shaped together.</summary>
    public static int Of(int character) => character switch
    {
        < 0x41 or (> 0x5A and < 0x61) or (> 0x7A and < 0xC0) or 0xD7 or 0xF7 => Common,
        < 0x250 or (>= 0x1E00 and < 0x1F00) => 1,
        >= 0x300 and < 0x370 => Common,
        < 0x400 or (>= 0x1F00 and < 0x2000) => 0x370,
        < 0x530 => 0x400,
        < 0x590 => 0x530,
        < 0x600 or (>= 0xFB1D and < 0xFB50) => Hebrew,
        < 0x900 or (>= 0xFB50 and < 0xFE00) or (>= 0xFE70 and < 0xFF00) => Arabic,
        < 0x1100 => character & ~0x7F,
        (>= 0x1100 and < 0x1200) or (>= 0x3130 and < 0x3190) or (>= Hangul and < 0xD7B0) => Hangul,
        >= 0x2000 and < EastAsian or (>= 0x3000 and < 0x3005) or (>= 0x3008 and < 0x3021) or (>= 0xFE00 and < 0xFE70) => Common,
        >= 0xFF00 and < 0xFF10 => Common,
        >= EastAsian and < 0xA000 or (>= 0xF900 and < 0xFB00) or (>= 0xFF10 and < 0xFFE0) or (>= 0x20000 and < 0x32000) => EastAsian,
        _ => Common,
    };

    public static bool IsEastAsian(int character) => Of(character) == EastAsian || character is >= 0x3000 and < 0x3040;

    /// <summary>Latin, Greek and Cyrillic have capital letters, and all signs fit them.</summary>
    public static bool HasCapitals(int character) => Of(character) < 0x530;

    /// <summary>Hindi and Arabic letters hang together, so they are never spaced.</summary>
    public static bool Joins(int character) => Of(character) is Arabic or (>= 0x900 and < 0xE00);

    /// <summary>Thai, Lao, Burmese and Khmer have no spaces between words.</summary>
    public static bool IsWithoutSpaces(int character) => character is (>= 0xE00 and < 0xF00) or (>= 0x1000 and < 0x10A0) or (>= 0x1780 and < 0x1800);
}
