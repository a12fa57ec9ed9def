/*
 * Gives each character a kind and then narrows the kinds down until only letters of either
 * direction and numbers are left, which translate straight into levels. Find runs the steps:
 * KindOf classifies, SettleNumbers resolves marks, digits and the signs around them, and
 * SettleNeutrals fills what remains from its neighbours. The order matters, because SettleNumbers
 * turns unused signs into neutrals for the next step. All steps change the same array in place.
 */
using System.Globalization;
using System.Text;

namespace Runa;

/// <summary>
/// Which characters run from right to left: the Unicode bidirectional algorithm without embeddings. Each character gets
/// a level; odd ones run to the left, and higher ones lie within lower ones.
/// </summary>
internal static class Directions
{
    private enum Kind : byte
    {
        Left,
        Right,
        /// <summary>
        /// Kept apart from Right because digits after it become ArabicNumber; later it turns into
        /// Right.
        /// </summary>
        Arabic,
        Number,
        ArabicNumber,
        Sign,
        Separator,
        Unit,
        Mark,
        Neutral,
    }

    /// <summary>Fills in the levels of one paragraph.</summary>
    public static void Find(ReadOnlySpan<char> text, Span<byte> levels)
    {
        levels.Clear();
        // Right-to-left letters start at U+0590, so Latin, Greek or Cyrillic text is done here
        // with level 0 throughout.
        if (text.IndexOfAnyExceptInRange('\0', '\u058F') < 0)
        {
            return;
        }

        var kinds = new Kind[text.Length];
        for (var i = 0; i < text.Length; i++)
        {
            kinds[i] = KindOf(text, i);
        }

        // The first letter decides the paragraph's direction; digits and signs do not count.
        // Without a letter it runs to the right.
        var first = Array.FindIndex(kinds, kind => kind is Kind.Left or Kind.Right or Kind.Arabic);
        var paragraph = (byte)(first >= 0 && kinds[first] != Kind.Left ? 1 : 0);
        SettleNumbers(kinds, paragraph == 1 ? Kind.Right : Kind.Left);
        SettleNeutrals(kinds, paragraph == 1 ? Kind.Right : Kind.Left);
        for (var i = 0; i < levels.Length; i++)
        {
            // Latin letters get 0 in a paragraph that runs to the right and 2 within one that runs
            // to the left. Numbers still left here stand among right-to-left letters and read left
            // to right, hence 2. levels must not be longer than the text.
            levels[i] = kinds[i] switch
            {
                Kind.Left => (byte)(paragraph * 2),
                Kind.Right => 1,
                _ => 2,
            };
        }
    }

    /// <summary>Marks follow their letter, signs their number, and a number after Latin letters belongs to them.</summary>
    private static void SettleNumbers(Kind[] kinds, Kind start)
    {
        // The last letter's direction, or the paragraph's before the first letter.
        var strong = start;
        for (var i = 0; i < kinds.Length; i++)
        {
            var before = i == 0 ? start : kinds[i - 1];
            // The character before is already settled, the one after is not yet. So "1,5" and
            // "1+2" become one number each, and "$5" and "5%" take their unit in. After Arabic
            // letters digits are ArabicNumber, which a plus or minus does not join and a unit
            // leaves neutral.
            kinds[i] = kinds[i] switch
            {
                Kind.Mark => before,
                Kind.Number when strong == Kind.Arabic => Kind.ArabicNumber,
                Kind.Sign when before == Kind.Number && Next(i) == Kind.Number && strong != Kind.Arabic => Kind.Number,
                Kind.Separator when before is Kind.Number or Kind.ArabicNumber && Next(i) is Kind.Number or Kind.ArabicNumber => before,
                Kind.Unit when before == Kind.Number || NumberFollows(i) => strong == Kind.Arabic ? Kind.Neutral : Kind.Number,
                var kind => kind,
            };
            if (kinds[i] is Kind.Left or Kind.Right or Kind.Arabic)
            {
                strong = kinds[i];
            }
        }

        // A second pass, since the first needs Arabic apart from Right, and needs numbers still
        // marked as such to join their signs. Only now may the 12 in "abc 12" become Left like its
        // letters.
        strong = start;
        for (var i = 0; i < kinds.Length; i++)
        {
            switch (kinds[i])
            {
                case Kind.Left or Kind.Right:
                    strong = kinds[i];
                    break;
                case Kind.Arabic:
                    strong = kinds[i] = Kind.Right;
                    break;
                case Kind.Number when strong == Kind.Left:
                    kinds[i] = Kind.Left;
                    break;
                case Kind.Sign or Kind.Separator or Kind.Unit:
                    kinds[i] = Kind.Neutral;
                    break;
            }
        }

        Kind Next(int i) => i + 1 < kinds.Length ? kinds[i + 1] : Kind.Neutral;

        // Looks past a row of units, so that both signs in "$$5" join the number.
        bool NumberFollows(int i)
        {
            while (i < kinds.Length && kinds[i] == Kind.Unit)
            {
                i++;
            }

            return i < kinds.Length && kinds[i] == Kind.Number;
        }
    }

