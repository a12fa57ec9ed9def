/*
 * Checks layout groups, size fitters, aspect fitters and the canvas scaler by the rectangles they
 * produce. Show puts a panel on a canvas and runs one frame, in which the layout is done; Places
 * then writes the rectangles of the active children as short strings in tree order. Later changes
 * need another step unless a test shows that they act at once.
 */
using System.Numerics;

namespace Tests.Engine.Ui;

public sealed class LayoutTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    // Each place is "x y width height" from the group's upper left corner.
    public static TheoryData<string, LayoutGroup, string[]> Arrangements => new()
    {
        { "own sizes, gathered at the start", new HorizontalLayout { Spacing = 10, Padding = new(5, 5, 20, 0) }, ["5 20 100 50", "115 20 60 80"] },
        { "in the middle", new HorizontalLayout { Spacing = 10, Alignment = new(0.5f, 0.5f) }, ["65 75 100 50", "175 60 60 80"] },
        { "reversed, at the end", new HorizontalLayout { IsReversed = true, Alignment = new(1, 0) }, ["200 150 100 50", "140 120 60 80"] },
        { "sharing the width", new HorizontalLayout { Spacing = 20, FillWidth = true, FillHeight = true }, ["0 0 140 200", "160 0 140 200"] },
        { "one below the other, full width", new VerticalLayout { Spacing = 10, FillWidth = true, Padding = new(Left: 50) }, ["50 0 250 50", "50 60 250 80"] },
        { "a grid as wide as it can be", new GridLayout { CellSize = new(140, 30), Spacing = new(10, 5) }, ["0 0 140 30", "150 0 140 30"] },
        { "a grid of one column", new GridLayout { CellSize = new(140, 30), Spacing = new(10, 5), Columns = 1, Alignment = new(0.5f, 1) }, ["80 0 140 30", "80 35 140 30"] },
        { "a grid of one row", new GridLayout { CellSize = new(200, 30), Rows = 1 }, ["0 0 200 30", "200 0 200 30"] },
    };

    /// <summary>
    /// The group holds boxes of 100 by 50 and 60 by 80 in a room of 300 by 200. In the middle with
    /// a gap of 10 they take 170, which leaves 130, so the first begins at 65 and the second at
    /// 175. When sharing the width, 300 less the gap of 20 gives 140 to each.
    /// </summary>
    [Theory]
    [MemberData(nameof(Arrangements))]
    public void ElementsLieWhereTheGroupPutsThem(string name, LayoutGroup group, string[] places)
    {
        // The hidden child stands between the boxes to show that it takes neither room nor
        // spacing.
        var panel = Show(new SceneNode(name, Place.Centre(300, 200)) { group, Box(100, 50), new SceneNode("hidden", Place.Fill()) { IsActive = false }, Box(60, 80) });
        Assert.Equal(places, Places(panel));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void RoomThatIsLeftOrMissingIsSharedByWish(bool isVertical)
    {
        var panel = Show(new SceneNode("panel", Place.Centre(1, 1))
        {
            isVertical ? new VerticalLayout() : new HorizontalLayout(),
            With(Row(60), Wish(preferred: 60, min: 20, flexible: 1)),
            With(Row(60), Wish(preferred: null, min: 30, flexible: 2)),
            With(Row(60), new LayoutElement { Ignore = true }),
            Row(90),
        });
        // The wishes are 60, 30 (the minimum, as nothing is preferred) and 90, together 180. The
        // 120 left over are shared one to two, which gives 100 and 110. The ignored child keeps
        // its own place and is listed third, in tree order.
        Assert.Equal(["0 0 100 50", "100 0 110 50", "72 0 60 50", "210 0 90 50"], PlacesFor(300));
        // Now 30 are missing. The second is at its minimum and the last cannot shrink, so the
        // first gives them all and goes from 60 to 30.
        Assert.Equal(["0 0 30 50", "30 0 30 50", "27 0 60 50", "60 0 90 50"], PlacesFor(150));

        SceneNode Row(float length) => isVertical ? Box(50, length) : Box(length, 50);

        LayoutElement Wish(float? preferred, float min, float flexible) => isVertical
            ? new() { PreferredHeight = preferred, MinHeight = min, FlexibleHeight = flexible }
            : new() { PreferredWidth = preferred, MinWidth = min, FlexibleWidth = flexible };

        // As if all lay side by side.
        IEnumerable<string> PlacesFor(float length)
        {
            panel.Rect.SizeDelta = isVertical ? new(50, length) : new(length, 50);
            game.Step();
            // Swaps x with y and width with height for the vertical case, so both directions share
            // the same expected strings.
            return Places(panel).Select(place => place.Split(' ')).Select(p => isVertical ? $"{p[1]} {p[0]} {p[3]} {p[2]}" : string.Join(' ', p));
        }
    }

    [Fact]
    public void ChildrenMoveOnlyWhenTheArrangementChanges()
    {
        var (first, second) = (Box(100, 50), Box(60, 80));
        var group = new HorizontalLayout();
        var panel = Show(new SceneNode("panel", Place.Centre(300, 200)) { group, first, second });

        second.Rect.AnchoredPosition += new Vector2(0, -30);
        game.Step();
        // Moving a child by hand does not change the arrangement, so the group leaves it there.
        Assert.Equal("100 30 60 80", Places(panel)[^1]);

        first.Rect.SizeDelta = new(120, 50);
        game.Step();
        // A new size does change it: the second box moves along, and its shift by hand is undone.
        Assert.Equal("120 0 60 80", Places(panel)[^1]);

        group.Enabled = false;
        first.IsActive = false;
        game.Step();
        Assert.Equal("120 0 60 80", Places(panel)[^1]);

        group.Enabled = true;
        group.Rebuild();
        // Rebuild acts without a frame. With the first box hidden, the second moves to the start.
        Assert.Equal("0 0 60 80", Places(panel)[^1]);
    }

    [Fact]
    public void SizesFollowTheContentThroughSeveralLayersInOneFrame()
    {
        var row = new SceneNode("row", Place.Centre(1, 1)) { new HorizontalLayout { Spacing = 10 }, new ContentSizeFitter { FitWidth = true, FitHeight = true }, Box(100, 50), Box(60, 80) };
        var panel = Show(new SceneNode("panel", Place.Centre(1, 1))
        {
            new VerticalLayout { Padding = Padding.All(20) }, new ContentSizeFitter { FitWidth = true, FitHeight = true }, Box(30, 40), row,
        });
        // The row is 100 + 10 + 60 = 170 wide and 80 high. The padding adds 40 to the width; the
        // height is 40 + 80 and another 40 of padding.
        Assert.Equal(new(210, 160), panel.Rect.Rect.Size);
        Assert.Equal("20 60 170 80", Places(panel)[^1]);

        row.Add(Box(200, 10));
        game.Step();
        // The new box adds 200 and a gap of 10 to the width. One frame must carry this from the
        // row up to the panel.
        Assert.Equal(new(420, 160), panel.Rect.Rect.Size);
    }

    [Fact]
    public void ABubbleGrowsWithItsText()
    {
        var label = new Label { Wraps = true, Text = "Yes." };
        var bubble = Show(new SceneNode("bubble", Place.Centre(300, 0))
        {
            new VerticalLayout { Padding = Padding.All(20), FillWidth = true }, new ContentSizeFitter { FitHeight = true },
            new SceneNode("text", Place.Centre(10, 10)) { label, new ContentSizeFitter { FitHeight = true } },
        });
        // Takes off the padding of 20 above and below.
        var line = bubble.Rect.Rect.Height - 40;
        // The width has to come down from the bubble, 300 - 40, before the text can wrap and send
        // its height back up.
        Assert.Equal(260, label.Node.Rect.Rect.Width);
        Assert.InRange(line, 20, 50);

        label.Text = "This is a longer sentence, which needs three lines.";
        game.Step();
        Assert.Equal(40 + 3 * line, bubble.Rect.Rect.Height, 0.1f);
    }

    /// <summary>
    /// The box is 100 by 10, its parent 300 by 200 and the ratio 2. Fitting inside is limited by
    /// the width of 300, covering by the height of 200, which needs a width of 400.
    /// </summary>
    [Theory]
    [InlineData(AspectMode.HeightFollowsWidth, 100, 50)]
    [InlineData(AspectMode.WidthFollowsHeight, 20, 10)]
    [InlineData(AspectMode.FitInParent, 300, 150)]
    [InlineData(AspectMode.CoverParent, 400, 200)]
    public void ProportionsAreKept(AspectMode mode, float width, float height)
    {
        var picture = With(Box(100, 10), new AspectFitter { Mode = mode, AspectRatio = 2 });
        Show(new SceneNode("panel", Place.Centre(300, 200)) { picture });
        Assert.Equal(new(width, height), picture.Rect.Rect.Size);
    }

    /// <summary>
    /// The window is 3200 by 900 against 1600 by 900, so the width asks for 2 and the height for 1.
    /// Expand takes the smaller and Shrink the larger. Halfway gives the square root of 2, not 1.5,
    /// and a match of 7 counts as 1.
    /// </summary>
    [Theory]
    [InlineData(ScreenMatchMode.Expand, 0, 1)]
    [InlineData(ScreenMatchMode.Shrink, 0, 2)]
    [InlineData(ScreenMatchMode.MatchWidthOrHeight, 0, 2)]
    [InlineData(ScreenMatchMode.MatchWidthOrHeight, 0.5f, 1.41421f)]
    [InlineData(ScreenMatchMode.MatchWidthOrHeight, 7, 1)]
    public void TheInterfaceIsScaledToTheWindow(ScreenMatchMode mode, float match, float scale)
    {
        var canvas = new Canvas();
        var scaler = new CanvasScaler { ReferenceResolution = new(1600, 900) };
        game.Show(new SceneNode("screen", Place.Fill()) { canvas, scaler });
        Application.Screen.Resize(3200, 900);

        (scaler.MatchMode, scaler.Match) = (mode, match);

        // No frame runs after the mode is set, so the scale must follow at once.
        Assert.Equal(scale, canvas.ScaleFactor, 0.0001f);
        Assert.Equal(3200 / scale, canvas.Node.Rect.Rect.Width, 0.1f);
    }

    /// <summary>
    /// The anchor lies 0.3 from the left and, as y points up, 0.3 from the top. An ignored child
    /// therefore gets the same figures in a row and in a column.
    /// </summary>
    private static SceneNode Box(float width, float height) => new("box", Place.At(0.3f, 0.7f, width, height));

    private static SceneNode With(SceneNode node, SceneComponent component)
    {
        node.Add(component);
        return node;
    }

    private SceneNode Show(SceneNode panel)
    {
        game.Show(new SceneNode("screen", Place.Fill()) { new Canvas(), panel });
        game.Step();
        return panel;
    }

    private static string[] Places(SceneNode panel) => [.. panel.Children.Where(child => child.IsActive).Select(child =>
    {
        var area = child.Rect.Rect;
        // Goes through the world because a child's rectangle is in its own coordinates. Y points
        // up there, so the distance from the top is the room's top less the corner.
        var corner = panel.Rect.ToLocal(child.Rect.ToWorld(new(area.X, area.Top, 0)));
        var room = panel.Rect.Rect;
        // Rounded to one decimal and written the same in every culture, or the strings could not
        // be compared.
        return FormattableString.Invariant($"{corner.X - room.X:0.#} {room.Top - corner.Y:0.#} {area.Width:0.#} {area.Height:0.#}");
    })];
}
