using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>Balls of the scene within the interface: one in its middle, one in each corner, whatever the window's size.</summary>
public sealed class SceneRendererScene : TestScene
{
    private const float Radius = 60;

    protected override void Build()
    {
        var canvas = Stage.GetComponent<Canvas>()!;
        var small = new SceneNode("Small world", new() { LocalPosition = new(100_000, 0, 0) })
        {
            new SceneNode("Camera") { new Camera { Background = Color.Hex("#0E7F72"), DrawOrder = -1 } },
            CreateBall(8, canvas, new(0.5f)),
            CreateBall(1, canvas, Vector2.Zero),
            CreateBall(2, canvas, Vector2.UnitX),
            CreateBall(3, canvas, Vector2.UnitY),
            CreateBall(4, canvas, Vector2.One),
        };
        small.Enter();
        var picture = Add(new SceneNode("Picture", Place.Centre(1, 1)) { new RawImage(), new SceneRenderer { scene = small } });
        Add(new SceneNode("Text", Place.Centre(800, 60, 0, -140)) { new Label { Text = "The interface lies above", Style = TextStyles.Counter } });

        Until("the scene fills the interface", () => picture.Rect.Rect.Size == Stage.Rect.Rect.Size);
    }

    /// <summary>So far from the edges that it touches them.</summary>
    private static SceneNode CreateBall(int number, Canvas canvas, Vector2 anchor) => new($"Ball {number}")
    {
        new SceneRendererAnchor { canvas = canvas, anchor = anchor, anchoredPosition = (new Vector2(0.5f) - anchor) * 2 * Radius },
        new SphereRenderer { Radius = Radius, Skin = BallSkins.Of(number), GroundColor = Color.Hex("#0E7F72") },
    };
}
