/*
 * Checks how labels break, order, measure and shrink text, using character areas, counts and
 * preferred sizes instead of pictures. Show puts a label of a given size into the headless game,
 * and Lines rebuilds the wrapped lines from the height of each character. Some tests also change
 * the shared Application.Fonts by adding a picture, fallback fonts or a language.
 */
using System.Numerics;

namespace Tests.Engine.Text;

public sealed class LabelTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void WrapsBetweenWordsAndBetweenLettersOfScriptsWithoutSpaces()
    {
        // The space or line feed at a break stays at the end of the upper line, so the lines
        // joined together give the whole text again.
        Assert.Equal(["one two ", "three four"], Lines("one two three four", 160));
        Assert.Equal(["first\n", "second"], Lines("first\nsecond", 400));
        // The full stop ends the upper line and does not begin the next one.
        Assert.Equal(["こんにちは。", "こんにちは"], Lines("こんにちは。こんにちは", 190));
        // A single word wider than the line is broken between its letters.
        Assert.Equal(["incompreh", "ensible"], Lines("incomprehensible", 160));
        Assert.Equal(["印のある球を", "2個入れよう"], Lines("印のある球を2個入れよう", 220));
        Assert.Equal(["やったね！", "最高得点"], Lines("やったね！最高得点", 190));
        Assert.Equal(["はいよ。", "赤いお花"], Lines("はいよ。赤いお花", 220));
        // The no-break space ties each mark to its word, so only the ordinary space can break.
        Assert.Equal(["Encore\u00A0! ", "C'est bon\u00A0!"], Lines("Encore\u00A0! C'est bon\u00A0!", 150));

        // The mark above stays on its letter.
        Assert.All(Lines("ที่ที่ที่ที่ที่ที่ที่ที่", 60), line => Assert.Equal(0, line.Length % 3));
    }

    /// <summary>
    /// The first string is in reading order, the second as seen from the left. Digits keep their
    /// own order inside Hebrew, and the first word sets the direction of the whole: after "Team"
    /// the text runs to the right, while the last case starts in Hebrew and runs to the left.
    /// </summary>
    [Theory]
    [InlineData("abc", "abc")]
    [InlineData("שלום", "םולש")]
    [InlineData("שלב 12: טוב!", "!בוט :12 בלש")]
    [InlineData("מחיר 1,250.50 ₪", "₪ 1,250.50 ריחמ")]
    [InlineData("Team שלב 12 wins", "Team 12 בלש wins")]
    [InlineData("שחקן Anna 3 ניצח", "חצינ Anna 3 ןקחש")]
    public void LettersStandInTheOrderOfTheirScript(string text, string fromLeftToRight)
    {
        var label = Show(new() { Text = text }, 800, 50);
        var order = Enumerable.Range(0, text.Length).OrderBy(i => label.GetCharacterArea(i).X).Select(i => text[i]);
        Assert.Equal(fromLeftToRight, string.Concat(order));
    }

    [Fact]
    public void TagsShapeTheTextAndUnknownOnesAreShown()
    {
        Application.Fonts.AddPicture("coin", new ImageFile("icons/coin.webp"));
        // Four letters and one picture: the tags count for nothing and the sprite for one
        // character.
        Assert.Equal(5, Count("<color=yellow>a</color><color=#A9A9A9>b</color><b>c</b><size=50%>d</size><sprite name=\"coin\">"));
        Assert.Equal(1, Count("<sprite index=\"coin\">"));
        // Each of these is unknown, incomplete or has a bad value, so every character of it must
        // be counted as text.
        foreach (var shown in new[] { "<i>a</i>", "a < b > c", "<color=no>", "<size=x>", "<sprite name=\"none\">", "<", "<b", "<b x>" })
        {
            Assert.Equal(shown.Length, Count(shown));
        }

        var (plain, half) = (Show(new() { Text = "word" }, 400, 50), Show(new() { Text = "<size=50%>word</size>" }, 400, 50));
        Assert.Equal(plain.PreferredWidth / 2, half.PreferredWidth, 0.01f);

        int Count(string text) => Show(new() { Text = text }, 400, 50).CharacterCount;
    }

    [Fact]
    public void ATextTakesTheRoomItIsGiven()
    {
        var text = "The ball with the lowest number comes first";
        var shrunk = Show(new() { Text = text, Wraps = true, MinSize = 8 }, 200, 60);
        // Smaller than the 30 it has when there is room, as checked below, yet with all its
        // characters.
        Assert.InRange(shrunk.FontSize, 12, 29);
        Assert.Equal(text.Length, shrunk.CharacterCount);
        shrunk.Node.Rect.SizeDelta = new(2000, 60);
        // No frame runs after the resize, so reading the size must already reflect the new width.
        Assert.Equal(30, shrunk.FontSize);

        var dots = Show(new() { Text = text, Overflow = TextOverflow.Ellipsis }, 200, 60);
        Assert.InRange(dots.CharacterCount, 10, 20);
        // Areas are measured from the centre, so a label 200 wide ends at 100; the rest is
        // tolerance. The count has fallen from 43 characters to 20 at most.
        Assert.InRange(dots.GetCharacterArea(dots.CharacterCount - 1).Right, 60, 100.1f);

        // As high as it asks to be, it needs no dots.
        var fitted = Show(new() { Text = text, Wraps = true, Overflow = TextOverflow.Ellipsis }, 200, 0);
        fitted.Node.Rect.SizeDelta = new(200, fitted.PreferredHeight);
        Assert.Equal(text.Length, fitted.CharacterCount);
    }

    [Fact]
    public void CharactersHaveCornersInTheWorld()
    {
        var label = Show(new() { Text = "250", Align = TextAlign.Left }, 200, 100);
        label.Transform.LocalPosition = new(1000, 0, 0);
        label.Transform.LocalScale = new(2);
        var corners = new Vector3[4];
        label.GetCharacterCorners(0, corners);
        // The left edge lies 100 from the centre, doubled by the scale: 1000 - 200 = 800.
        Assert.Equal(800, corners[0].X, 0.01f);
        Assert.Equal(0, corners[0].Y + corners[1].Y, 0.01f);
        Assert.InRange(corners[1].Y, 10, 30);
        // The three digits are taken as equally wide, so the first one ends a third of the way
        // along, again doubled by the scale.
        Assert.Equal(corners[3].X, 800 + 2 * label.PreferredWidth / 3, 0.1f);
    }

    [Fact]
    public void AFontIsOpenedWhenALetterNeedsItAndABrokenOneIsSkipped()
    {
        var opened = 0;
        var label = Show(new() { Text = "abc" }, 100, 50);
        // Added before the working font, so the search comes to the broken one first. Both are
        // given as functions, which lets the test count when the second is read.
        Application.Fonts["text"].AddFallback(new("broken.ttf", () => [1, 2, 3]));
        Application.Fonts["text"].AddFallback(new("device.ttf", () =>
        {
            opened++;
            return Application.Content.ReadBytes("fonts/Jua_400Regular.ttf");
        }));
        Assert.True(label.PreferredWidth > 0);
        Assert.Equal(0, opened);

        // No font of the game has Tamil letters.
        label.Text = "அ";
        Assert.True(label.PreferredWidth > 0);
        label.Text = "ஆ";
        Assert.True(label.PreferredWidth > 0);
        // The second Tamil letter must not read the file again.
        Assert.Equal(1, opened);
        // Skipping is not silent: an error naming the font is expected.
        game.ExpectError("broken.ttf");
    }

    [Fact]
    public void EvenDigitsKeepACountingNumberInItsPlace()
    {
        var style = new TextStyle { Font = "heading" };
        // Shows first that the digits of this font differ in width; without that the next check
        // would prove nothing.
        Assert.NotEqual(Width("111", style), Width("888", style), 1f);
        Assert.Equal(Width("111", style with { HasEvenDigits = true }), Width("888", style with { HasEvenDigits = true }), 0.01f);

        float Width(string text, TextStyle style) => Show(new() { Text = text, Style = style }, 100, 50).PreferredWidth;
    }

    [Fact]
    public void CapitalsChangeTheLettersAndNotTheTags()
    {
        // The tags are the same on both sides, so the widths agree only if capitals leave "size"
        // alone and it still halves the first word.
        Assert.Equal(Width("<size=50%>GO</size> ON", false), Width("<size=50%>Go</size> on", true), 0.01f);
        Assert.NotEqual(Width("Go on", false), Width("Go on", true), 1f);

        float Width(string text, bool hasCapitals) => Show(new() { Text = text, Style = new() { HasCapitals = hasCapitals } }, 100, 50).PreferredWidth;
    }

    /// <summary>Turkish has an i without a dot, and Chinese its own forms of letters that Japanese writes otherwise.</summary>
    [Fact]
    public void LettersFollowTheLanguage()
    {
        var bitir = Show(new() { Text = "Bitir ıstaka", Style = new() { HasCapitals = true } }, 400, 50);
        Assert.Equal(Width("BITIR ISTAKA"), bitir.PreferredWidth, 0.01f);
        // The sharp s becomes one capital letter, not a double S.
        Assert.Equal(Width("STÖẞE"), Show(new() { Text = "Stöße", Style = new() { HasCapitals = true } }, 400, 50).PreferredWidth, 0.01f);
        Application.Fonts.Language = "tr";
        // This label was measured before the language changed, so it must drop its old layout and
        // turn i into the dotted capital.
        Assert.Equal(Width("BİTİR ISTAKA"), bitir.PreferredWidth, 0.01f);
        Application.Fonts.Language = "zh";
        // Takes whichever of the two faces comes first, which must be the Chinese one for "zh".
        Assert.Contains("SansSC", Application.Fonts["text"].Faces.First(face => face.Name.Contains("SansSC") || face.Name.Contains("japanese")).Name);

        float Width(string text) => Show(new() { Text = text }, 400, 50).PreferredWidth;
    }

    private string[] Lines(string text, float width)
    {
        var label = Show(new() { Text = text, Wraps = true }, width, 500);
        var lines = new List<string>();
        // NaN differs from every number, so the first character opens the first line.
        var height = float.NaN;
        for (var i = 0; i < text.Length; i++)
        {
            var area = label.GetCharacterArea(i);
            if (area.Y != height)
            {
                lines.Add("");
            }

            // Relies on one area per character of the string, so the text given to Lines must hold
            // no tags.
            lines[^1] += text[i];
            height = area.Y;
        }

        return [.. lines];
    }

    private Label Show(Label label, float width, float height)
    {
        game.Show(new SceneNode("Label", Place.Centre(width, height)) { label });
        return label;
    }
}
