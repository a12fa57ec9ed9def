using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>One camera shows the table, a second one its own layer over it, a third one looks closer and draws into a texture.</summary>
public sealed class CamerasScene : WorldScene
{
    private const int MarkLayer = 8;

    protected override void BuildWorld()
    {
        Camera.LayerMask = ~(1u << MarkLayer);
        for (var number = 1; number < 16; number++)
        {
            var place = new Vector3(MathF.Sin(number * 2.4f) * 100, MathF.Cos(number * 1.7f) * 55, 0);
            new SceneNode($"Ball {number}", new() { LocalPosition = place })
            {
                new SceneNode("Shadow") { new SpriteRenderer { Picture = new BallShadow(8), Size = new(8), SortingOrder = -1 } },
                new SceneNode("Body") { new SphereRenderer { Radius = 4, Skin = BallSkins.Of(number), GroundColor = Camera.Background!.Value } },
            }.Enter(World);
        }

        var target = World.FindChild("Ball 5")!;
        var ring = new LineRenderer { StartWidth = 0.8f, EndWidth = 0.8f, IsClosed = true, UsesWorldSpace = false };
        ring.SetPoints([.. Enumerable.Range(0, 40).Select(i => new Vector3(6 * MathF.Cos(i * MathF.Tau / 40), 6 * MathF.Sin(i * MathF.Tau / 40), 0))]);
        new SceneNode("Mark") { ring }.Enter(target);
        ring.Node.Layer = MarkLayer;

        var over = new Camera { OrthographicSize = ViewHeight / 2, DrawOrder = 1, Background = null, LayerMask = 1u << MarkLayer };
        var lens = new Camera { OrthographicSize = 12, DrawOrder = -1, Background = Color.Hex("#0E7F72"), Target = new(360, 360) };
        new SceneNode("Over") { over }.Enter(World);
        new SceneNode("Lens", new() { LocalPosition = target.Transform.Position }) { lens }.Enter(World);
        Add(new SceneNode("Lens picture", Place.At(1, 0, 360, 360, -30, 30)) { new RawImage { Texture = lens.Target } });

        Check("the lens sees the ball in its middle", () => Vector3.Distance(lens.WorldToViewport(target.Transform.Position), new(0.5f, 0.5f, 0)) < 0.001f);
    }
}