    /// <summary>Spaces and signs between two neighbours of one direction follow them, others the paragraph.</summary>
    private static void SettleNeutrals(Kind[] kinds, Kind paragraph)
    {
        for (var i = 0; i < kinds.Length; i++)
        {
            if (kinds[i] != Kind.Neutral)
            {
                continue;
            }

            var end = i;
            while (end < kinds.Length && kinds[end] == Kind.Neutral)
            {
                end++;
            }

            // The text's edges count as the paragraph's direction. A space between a Latin and a
            // Hebrew word has different sides and takes the paragraph's.
            var before = i == 0 ? paragraph : Side(kinds[i - 1]);
            var after = end == kinds.Length ? paragraph : Side(kinds[end]);
            Array.Fill(kinds, before == after ? before : paragraph, i, end - i);
            i = end - 1;
        }

        // Numbers count as Right: those beside Latin letters have become Left before.
        static Kind Side(Kind kind) => kind == Kind.Left ? Kind.Left : Kind.Right;
    }

    private static Kind KindOf(ReadOnlySpan<char> text, int index)
    {
        var character = text[index];
        // Single characters come before categories, which would make the digit 5 Left and a plus
        // sign Neutral.
        return character switch
        {
            >= '0' and <= '9' or >= '\u06F0' and <= '\u06F9' => Kind.Number,
            >= '\u0660' and <= '\u0669' or '\u066B' or '\u066C' => Kind.ArabicNumber,
            '+' or '-' or '\u2212' => Kind.Sign,
            ',' or '.' or ':' or '/' or '\u00A0' or '\u202F' => Kind.Separator,
            '%' or '#' or '\u00B0' or '\u066A' => Kind.Unit,
            '\u200F' => Kind.Right,
            '\u200E' => Kind.Left,
            _ => CategoryOf(text, index) switch
            {
                UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark => Kind.Mark,
                UnicodeCategory.CurrencySymbol => Kind.Unit,
                UnicodeCategory.UppercaseLetter or UnicodeCategory.LowercaseLetter or UnicodeCategory.TitlecaseLetter
                    or UnicodeCategory.ModifierLetter or UnicodeCategory.OtherLetter or UnicodeCategory.SpacingCombiningMark
                    or UnicodeCategory.DecimalDigitNumber or UnicodeCategory.LetterNumber => character switch
                    {
                        >= '\u0590' and <= '\u05FF' or >= '\u07C0' and <= '\u085F' or >= '\uFB1D' and <= '\uFB4F' => Kind.Right,
                        >= '\u0600' and <= '\u08FF' or >= '\uFB50' and <= '\uFDFF' or >= '\uFE70' and <= '\uFEFC' => Kind.Arabic,
                        _ => Kind.Left,
                    },
                _ => Kind.Neutral,
            },
        };
    }

    private static UnicodeCategory CategoryOf(ReadOnlySpan<char> text, int index)
    {
        // The second half of a pair steps back to the first, so both halves get the same category.
        // A half without its partner cannot be decoded and ends up Neutral.
        if (char.IsLowSurrogate(text[index]) && index > 0)
        {
            index--;
        }

        return Rune.DecodeFromUtf16(text[index..], out var rune, out _) == System.Buffers.OperationStatus.Done
            ? Rune.GetUnicodeCategory(rune)
            : UnicodeCategory.OtherNotAssigned;
    }
}
