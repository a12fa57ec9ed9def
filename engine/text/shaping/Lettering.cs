namespace Runa;

/// <summary>How letters are set. Lengths are shares of the text's size.</summary>
/// <param name="Scale">How large the font is drawn.</param>
/// <param name="Spacing">Added after each letter.</param>
/// <param name="HasEvenDigits">A 1 takes as much room as an 8.</param>
internal readonly record struct Lettering(float Scale, float Spacing, bool HasEvenDigits);
