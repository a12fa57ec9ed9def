/*
 * Checks a camera's conversions, what it sees, the order of drawing and the resolution asked of
 * renderers. The game is built with an Eye, through which tests read the materials and passes of
 * the last frame. One Show enters a camera, the other a triangle whose material bears the name
 * that turns up in the expected strings. Probe instead looks at the draw list while a frame is
 * being drawn.
 */
using System.Numerics;

namespace Tests.Engine.Drawing;

public sealed class CameraTests : IDisposable
{
    private static readonly Shader Any = new("Any", "", [], []);

    private readonly Eye eye = new();
    private readonly HeadlessGame game;

    public CameraTests()
    {
        // Made here and not in its field, because a field initializer can't use another instance
        // field such as eye.
        game = new(eye);
        game.Open();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void ConversionsFollowAMoveAtOnce()
    {
        // The window has 1600 x 900 pixels: 9 for each unit.
        var camera = Show(new() { OrthographicSize = 50 });
        AssertAt(new(800, 450), camera.WorldToScreen(default));
        // 800 + 100 * 9 = 1700 lies beyond the window's width of 1600: conversions don't clamp.
        AssertAt(new(1700, 900), camera.WorldToScreen(new(100, 50, 3)));

        camera.Transform.LocalPosition = new(100, 0, -10);
        AssertAt(new(-100, 450), camera.WorldToScreen(default));
        AssertAt(new(100, 50), camera.ScreenToWorld(new(800, 900)));
        AssertAt(new(0.5f, 1), camera.WorldToViewport(new(100, 50, 0)));
        AssertAt(new(100 - 800 / 9f, -50), new(camera.View.Min, 0));

        // Turned by 90 degrees, the camera's up is the world's -X, so a point 50 to its left
        // appears at the top edge.
        camera.Transform.LocalAngle = 90;
        AssertAt(new(800, 900), camera.WorldToScreen(new(50, 0, 0)));
    }

    [Fact]
    public void ACameraSeesWhatReachesIntoItsView()
    {
        var camera = Show(new() { OrthographicSize = 50 });
        // The view reaches 50 up and 800 / 9 = 88.9 to the side, so this rectangle shows a corner,
        // while the next one begins above the top.
        Assert.True(camera.Sees(new Rect(-100, 49, 20, 20)));
        Assert.False(camera.Sees(new Rect(-100, 51, 20, 20)));

        var element = new SceneNode("element", new RectTransform { SizeDelta = new(20, 20), LocalPosition = new(0, 59, 0) }).Enter();
        Assert.True(camera.Sees(element.Rect));
        // The element's lower edge is at 49; moving the camera down by 2 brings the top of the
        // view to 48.
        camera.Transform.LocalPosition = new(0, -2, 0);
        Assert.False(camera.Sees(element.Rect));
    }

    /// <summary>
    /// The sorting layer counts before the order, so front wins in spite of -5. With equal order
    /// the greater depth is drawn first, and with equal depth too, what entered later lies on top.
    /// </summary>
    [Fact]
    public void LayersOrdersAndDepthDecideWhatLiesOnTop()
    {
        Application.Drawing.SortingLayers.Add("Front");
        Show(new());
        Show("front", -5).SortingLayer = "Front";
        Show("third", 1);
        Show("first", 0, depth: 2);
        Show("second", 0, depth: 1);
        Show("later", 1);
        game.Step();
        Assert.Equal("first second third later front | ", eye.Materials);
    }

    [Fact]
    public void EachCameraShowsItsLayersInItsTurn()
    {
        Show("a", 0).Node.Layer = 1;
        Show("b", 0).Node.Layer = 2;
        var texture = new RenderTexture(64, 32);
        // The cameras enter in the reverse of their DrawOrder, so the expected turns can't come
        // from the order of entry. Without a background this one clears nothing and keeps what was
        // drawn before it.
        Show(new() { DrawOrder = 1, LayerMask = 1 << 2, Background = null });
        Show(new() { LayerMask = 1 << 1 });
        Show(new() { DrawOrder = -1, Target = texture });
        game.Step();

        Assert.Equal("a b | a | b | ", eye.Materials);
        Assert.Equal([texture, null, null, null], eye.Frame.Passes.ToArray().Select(pass => pass.Target));
        Assert.Equal([Color.Black, Color.Black, null, null], eye.Frame.Passes.ToArray().Select(pass => pass.Clear));
    }

    [Fact]
    public void ARunningZoomPaintsNothingAnew()
    {
        var camera = Show(new() { OrthographicSize = 50 });
        game.Step();
        Assert.Equal(1, eye.Frame.PixelsPerUnit); // of the interface, which comes last
        Assert.Equal(9, Painted());

        // After 30 steps the size is about 27, which would be 16.5 pixels per unit, yet 9 is still
        // asked for.
        for (var i = 0; i < 30; i++)
        {
            camera.OrthographicSize *= 0.98f;
            Assert.Equal(9, Painted());
        }

        camera.OrthographicSize = 25;
        Assert.Equal(9, Painted());
        // Once the size has rested, the resolution catches up: 900 / (2 * 25) = 18.
        game.Pass(0.25);
        Assert.Equal(18, Painted());

        float Painted()
        {
            // Stays 0 if the probe isn't drawn, which then fails the comparison.
            var asked = 0f;
            var probe = new Probe(list => asked = list.PixelsPerUnit);
            var node = new SceneNode("probe") { probe }.Enter();
            game.Step();
            // Removed at once, so that probes don't pile up over the many calls.
            node.DestroyNow();
            return asked;
        }
    }

    private static Camera Show(Camera camera)
    {
        new SceneNode("camera") { camera }.Enter();
        return camera;
    }

    private static MeshRenderer Show(string name, int order, float depth = 0)
    {
        var renderer = new MeshRenderer
        {
            Mesh = new() { Positions = [default, new(0, 1, 0), new(1, 1, 0)], Triangles = [[0, 1, 2]] },
            Materials = [new(Any) { name = name }],
            SortingOrder = order,
        };
        new SceneNode(name, new() { LocalPosition = new(0, 0, depth) }) { renderer }.Enter();
        return renderer;
    }

    private static void AssertAt(Vector2 expected, Vector3 found) =>
        Assert.True(Vector2.Distance(expected, new(found.X, found.Y)) < 0.001f, $"{found} is not {expected}");

    private sealed class Probe(Action<DrawList> drawn) : Renderer
    {
        protected override void Draw(DrawList list, in Matrix4x4 worldToPixels) => drawn(list);
    }
}
