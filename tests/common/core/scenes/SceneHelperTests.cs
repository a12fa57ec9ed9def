/*
 * Tests small scene helpers: a reference that resolves a path to a loaded scene, a finder that
 * gives a canvas its camera, a component that hides its node, and GetOrAddComponent. Where loading
 * or starting is involved, the game is stepped before the result is read.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class SceneHelperTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void AReferenceFindsItsSceneOnlyWhileThatIsLoaded()
    {
        game.Open();
        Application.Scenes.Register(new("Match", () => []) { Path = "scenes/match" });
        var reference = new SceneReference("scenes/match");
        Assert.Null(reference.Scene);

        Application.Scenes.Load("Match", LoadMode.Additive);
        game.Step();
        var first = reference.Scene;
        Assert.Equal("Match", first?.Name);
        Assert.True(reference.Equals(first));

        Application.Scenes.Unload(first!);
        Application.Scenes.Load("Match", LoadMode.Additive);
        game.Step();
        // The path is the same but the scene was loaded anew, so a reference that clung to its
        // first result would return the unloaded one.
        Assert.NotSame(first, reference.Scene);
        Assert.True(reference.Scene!.IsLoaded);
    }

    [Fact]
    public void ACanvasGetsTheCameraThatItLooksForOrElseTheMainOne()
    {
        var main = new Camera();
        var map = new Camera();
        var found = new Canvas();
        var without = new Canvas();
        game.Show(new SceneNode("world")
        {
            Holding(main, tag: "MainCamera"),
            Holding(map, layer: 5),
        });
        // The finder's layer is a bit mask while a node's Layer is an index, so 1 << 5 matches the
        // map camera on layer 5.
        new SceneNode("a", Place.Fill()) { found, new UICameraFinder { searchMode = UICameraFinder.SearchMode.Layer, layer = 1 << 5 } }.Enter();
        // No camera carries this tag, which forces the fallback to the one tagged MainCamera.
        new SceneNode("b", Place.Fill()) { without, new UICameraFinder { searchMode = UICameraFinder.SearchMode.Tag, tagText = "Nobody" } }.Enter();

        Assert.Same(map, found.Camera);
        Assert.Same(main, without.Camera);
    }

    [Fact]
    public void AnObjectCanHideItselfOnceItHasStarted()
    {
        var node = game.Show(new SceneNode("hint") { new HideOnStart() });
        // The node hides when it starts, and that happens only in the step.
        Assert.True(node.IsActive);
        game.Step();
        Assert.False(node.IsActive);
        Assert.Same(node.GetComponent<HideOnStart>(), node.GetOrAddComponent<HideOnStart>());
    }

    private static SceneNode Holding(Camera camera, string tag = "", int layer = 0)
    {
        var node = new SceneNode("camera") { camera };
        node.Tag = tag;
        node.Layer = layer;
        return node;
    }
}
