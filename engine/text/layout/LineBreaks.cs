using System.Globalization;

namespace Runa;

/// <summary>Where a line may end: after words, and between the letters of scripts that have no spaces.</summary>
internal static class LineBreaks
{
    private const string NeverFirst = ")]}>»!?,.:;%…’”、。，．：；！？）］｝」』】〉》〕・ー～ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々ゝゞヽヾะาำๅๆฯ";
    private const char PolitePrefix = 'お';
    private const string NeverLast = "([{<«‘“（［｛「『【〈《〔เแโใไ";

    /// <summary>May a new line begin with the character at this index?</summary>
    public static bool IsBefore(string text, int index)
    {
        if (index <= 0 || index >= text.Length)
        {
            return false;
        }

        var (before, after) = (text[index - 1], text[index]);
        if (char.IsWhiteSpace(after) || IsInsideLetter(text, index))
        {
            return false;
        }

        if (before is ' ' or '\t' or '\u200B' or '\u3000' or '\u2003')
        {
            return true;
        }

        if (before is '-' or '\u2010' or '\u2013' or '\u2014')
        {
            return index > 1 && char.IsLetterOrDigit(text[index - 2]) && char.IsLetter(after);
        }

        return (Scripts.IsEastAsian(before) || Scripts.IsEastAsian(after)
                || (Scripts.IsWithoutSpaces(before) && Scripts.IsWithoutSpaces(after)))
            && before != '\u00A0' && !NeverFirst.Contains(after) && !NeverLast.Contains(before);
    }

    /// <summary>
    /// May a word begin here? Japanese has no spaces, but most of its words begin where a sign stands or small curved letters end.
    /// </summary>
    public static bool IsBeforeWord(string text, int index)
    {
        var (before, after) = (text[index - 1], text[index]);
        return !(Scripts.IsEastAsian(before) || Scripts.IsEastAsian(after))
            || char.IsWhiteSpace(before)
            || (before >= '\u3000' && char.IsPunctuation(before))
            || (IsHiragana(before) && before != PolitePrefix && !IsHiragana(after));
    }

    private static bool IsHiragana(char character) => character is >= '\u3040' and < '\u30A0';

    /// <summary>Marks stay with their letter, and both halves of a rare character together.</summary>
    public static bool IsInsideLetter(string text, int index) =>
        char.IsLowSurrogate(text[index])
        || text[index] is '\u200D' or (>= '\uFE00' and <= '\uFE0F')
        || text[index - 1] == '\u200D'
        || CharUnicodeInfo.GetUnicodeCategory(text, index) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.EnclosingMark;
}
