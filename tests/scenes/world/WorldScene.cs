namespace Rackmoor.Scenes;

/// <summary>A test scene whose objects stand in the world, before a camera that sees 150 units in height.</summary>
public abstract class WorldScene : TestScene
{
    private SceneNode? world;

    protected const float ViewHeight = 150;

    protected Camera Camera { get; private set; } = null!;

    protected SceneNode World => world ?? throw new InvalidOperationException("The scene is not open yet.");

    protected sealed override void Build()
    {
        Camera = new() { OrthographicSize = ViewHeight / 2, Background = Color.Hex("#1AA594") };
        world = new SceneNode("World") { new SceneNode("Camera") { Camera } };
        world.Enter();
        BuildWorld();
    }

    protected abstract void BuildWorld();
}
