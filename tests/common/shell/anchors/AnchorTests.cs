/*
 * Checks parts of the interface that place or size themselves: anchors that follow something in
 * the world, an adapter to the window's shape, lifted elements and labels that share a font size.
 * Each test builds a small screen under a Canvas, shows it and steps the game, since most of these
 * parts do their work during a step. Expected places are worked out from the camera's
 * OrthographicSize, which is half the height of the view in world units.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class AnchorTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void AnElementFollowsWhateverCarriesTheTag()
    {
        var camera = new Camera { OrthographicSize = 50 };
        var element = Place.Centre(100, 40);
        game.Show(new SceneNode("Screen", Place.Fill())
        {
            new Canvas(),
            new SceneNode("Half", Place.Centre(400, 400, 100)) { new SceneNode("Element", element) { new UIAnchorToUITagObject(UITag.TableLeftEdge) { worldTargetCamera = camera } } },
        });
        new SceneNode("Camera") { camera }.Enter();
        game.Step();
        // Nothing carries the tag yet, so the element stays where it was.
        Assert.Equal(Vector2.Zero, element.AnchoredPosition);

        // The view is 2 * 50 = 100 units high, so this is the number of pixels to a unit.
        var unit = Application.Screen.Height / 100;
        var marked = new SceneNode("Edge") { new UIMark(UITag.TableLeftEdge) }.Enter();
        marked.Transform.Position = new(10, 5, 0);
        game.Step();
        // The parent sits 100 to the right of the centre, and the element's place is relative to
        // it, hence the 100 taken off.
        Assert.Equal(new(10 * unit - 100, 5 * unit), element.AnchoredPosition);

        // It stays where an animation puts it, until the view moves.
        element.AnchoredPosition = default;
        game.Step();
        Assert.Equal(default, element.AnchoredPosition);
        // The camera moves to where the mark is, so the mark is now in the middle of the view: 0 -
        // 100 across, with the height unchanged.
        camera.Transform.Position = new(10, 0, 0);
        game.Step();
        Assert.Equal(new(-100, 5 * unit), element.AnchoredPosition);
    }

    /// <summary>
    /// The area reaches from -200 to 200, so the centre of an element 100 wide can go from -150 to
    /// 150. A left padding of 10 moves only the left limit, to -140. An element of 500 doesn't fit
    /// at all and is centred.
    /// </summary>
    [Theory]
    [InlineData(100, -170, 0, -150)]
    [InlineData(100, -170, 10, -140)]
    [InlineData(100, 170, 10, 150)]
    [InlineData(500, 0, 0, 0)]
    public void AnElementStaysWithinItsArea(float width, float wanted, float leftPadding, float expected)
    {
        var target = new SceneNode("Target");
        // Makes one unit of the world one pixel, so the target's position can be compared with the
        // element's directly.
        var camera = new Camera { OrthographicSize = Application.Screen.Height / 2f };
        var (area, element) = (Place.Centre(400, 400), Place.Centre(width, 40));
        game.Show(new SceneNode("Screen", Place.Fill())
        {
            new Canvas(),
            new SceneNode("Area", area),
            new SceneNode("Element", element) { new UIAnchorToTargetWorldObject(target.Transform) { worldTargetCamera = camera, constrains = new(area, leftPadding) } },
        });
        new SceneNode("Camera") { camera }.Enter();
        target.Enter();
        target.Transform.Position = new(wanted, 0, 0);
        game.Step();
        Assert.Equal(expected, element.AnchoredPosition.X, 0.01f);
    }

    [Fact]
    public void AnElementHasAnotherPlaceWhileTheWindowIsNearlyAsHighAsWide()
    {
        var element = Place.Centre(100, 40, 40);
        game.Show(new SceneNode("Screen", Place.Fill())
        {
            new Canvas(),
            new SceneNode("Element", element) { new AspectRatioAdapter { anchoredPosition = new(10, 0), localScale = new(0.5f) } },
        });
        // 1024 by 768 is a ratio of 1.33 and takes the adapter's values; 1600 by 900, at 1.78,
        // brings back the element's own place and size, which must therefore have been kept.
        // Resizing works at once, without a step.
        foreach (var (width, height, x, scale) in new[] { (1024, 768, 10, 0.5f), (1600, 900, 40, 1), (768, 1024, 10, 0.5f) })
        {
            Application.Screen.Resize(width, height);
            Assert.Equal((x, scale), (element.AnchoredPosition.X, element.LocalScale.X));
        }
    }

    /// <summary>
    /// Upper and lower case count. A number is no name, although parsing an enum the usual way
    /// would accept "3".
    /// </summary>
    [Theory]
    [InlineData("UndoButton", true)]
    [InlineData("undobutton", false)]
    [InlineData("3", false)]
    public void ATagIsFoundByItsExactName(string name, bool exists) => Assert.Equal(exists, UITags.TryFindUITagByName(name, out _));

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALiftedElementComesBackToItsPlaceInTheRow(bool hasPlaceHolder)
    {
        var lifted = new HighlightableObject();
        SceneNode middle = new("Middle", Place.Centre(100, 50)) { lifted }, last = new("Last", Place.Centre(100, 50)), above = new("Above", Place.Fill());
        var row = new SceneNode("Row", Place.Centre(400, 50)) { new HorizontalLayout(), new SceneNode("First", Place.Centre(100, 50)), middle, last };
        game.Show(new SceneNode("Screen", Place.Fill()) { new Canvas(), row, above });
        game.Step();
        // Noted after a step, because the layout has to place the row first.
        var (place, next) = (middle.Transform.Position, last.Transform.Position);

        // Lifting it twice must not make it forget the row or leave a second gap. The last element
        // keeps its place with a placeholder and without.
        for (var i = 0; i < 2; i++)
        {
            lifted.ShowHighlight(above, hasPlaceHolder);
            game.Step();
            Assert.Equal((above, place, next), (middle.Parent, middle.Transform.Position, last.Transform.Position));
        }

        lifted.HideHighlight();
        game.Step();
        // Three children again: no placeholder is left behind, and the element is back between its
        // neighbours.
        Assert.Equal((row, 1, 3), (middle.Parent, middle.SiblingIndex, row.Children.Count));
        Assert.Equal((place, next), (middle.Transform.Position, last.Transform.Position));
    }

    [Fact]
    public void LabelsShareTheSizeAtWhichAllFit()
    {
        Label wide = new() { Text = "Yes" }, narrow = new() { Text = "A long answer" };
        game.Show(new SceneNode("Screen", Place.Fill())
        {
            new Canvas(),
            new FontSizeEqualizer(wide, narrow),
            new SceneNode("Wide", Place.Centre(400, 100)) { wide },
            new SceneNode("Narrow", Place.Centre(300, 100)) { narrow },
        });
        game.Step(2);
        // The long text in the narrower box sets the size for both.
        Assert.Equal(narrow.FontSize, wide.FontSize);
        Assert.InRange(wide.FontSize, 31, 60);
        var before = wide.FontSize;

        narrow.Text = "No";
        // A new text alone is not what the test relies on: the signal of a changed language makes
        // the labels be measured again, and with the short text both may grow.
        Korvelin.Localization.LocalizationService.SignalLanguageUpdated();
        game.Step();
        Assert.Equal(narrow.FontSize, wide.FontSize);
        Assert.True(wide.FontSize > before);
    }
}
