/*
 * Follows pictures from a scene node to the texture in the drawn frame: when they are painted, at
 * what size, how long their textures live and where their corners land. The constructor builds a
 * headless game with a scaled canvas as the stage, and Show puts an image on it. After a step, the
 * journal tells what was painted and the eye tells which textures and vertices reached the
 * display. Changes to nodes show up in either only after the game has been stepped or time has
 * passed.
 */
using System.Numerics;
using SkiaSharp;

namespace Tests.Engine.Drawing;

public sealed class PictureTests : IDisposable
{
    private readonly Eye eye = new();
    private readonly HeadlessGame game;
    private readonly SceneNode stage;
    /// <summary>
    /// Part of the value of every Disk. Sharing this one instance makes two discs of the same name
    /// and settings equal.
    /// </summary>
    private readonly Journal journal = new();

    public PictureTests()
    {
        game = new(eye);
        // The scaler ties units to the size of the screen, so resizing the window changes how many
        // pixels a picture needs.
        stage = game.Show(new SceneNode("Stage", Place.Fill()) { new Canvas(), new CanvasScaler() });
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void EqualPicturesArePaintedOnceAndKeptForAWhile()
    {
        // Two separate but equal records and a green one: three images that need two paintings and
        // two textures.
        var first = Show(Disc());
        var second = Show(Disc(), x: 200);
        Show(Disc("green"), x: 400);
        game.Step();
        Assert.Equal(["red 150", "green 150"], journal.Painted);
        Assert.Equal(2, TexturesShown().Count);

        // A screen that opens again soon finds its pictures.
        first.IsActive = second.IsActive = false;
        // Hidden for 30 seconds the textures survive, so the journal doesn't grow. The 90 seconds
        // further down are long enough to lose them.
        game.Pass(30);
        first.IsActive = second.IsActive = true;
        game.Step();
        Assert.Equal(2, journal.Painted.Count);

        // Fetched while it is shown, since a hidden image has no command in the frame to find it
        // by.
        var red = TexturesShown()[0];
        first.IsActive = second.IsActive = false;
        game.Pass(90);
        Assert.False(red.Exists());
        first.IsActive = true;
        game.Step();
        Assert.Equal(["red 150", "green 150", "red 150"], journal.Painted);
    }

    [Fact]
    public void UnusedPicturesGoEarlyWhenMemoryIsShort()
    {
        var hidden = Show(Disc());
        Show(Disc("green"), x: 200);
        game.Step();
        // Taken before anything is hidden, so index 0 stays red and index 1 green in the check
        // below.
        var textures = TexturesShown();
        hidden.IsActive = false;
        // Even with a budget of 1 the green texture stays, because an image still shows it. Only
        // the hidden red one goes.
        Application.Pictures.MemoryBudget = 1;
        game.Pass(2);
        Assert.Equal([false, true], textures.Select(texture => texture.Exists()));
    }

    [Fact]
    public void AReleasedPictureGoesAtOnceUnlessSomethingShowsIt()
    {
        var hidden = Show(Disc());
        Show(Disc("green"), x: 200);
        game.Step();
        var textures = TexturesShown();
        hidden.IsActive = false;
        // A fresh but equal record is enough to name the picture. Releasing the green one has no
        // effect while its image is on the screen.
        Application.Pictures.Release(Disc());
        Application.Pictures.Release(Disc("green"));
        game.Pass(2);
        Assert.Equal([false, true], textures.Select(texture => texture.Exists()));
    }

    [Fact]
    public void WhatIsFarFromTheScreenIsPaintedOnlyWhenItComesNear()
    {
        var node = Show(Disc(), x: 4000);
        game.Step();
        Assert.Empty(journal.Painted);
        // At 4000 units from the centre nothing was painted; at 1500 the picture counts as near.
        node.Rect.AnchoredPosition = new(1500, 0);
        game.Step();
        Assert.Equal(["red 150"], journal.Painted);
    }

    [Fact]
    public void WhenFilesAreReplacedOnlyWhatIsOnTheScreenStays()
    {
        var hidden = Show(Disc());
        Show(Disc("green"), x: 200);
        game.Step();
        hidden.IsActive = false;
        game.Step();
        // The shipped content replaces itself, so what gets lost is lost through the replacing and
        // not through different files.
        Application.Content.Replace(Application.Content.Shipped);
        hidden.IsActive = true;

        // The next scene may show it too.
        Show(Disc("green"), x: 400);
        game.Step();
        // Red was hidden during the replacement and is painted a second time. Green was on the
        // screen, and the new image at 400 shares its texture.
        Assert.Equal(["red 150", "green 150", "red 150"], journal.Painted);
    }

    [Fact]
    public void AfterTheWindowChangedPicturesArePaintedAnewOnceItIsStill()
    {
        Show(Disc());
        game.Step();
        var old = TexturesShown();
        // Eleven sizes, one per frame. The old texture is stretched meanwhile, as painting for
        // each size would be wasted.
        for (var width = 1600; width <= 3200; width += 160)
        {
            Application.Screen.Resize(width, width * 9 / 16);
            game.Step();
        }

        Assert.Equal(old, TexturesShown());
        // After 0.15 seconds of rest nothing is painted yet, after 0.3 it is. The window is then
        // twice as wide as at 1600, so 150 units take 300 pixels.
        game.Pass(0.15);
        Assert.Equal(["red 150"], journal.Painted);
        game.Pass(0.15);
        Assert.Equal(["red 150", "red 300"], journal.Painted);
        Assert.Equal(300, Assert.Single(TexturesShown()).Width);
    }

    [Fact]
    public void TweensOnlyStretchAPictureUntilItStaysLarger()
    {
        var node = Show(Disc());
        game.Step();
        for (var frame = 0; frame < 60; frame++)
        {
            // Grows from 1 to about 1.98 and changes in each frame, so the size never rests long
            // enough for a new painting.
            node.Transform.LocalScale = new(1 + frame / 60f);
            game.Step();
        }

        Assert.Equal(["red 150"], journal.Painted);
        node.Transform.LocalScale = new(2);
        game.Pass(0.3);
        Assert.Equal(["red 150", "red 300"], journal.Painted);
        // Resting at a tenth of the size brings no smaller painting, and back at 1 the texture of
        // 300 pixels still serves. The count therefore stays at 2.
        node.Transform.LocalScale = new(0.1f);
        game.Pass(0.3);
        node.Transform.LocalScale = new(1);
        game.Step();
        Assert.Equal(2, journal.Painted.Count);
    }

    [Fact]
    public void ASlowPictureAppearsWhenItIsReadyAndTheOldOneStaysUntilThen()
    {
        var image = Show(Disc()).GetComponent<Image>()!;
        game.Step();
        // Differs from the shown picture in name and in TakesLong, so it needs a texture of its
        // own, which is not there after the first step.
        image.Picture = Disc("slow") with { TakesLong = true };
        var old = TexturesShown();
        game.Step();
        Assert.Equal(old, TexturesShown());
        game.Step(2);
        Assert.NotEqual(old, TexturesShown());
    }

    [Fact]
    public void APreparedPictureShowsInItsFirstFrame()
    {
        var slow = Disc("slow") with { TakesLong = true };
        // The size of 150 and the scale of 1 match what Show asks for on this stage. Otherwise the
        // journal would hold a second painting at another size.
        var ready = Application.Pictures.Prepare(slow, new(150), 1);
        Assert.False(ready.IsCompleted);
        game.StepUntil(() => ready.IsCompleted);
        Show(slow);
        game.Step();
        Assert.Single(TexturesShown());
        Assert.Equal(["slow 150"], journal.Painted);
    }

    [Theory]
    [InlineData(0.3f, 0, true)]
    [InlineData(0.3f, 10, false)]
    public void APictureLiesOnWholePixelsUnlessItIsTurned(float shift, float angle, bool isWhole)
    {
        var node = Show(Disc(), shift);
        node.Transform.LocalAngle = angle;
        game.Step();
        // The shift of 0.3 would leave the corners between pixels. Without a turn they are moved
        // onto the grid, with one they stay where they fall.
        Assert.Equal(isWhole, eye.Frame.Vertices.ToArray().All(vertex => vertex.Position == Vector2.Round(vertex.Position)));

        // While it glides it isn't pushed from pixel to pixel.
        node.Rect.AnchoredPosition += new Vector2(0.5f, 0);
        game.Step();
        // A vertex counts as off the grid if one coordinate has a fraction, so it doesn't matter
        // that y hasn't moved.
        Assert.DoesNotContain(eye.Frame.Vertices.ToArray(), vertex => vertex.Position == Vector2.Round(vertex.Position));
    }

    [Fact]
    public void WhatAListShowsLiesOnWholePixelsAlsoWhileItMoves()
    {
        var view = new ScrollView();
        // The half units put the picture between pixels from the start, so whole positions can
        // only come from rounding.
        var picture = new SceneNode("Picture", Place.At(0, 1, 150, 150, 20.5f, -20.5f)) { new Image { Picture = Disc() } };
        new SceneNode("List", Place.Centre(400, 300)) { view, new SceneNode("Content", Place.Top(2000)) { picture } }.Enter(stage);
        game.Step();
        var start = eye.Frame.Vertices[0].Position.Y;
        view.ScrollTo(new(0, 30.3f), 1);
        while (view.IsTravelling)
        {
            game.Step();
            Assert.All(eye.Frame.Vertices.ToArray(), vertex => Assert.Equal(Vector2.Round(vertex.Position), vertex.Position));
            // Rounding may shift the picture by a fraction of a pixel against the content, but it
            // must not fall behind by a whole one.
            Assert.Equal(start + view.ContentPosition.Y, eye.Frame.Vertices[0].Position.Y, 0.6f);
        }
    }

    [Fact]
    public void ACountingTextKeepsItsTexture()
    {
        var label = new Label { Text = "1000" };
        new SceneNode("Score", Place.Centre(200, 50)) { label }.Enter(stage);
        game.Step();
        var texture = Assert.Single(TexturesShown());
        // A copy, because the texture object remains the same and would otherwise be compared with
        // itself.
        var pixels = texture.Pixels.ToArray();
        label.Text = "1001";
        game.Step();
        Assert.Same(texture, Assert.Single(TexturesShown()));
        Assert.False(texture.Pixels.SequenceEqual(pixels));
    }

    [Fact]
    public void ACoarsePictureFillsItsPlaceWithFewerPixels()
    {
        Show(Disc());
        game.Step();
        var corners = eye.Frame.Vertices.ToArray().Select(vertex => vertex.Position).ToArray();
        Show(Disc("soft") with { Grain = 3 });
        game.Step();
        Assert.Equal(["red 150", "soft 50"], journal.Painted);
        // The soft image is drawn after the red one, so its corners follow in the list. Its 150
        // units are painted 150 / 3 = 50 pixels wide and stretched over the same place.
        Assert.Equal(corners, eye.Frame.Vertices.ToArray()[corners.Length..].Select(vertex => vertex.Position));
    }

    [Fact]
    public void ACanvasInTheSceneIsPaintedForItsCamera()
    {
        new SceneNode("Camera") { new Camera { OrthographicSize = 5 } }.Enter();
        var image = new SceneNode("Image", Place.Centre(150, 150)) { new Image { Picture = Disc() } };
        var canvas = new SceneNode("Sign", Place.Centre(200, 200)) { new Canvas { Mode = CanvasMode.World }, image };
        // The image is 150 * 0.01 = 1.5 units wide in the scene. The camera sees 2 * 5 units on
        // 900 pixels of height, 90 pixels each, which gives the 135 below.
        canvas.Transform.LocalScale = new(0.01f);
        canvas.Enter();
        game.Step();
        Assert.Equal(["red 135"], journal.Painted);
    }

    [Fact]
    public void AnImageIsPaintedForTheCanvasThatItMovedTo()
    {
        var popup = new SceneNode("Popup", Place.Fill()) { new Canvas { ScaleFactor = 2 } }.Enter();
        var image = Show(Disc());
        // Moved before the first step, so it is painted just once, for the popup's factor of 2,
        // and never for the stage.
        image.SetParent(popup, keepWorldPlace: false);
        game.Step();
        Assert.Equal(["red 300"], journal.Painted);

        image.SetParent(stage, keepWorldPlace: false);
        game.Pass(0.3);
        // Unlike the shrinking by a transform above, a return to a canvas with a smaller scale
        // does bring a smaller texture.
        Assert.Equal(150, Assert.Single(TexturesShown()).Width);
    }

    [Fact]
    public void AFrameInWhichNothingChangesMakesNoGarbage()
    {
        Application.Fonts.AddPicture("disc", Disc());
        Show(Disc());
        // Brings markup, an inline picture, right-to-left letters, wrapping and a shrinking font
        // size together, so that each of these must get by without garbage.
        var text = new Label { Text = "<b>250</b> <sprite name=\"disc\"> for שלום", Wraps = true, MinSize = 10 };
        new SceneNode("Price", Place.Centre(100, 50)) { text, new ContentSizeFitter { FitHeight = true } }.Enter(stage);
        // The first frames paint and lay out, which may allocate. Only what comes after them is
        // measured.
        game.Step(5);
        Assert.Equal(0, game.MeasureGarbage());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0.5f)]
    public void TheBorderOfAStretchedImageKeepsItsWidth(float scale)
    {
        const int Border = 180;
        // The file's border is 180 pixels wide, and both paintings must show it unstretched,
        // whatever the scale.
        var frame = new ImageFile("icons/coin.webp") { Border = new(Border, Border, Border, Border), BorderScale = scale };
        var (own, wide) = (Paint(384, 384), Paint(700, 500));
        for (var y = 0; y < Border; y++)
        {
            Assert.True(Row(own, 0, y).SequenceEqual(Row(wide, 0, y)), $"The upper left corner differs in row {y}.");
            Assert.True(Row(own, 384 - Border, 383 - y).SequenceEqual(Row(wide, 700 - Border, 499 - y)), $"The lower right corner differs in row {y}.");
        }

        // The scale cancels out: at 0.5 a width of 384 becomes 192 units at 2 pixels each, 384
        // pixels again. The border becomes 90 units and covers 180 pixels, so rows can be compared
        // byte by byte.
        Texture2D Paint(int width, int height) => Pictures.Paint(frame, new Vector2(width, height) * scale, 1 / scale);
        // Four bytes per pixel, row after row. The slice is as long as the border is wide.
        static ReadOnlySpan<byte> Row(Texture2D texture, int x, int y) => texture.Pixels.Slice((y * texture.Width + x) * 4, Border * 4);
    }

