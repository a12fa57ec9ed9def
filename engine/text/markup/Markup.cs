/*
 * Walks once through the source and either applies a tag or copies a character together with the
 * mark that holds there. Open tags live in two stacks and a counter, from which Current builds the
 * mark; Add then stores its index beside the character. This state belongs to one text, so Read
 * makes a new reader for each source that has a '<'.
 */
using System.Globalization;
using System.Text;

namespace Runa;

/// <summary>
/// Reads the tags that texts may hold: &lt;color=yellow&gt;, &lt;color=#A9A9A9&gt;, &lt;b&gt;, &lt;size=40&gt;, &lt;size=150%&gt;, each up to its
/// closing tag, and &lt;sprite name="coin"&gt;. What is no such tag is shown as it stands.
/// </summary>
internal sealed class Markup
{
    private readonly StringBuilder text = new();
    private readonly List<byte> markOf = [];
    /// <summary>
    /// The plain mark must stay first: index 0 means plain in Add and in MarkedText.
    /// </summary>
    private readonly List<TextMark> marks = [TextMark.Plain];
    private readonly Stack<Color?> colors = new();
    private readonly Stack<(float? Size, float Scale)> sizes = new();
    private int bold;

    public static MarkedText Read(string source) => source.Contains('<') ? new Markup().ReadAll(source) : MarkedText.Unmarked(source);

    private MarkedText ReadAll(string source)
    {
        for (var i = 0; i < source.Length; i++)
        {
            // In "a < b <b>c</b>" the first '<' reaches to the first '>', but " b <b" is no tag.
            // Only that '<' is copied, so the real tag is still found afterwards.
            var end = source[i] == '<' ? source.IndexOf('>', i) : -1;
            if (end > 0 && Apply(source.AsSpan(i + 1, end - i - 1)))
            {
                i = end;
            }
            else
            {
                Add(source[i], Current);
            }
        }

        return new(text.ToString(), marks, marks.Count == 1 ? null : [.. markOf]);
    }

    /// <summary>
    /// Only the innermost colour and size count: 50% within 150% is half the style's size, not
    /// three quarters. With no size open the scale must be 1, as the failed peek leaves 0.
    /// </summary>
    private TextMark Current =>
        new(colors.TryPeek(out var color) ? color : null, bold > 0, sizes.TryPeek(out var size) ? size.Size : null, sizes.Count > 0 ? size.Scale : 1);

    private void Add(char character, TextMark mark)
    {
        // Equal marks share an index. An index has to fit a byte, so once there are 255 marks,
        // characters with a new one become plain.
        var index = marks.IndexOf(mark);
        if (index < 0 && marks.Count < byte.MaxValue)
        {
            index = marks.Count;
            marks.Add(mark);
        }

        text.Append(character);
        markOf.Add((byte)Math.Max(0, index));
    }

    private bool Apply(ReadOnlySpan<char> tag)
    {
        var split = tag.IndexOfAny('=', ' ');
        var name = split < 0 ? tag : tag[..split];
        // For sprite name="coin" the split is at the space and name="coin is left; FindPicture
        // takes off the rest. For size=40 the value is 40.
        var value = split < 0 ? default : tag[(split + 1)..].Trim().Trim('"');
        switch (name)
        {
            case "b" when split < 0:
                bold++;
                return true;
            case "/b":
                bold = Math.Max(0, bold - 1);
                return true;
            case "color" when TextColors.TryRead(value, out var color):
                colors.Push(color);
                return true;
            case "/color":
                colors.TryPop(out _);
                return true;
            case "size" when ReadSize(value) is { } size:
                sizes.Push(size);
                return true;
            case "/size":
                sizes.TryPop(out _);
                return true;
            case "sprite" when FindPicture(value) is { } picture:
                Add(MarkedText.PictureCharacter, Current with { Picture = picture });
                return true;
            default:
                return false;
        }
    }

    private static (float? Size, float Scale)? ReadSize(ReadOnlySpan<char> value)
    {
        // "150%" gives no size and scale 1.5, "40" gives size 40 and scale 1. Zero, negative or
        // unreadable numbers give null, so the tag is shown as text.
        var isShare = value.EndsWith("%");
        return float.TryParse(value.TrimEnd('%'), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number > 0
            ? isShare ? (null, number / 100) : (number, 1)
            : null;
    }

    /// <summary>Both name="coin" and index="coin" name a picture.</summary>
    private static Picture? FindPicture(ReadOnlySpan<char> value) =>
        Application.Fonts.FindPicture(value[(value.IndexOf('=') + 1)..].Trim().Trim('"').ToString());
}
