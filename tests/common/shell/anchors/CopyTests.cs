/*
 * Checks components that place or size a RectTransform after something else: a world object seen
 * by a camera, another RectTransform, a template, the sprite of an Image or the edges of the
 * screen. The constructor opens a headless game and enters a camera that the tests share. Most
 * tests hang their elements under a canvas with Show, step the game so that the components can
 * act, and compare the resulting rects or positions.
 */
using System.Numerics;
using Korvelin.Core;
using Rackmoor;

namespace Tests.Common.Shell;

/// <summary>Interface elements that take their place or size from something else.</summary>
public sealed class CopyTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly Camera camera = new() { OrthographicSize = 50 };

    public CopyTests()
    {
        game.Open(new EventSystemBootstrap());
        new SceneNode("Camera") { camera }.Enter();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void AnElementLiesWhereASharedThingShowsOnTheScreen()
    {
        var (thing, view) = (new TransformVariable(), new CameraVariable());
        var element = Place.Centre(10, 10);
        Show(new SceneNode("Element", element) { new CopyRectPositionToCanvas(thing, view) { doUpdate = true, offset = new(0, 7) } });
        // This step runs the copier while both variables are still empty, so a missing thing or
        // camera must not break it before the values arrive.
        game.Step();

        thing.Value = SceneNode.Create("Thing").Transform;
        view.Value = camera;
        thing.Value.Position = new(10, 0, 0);
        game.Step();
        // The thing stands 10 units right of the origin, so X is 10 times the camera's pixels per
        // unit. Y is 0 for the thing itself, which leaves just the offset of 7.
        Assert.Equal(new(10 * camera.PixelsPerUnit, 7), element.AnchoredPosition);
    }

    [Fact]
    public void AnElementTakesAnchorsAndSizeOfAnother()
    {
        var (other, copy) = (Place.Fill(10, 20, 30, 40), Place.Centre(5, 5));
        Show(new("Other", other), new SceneNode("Copy", copy) { new CopyRect { otherTransformVariable = new() { initialValue = other } } });
        game.Step();
        Assert.Equal((other.Rect, other.Position), (copy.Rect, copy.Position));
    }

    [Fact]
    public void AnElementLiesOverAnotherOneWhereverBothHang()
    {
        // The two elements hang under parents of different size and place, so copied anchors alone
        // would not bring them together. Size and world position are compared instead of the whole
        // rect.
        RectTransform other = Place.At(1, 0, 200, 60, -30, 20), copy = Place.Centre(5, 5);
        var copier = new CopyRectTransform { otherTransform = other };
        Show(
            new("Half", Place.Centre(300, 300, 100)) { new SceneNode("Other", other) },
            new("Elsewhere", Place.At(0, 0, 50, 50)) { new SceneNode("Copy", copy) { copier } });
        game.Step();
        Assert.Equal((other.Rect.Size, other.Position), (copy.Rect.Size, copy.Position));

        other.AnchoredPosition += new Vector2(0, 70);
        // No frame passes between the move and the check, so AdjustRect has to do the copying
        // itself, within the call.
        copier.AdjustRect();
        Assert.Equal(other.Position, copy.Position);
    }

    [Fact]
    public void ACopyOfATemplateHasItsFullSizeOnAnyCanvas()
    {
        var small = new SceneNode("Small", Place.Fill()) { new Canvas() }.Enter();
        small.Transform.LocalScale = new(0.5f);
        var copy = CanvasUtils.InstantiateOnCanvas(new("Star", () => new("", Place.Centre(10, 10))), small, new(30, 40), 90);
        Assert.Equal((small, Vector3.One, new Vector2(30, 40), 90f), (copy.Parent, copy.Transform.LocalScale, copy.Rect.AnchoredPosition, copy.Transform.LocalAngle));
    }

    [Theory]
    [InlineData(100, 100)]
    [InlineData(400, 100)]
    public void ABackgroundCoversTheScreenUndistorted(float width, float height)
    {
        var place = Place.Centre(1, 1);
        Show(new SceneNode("Background", place) { new Image { Sprite = new(Glyphs.Tick, new(width, height)) }, new OverflowImageSizeToSmallerSide() });
        game.Step();
        var (size, screen) = (place.Rect.Size, Application.Screen.Size);
        Assert.Equal(width / height, size.X / size.Y, 0.001f);
        // Covering without distortion means that neither side is shorter than the screen's and one
        // is exactly equal. An image of 400 by 100 keeps its ratio of 4 while it grows.
        Assert.True(size.X >= screen.X && size.Y >= screen.Y && (size.X == screen.X || size.Y == screen.Y), $"{size}");
    }

    [Fact]
    public void AnElementIsVisibleWhileACornerIsOnTheScreen()
    {
        var screen = Application.Screen.Size;
        // Shifted from the centre by half the screen each way, the element has its middle on a
        // corner of the screen, so one of its four corners lies inside.
        var element = Place.Centre(40, 40, screen.X / 2, screen.Y / 2);
        Show(new SceneNode("Element", element));
        var inWorld = new SceneNode("In the world", new RectTransform { SizeDelta = new(10) }).Enter();
        Assert.Equal((1, 4), (element.CountCornersVisibleFrom(null), inWorld.Rect.CountCornersVisibleFrom(camera)));

        // The corner still visible is 20 inside the edge, half the width of 40, so 21 takes it
        // out. The other object keeps its place and is hidden by being inactive.
        element.AnchoredPosition += new Vector2(21, 0);
        inWorld.IsActive = false;
        Assert.Equal((false, false), (element.IsVisibleFrom(null), inWorld.Rect.IsVisibleFrom(camera)));
    }

    private static void Show(params SceneNode[] content)
    {
        var screen = new SceneNode("Screen", Place.Fill()) { new Canvas() };
        Array.ForEach(content, screen.Add);
        screen.Enter();
    }
}