    [Fact]
    public void APictureThatFailsIsReportedOnceAndTheRestShows()
    {
        Show(new ImageFile("icons/none.webp"));
        // Comes after the failing image, so its painting proves that the failure didn't end the
        // work on the others.
        Show(Disc(), x: 200);
        game.Step(3);
        Assert.Equal(["red 150"], journal.Painted);
        game.ExpectError("icons/none.webp");
    }

    private SceneNode Show(Picture picture, float x = 0) =>
        new SceneNode("Image", Place.Centre(150, 150, x)) { new Image { Picture = picture } }.Enter(stage);

    private Disk Disc(string name = "red") => new(name, journal);

    /// <summary>
    /// In drawing order, with a texture that several images share listed once. Each command must
    /// have a texture.
    /// </summary>
    private List<Texture2D> TexturesShown() => [.. eye.Frame.Commands.ToArray().Select(command => command.Texture!).Distinct()];

    /// <summary>Which pictures were painted, and how many pixels wide.</summary>
    private sealed class Journal
    {
        public List<string> Painted { get; } = [];
    }

    /// <summary>
    /// Equality covers the name, the journal, TakesLong and Grain, and this is what the picture
    /// store is tested with.
    /// </summary>
    private sealed record Disk(string Name, Journal Journal) : Picture
    {
        public bool TakesLong { get; init; }

        public int Grain { get; init; } = 1;

        public override bool IsSlow => TakesLong;

        public override int Coarseness => Grain;

        /// <summary>
        /// Draws nothing and only notes the name and the width in pixels: 150 units under a canvas
        /// scale of 2 become "red 300".
        /// </summary>
        public override void Paint(SKCanvas canvas, Vector2 size) =>
            Journal.Painted.Add($"{Name} {MathF.Round(size.X * canvas.TotalMatrix.ScaleX)}");
    }
}
