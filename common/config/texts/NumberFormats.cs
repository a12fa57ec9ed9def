using System.Globalization;

namespace Korvelin.Localization;

/// <summary>How numbers are written in texts.</summary>
public static class NumberFormats
{
    /// <summary>12 450: a comma or a point would mean something else in the next language. The space doesn't break, or half of a number would begin a line.</summary>
    public static readonly NumberFormatInfo Spaced = NumberFormatInfo.ReadOnly(new() { NumberGroupSeparator = "\u00A0" });
}
