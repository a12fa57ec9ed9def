/*
 * Checks a text field from the player's side: typing, editing keys, the clipboard, unfinished
 * words and the caret. The constructor builds a field of 300 by 60 with a label and a hint, and
 * collects what EditEnded reports. Tests queue input through Player or directly, then step a frame
 * in which the field handles it in the order it came. Texts are measured in UTF-16 units, so an
 * emoji counts as two.
 */
using System.Numerics;
using Rackmoor.Scenes;

namespace Tests.Engine.Ui;

public sealed class TextFieldTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly TextField field;
    private readonly List<string> ended = [];

    public TextFieldTests()
    {
        var (label, hint) = (new Label { Align = TextAlign.Left }, new Label { Text = "Name" });
        field = new TextField { Label = label, Placeholder = hint };
        field.EditEnded += ended.Add;
        game.Show(new SceneNode("screen", Place.Fill())
        {
            new Canvas(),
            new EventSystem(),
            new SceneNode("field", Place.Centre(300, 60)) { field, new NonDrawingGraphic(), new SceneNode("hint", Place.Fill()) { hint }, new SceneNode("text", Place.Fill(20, 0, 20)) { label } },
        });
        game.Step();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void TypedTextGoesOnlyToTheFieldThatWasClicked()
    {
        Player.Type("lost");
        game.Step();
        // No field is being edited, so the text is left for the game to read.
        Assert.Equal(("", "lost"), (field.Text, Application.Input.Text));

        Player.Click(field.Node);
        Player.Type("Ann a");
        game.Step();
        Assert.Equal(("Ann a", ""), (field.Text, Application.Input.Text));
        Assert.False(field.Placeholder!.Enabled);

        // All three fall into one frame. The exclamation mark still belongs to the field, the
        // click ends the editing, and what is typed after it no longer reaches the text.
        Player.Type("!");
        Player.Click(new Vector2(10, 10));
        Player.Type("lost");
        game.Step();
        Assert.Equal(["Ann a!"], ended);
        Assert.Equal("Ann a!", field.Text);
    }

    [Fact]
    public void TheCaretNeverStandsInTheMiddleOfALetter()
    {
        Player.Click(field.Node);
        Player.Type("abc");
        game.Step();
        // The caret stood at 3, which in the new text is between the two halves of the emoji. It
        // has to go back to 2, or the x would split the character.
        field.Text = "ab😀";
        Player.Type("x");
        game.Step();
        Assert.Equal("abx😀", field.Text);
    }

    [Fact]
    public void EscGivesTheOldTextBackAndIsNotHeardByTheGame()
    {
        field.Text = "old";
        Player.Click(field.Node);
        Player.Type("new");
        Player.Tap(KeyCode.Escape);
        game.Step();
        // The field uses up the first Esc. Only the second, with no editing left to end, counts as
        // going back.
        Assert.False(Application.Input.WentBack);
        Assert.Equal(["old"], ended);

        Player.Tap(KeyCode.Escape);
        game.Step();
        Assert.True(Application.Input.WentBack);
    }

    // Each key is written as its name; ^ stands for the control key, + for shift.
    [Theory]
    [InlineData("^LeftArrow LeftArrow Backspace", "one tw three", "")]
    [InlineData("Home Delete RightArrow +RightArrow +RightArrow Delete", "ntwo three", "")]
    [InlineData("^LeftArrow ^Backspace", "one three", "")]
    [InlineData("+Home ^C Delete ^V ^V", "one two threeone two three", "one two three")]
    [InlineData("^A ^X", "", "one two three")]
    [InlineData("^A LeftArrow Delete", "ne two three", "")]
    public void KeysEditTheText(string keys, string expected, string copied)
    {
        field.Text = "one two three";
        Player.Click(field.Node);
        // The click may put the caret anywhere, so End gives each case the same start at 13. In
        // the first case control and left lead to 8, left to 7, and Backspace takes the o of
        // "two".
        Player.Tap(KeyCode.End);
        foreach (var key in keys.Split(' '))
        {
            var modifier = key[0] == '^' ? KeyCode.LeftControl : key[0] == '+' ? KeyCode.LeftShift : KeyCode.None;
            Application.Input.Feed(new(InputKind.KeyDown, Key: modifier));
            Player.Tap(Enum.Parse<KeyCode>(key.TrimStart('^', '+')));
            Application.Input.Feed(new(InputKind.KeyUp, Key: modifier));
        }

        // All of it in one frame: a key counts with what was held at that moment.
        game.Step();
        Assert.Equal((expected, copied), (field.Text, Application.Host.Clipboard.Text));
    }

    [Fact]
    public void TheValidatorAndTheLimitHoldForPastedTextToo()
    {
        field.CharacterLimit = 4;
        // Digits pass, an o turns into a zero, and '\0' refuses the character.
        field.Validator = (text, place, character) => char.IsDigit(character) ? character : character == 'o' ? '0' : '\0';
        Application.Host.Clipboard.Text = "1-o\n2345";
        field.StartEditing();
        Application.Input.Feed(new(InputKind.KeyDown, Key: KeyCode.LeftControl));
        Player.Tap(KeyCode.V);
        game.Step();
        // The hyphen and the line break are refused and use up nothing of the limit: 1, 0, 2 and 3
        // fill the four places, and 45 is left out.
        Assert.Equal("1023", field.Text);
    }

    [Fact]
    public void NoCharacterIsTakenByHalves()
    {
        field.CharacterLimit = 3;
        field.StartEditing();
        Player.Type("ab😀");
        game.Step();
        // The emoji needs two units and only one is free, so it is left out whole.
        Assert.Equal("ab", field.Text);

        Player.Tap(KeyCode.Backspace);
        Player.Type("😀c");
        game.Step();
        // With the b gone there are two units free. The emoji fills them, and the c finds no room.
        Assert.Equal("a😀", field.Text);
    }

    [Fact]
    public void AnUnfinishedWordIsSeenAndNotTaken()
    {
        // This runs on every change and fails if the draft is ever reported as text.
        field.Changed += text => Assert.NotEqual("Li w", text);
        field.Text = "Li ";
        Player.Click(field.Node);
        Player.Tap(KeyCode.End);
        game.Step();
        var before = field.CaretInWindow;

        Write("w");
        Write("王");
        // The second draft replaces the first. Only the label shows it, and a zero-width space
        // that may follow there is trimmed off before comparing.
        Assert.Equal(("Li ", "Li 王"), (field.Text, field.Label.Text.TrimEnd('\u200B')));
        Assert.True(field.CaretInWindow.X > before.X + 5);

        // The finished word arrives as typed text, and the empty draft then clears the unfinished
        // one, so it doesn't appear twice.
        Player.Type("王芳");
        Write("");
        Assert.Equal(("Li 王芳", "Li 王芳"), (field.Text, field.Label.Text.TrimEnd('\u200B')));

        Write("수");
        Player.Click(new Vector2(10, 10));
        game.Step();
        // Leaving the field takes the draft that is still open into the text.
        Assert.Equal(["Li 王芳수"], ended);

        field.StartEditing();
        Write("");
        // An empty draft after a new start must not remove what was taken before.
        Assert.Equal("Li 王芳수", field.Text);

        void Write(string draft)
        {
            Application.Input.Feed(new(InputKind.Draft) { Draft = draft });
            game.Step();
        }
    }

    [Fact]
    public void TheCaretGoesWhereThePlayerClicksAndStaysInSight()
    {
        field.Text = "iiiiWWWW";
        // Character 4 is the first W. Narrow and wide letters side by side show that the caret
        // follows their real widths.
        var place = field.Label.GetCharacterArea(4);
        Player.Click(PixelOf(place.Min));
        Player.Type("|");
        game.Step();
        Assert.Equal("iiii|WWWW", field.Text);

        var left = PixelOf(field.Label.GetCharacterArea(0).Min).X;
        Player.Tap(KeyCode.End);
        Player.Type(new string('W', 20));
        game.Step();
        // The text now has 29 characters, so index 29 is the place behind the last. The label's
        // area ends at 800 + 150 - 20 = 930, and the end of the text has to be just inside it.
        Assert.InRange(PixelOf(field.Label.GetCharacterArea(29).Min).X, 900, 931);
        Player.Tap(KeyCode.Return);
        game.Step();
        // After Return the text lies as it did before it was moved to keep the caret in sight.
        Assert.Equal(left, PixelOf(field.Label.GetCharacterArea(0).Min).X, 0.01f);
    }

    [Fact]
    public void AListenerThatFailsIsReportedAndTheGameGoesOn()
    {
        field.Changed += _ => throw new InvalidOperationException("not a name");
        field.EditEnded += _ => throw new InvalidOperationException("not the end");
        Player.Click(field.Node);
        Player.Type("A");
        Player.Click(new Vector2(10, 10));
        game.Step();
        game.ExpectError("not a name");
        game.ExpectError("not the end");
        // Neither exception may keep the field from finishing its work.
        Assert.False(field.IsEditing);
    }

    private Vector2 PixelOf(Vector2 point) => field.Label.Transform.ToWorld(new(point, 0)).AsVector2();
}
