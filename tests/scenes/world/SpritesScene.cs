using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>A thousand sprites that move, turn and grow, and one drawn over all of them.</summary>
public sealed class SpritesScene : WorldScene
{
    private static readonly Sprite Coin = new(new BallNumber(7), new(7, 7));

    protected override void BuildWorld()
    {
        for (var i = 0; i < 1000; i++)
        {
            var color = Color.Lerp(Color.Hex("#FFC21A"), Color.Hex("#EE2D2D"), i % 100 / 100f);
            new SceneNode($"Sprite {i}") { new SpriteRenderer { Sprite = Coin, Color = color }, new Wandering { Number = i } }.Enter(World);
        }

        var top = new SpriteRenderer { Sprite = Coin, Size = new(60, 40), SortingOrder = 1, Color = Color.White.WithAlpha(0.9f) };
        new SceneNode("Top") { top }.Enter(World);
        Check("a sprite can have any size", () => top.Size == new Vector2(60, 40));
    }

    private sealed class Wandering : SceneComponent
    {
        public required int Number { get; init; }

        protected override void OnUpdate()
        {
            var time = (float)Application.Time.Now * 0.3f + Number;
            Transform.LocalPosition = new(125 * MathF.Sin(time * 1.3f), 68 * MathF.Cos(time * 0.7f + Number * 0.01f), 0);
            Transform.LocalAngle = time * 90;
            Transform.LocalScale = new(0.8f + 0.3f * MathF.Sin(time * 3));
        }
    }
}
