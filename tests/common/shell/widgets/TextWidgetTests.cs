/*
 * Checks the small widgets that work on a text or an image: animated dots, the loading text and
 * the line that strikes out a price or picture. Each test builds a node, lets the game run for
 * some frames or seconds and reads the label or the line's rectangle. Read samples a label five
 * times for the two tests of the dots.
 */
using System.Numerics;
using Korvelin.Localization;
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class TextWidgetTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public TextWidgetTests() => game.Open(new BlackOverlayService());

    public void Dispose() => game.Dispose();

    [Fact]
    public void DotsComeAndGoBehindTheText()
    {
        // Without a language a text is its key.
        var (label, localized) = (new Label(), new LocalizedText { LocalizationKey = "Wait" });
        game.Show(new SceneNode("Text", Place.Centre(200, 50)) { label, localized, new TextWithEllipsisAnimation() });
        Assert.Equal(["Wait.", "Wait..", "Wait...", "Wait", "Wait."], Read(label, 0.5));

        localized.LocalizationKey = "Warte";
        game.Pass(0.6);
        // The new text must replace the old one under the running animation. Only the first dot is
        // checked, as the number of dots depends on the moment.
        Assert.StartsWith("Warte.", label.Text, StringComparison.Ordinal);
    }

    [Fact]
    public void TheWordLoadingStandsStillWhileItsDotsCome()
    {
        var node = LoadingText.Create(new()).Enter();
        var label = node.GetComponent<Label>()!;
        var text = node.GetComponent<LoadingText>()!;
        Assert.False(node.IsActive);

        text.Show();
        // The second call must change nothing: the dots still come one at a time and the letters
        // keep their place.
        text.Show();
        var place = label.GetCharacterArea(0);
        Assert.Equal(["Loading.", "Loading..", "Loading...", "Loading", "Loading."], Read(label, 0.4));
        Assert.Equal((1, place), (label.Color.A, label.GetCharacterArea(0)));

        // Shown again before it was gone, it stays.
        text.Hide();
        // The text is shown again before the 0.6 seconds that the last Hide is given below. The
        // long wait afterwards proves that the first Hide does not finish later.
        game.Pass(0.3);
        text.Show();
        game.Pass(1);
        Assert.Equal((true, 1), (node.IsActive, label.Color.A));

        text.Hide();
        game.Pass(0.6);
        Assert.False(node.IsActive);
    }

    /// <summary>
    /// With overrideY the line's rectangle takes the full height of 60. Without it the height is 14
    /// and the line is centred: (60 - 14) / 2 = 23. A margin of 10 at both ends moves it to x = 10
    /// and leaves 180 of 200.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 0, 0, 200, 60)]
    [InlineData(false, 0, 0, 23, 200, 14)]
    [InlineData(true, 10, 10, 0, 180, 60)]
    public void AnImageIsStruckOutFromCornerToCorner(bool overrideY, float margin, float x, float y, float width, float height)
    {
        var picture = new Image();
        var line = Strikethrough.Create(picture, picture);
        var strike = line.GetComponent<Strikethrough>()!;
        strike.overrideY = overrideY;
        strike.startOffset = new(margin, 0, 0);
        strike.endOffset = new(-margin, 0, 0);
        // With its pivot at zero the picture's position is its lower left corner, so the
        // difference checked below is measured from there.
        game.Show(new SceneNode("World", Place.Centre(800, 600)) { new SceneNode("Picture", new RectTransform { Pivot = Vector2.Zero, SizeDelta = new(200, 60) }) { picture }, line });
        game.Step(3);

        Assert.Equal(new Vector3(x, y, 0), line.Transform.Position - picture.Transform.Position);
        Assert.Equal(new(width, height), line.Rect.Rect.Size);
    }

    [Fact]
    public void InATextTheLineMayLeaveOutCharactersAtItsEnds()
    {
        var label = new Label { Text = "$ 1200" };
        var line = Strikethrough.Create(label, label);
        // The doubled scale shows that the width is counted in the label's own units.
        game.Show(new SceneNode("Price", new RectTransform { SizeDelta = new(300, 60), LocalScale = new(2) }) { label, line });
        game.Step(3);
        Assert.Equal(label.GetCharacterArea(5).Right - label.GetCharacterArea(0).X, line.Rect.Rect.Width, 0.01f);

        var strike = line.GetComponent<Strikethrough>()!;
        (strike.startCharacterOffset, strike.endCharacterOffset) = (2, 1);
        strike.Refresh();
        // Two characters are left out in front and one behind, so the line runs from index 2 to
        // index 4, under "120".
        Assert.Equal(label.GetCharacterArea(4).Right - label.GetCharacterArea(2).X, line.Rect.Rect.Width, 0.01f);

        (strike.startCharacterOffset, strike.endCharacterOffset) = (99, 99);
        strike.Refresh();
        // Each offset is limited to the text by itself: the start stops at index 5 and the end at
        // index 0. The ends have crossed, so the expected width is negative.
        Assert.Equal(label.GetCharacterArea(0).Right - label.GetCharacterArea(5).X, line.Rect.Rect.Width, 0.01f);
    }

    /// <summary>What the label says, five times.</summary>
    private string[] Read(Label label, double seconds)
    {
        var texts = new string[5];
        game.Step(2);
        for (var i = 0; i < texts.Length; i++)
        {
            texts[i] = label.Text;
            // The extra frame after the reads with even index moves later samples on: they fall at
            // 0, s + 1 frame, 2s + 1 frame, 3s + 2 frames and 4s + 2 frames, where s is the given
            // time.
            game.Pass(seconds + (i % 2 == 0 ? HeadlessGame.Frame : 0));
        }

        return texts;
    }
}
