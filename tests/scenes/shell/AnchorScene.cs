/*
 * Rolls a ball through the world and waits after each move until the UI bubble anchored to it has
 * reached the expected place. BuildWorld sets up both and then lists the steps.
 */
using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>A bubble stays over a ball that rolls through the world, and within the bright area.</summary>
public sealed class AnchorScene : WorldScene
{
    protected override void BuildWorld()
    {
        var ball = new SceneNode("Ball") { new SpriteRenderer { Picture = new BallNumber(7), Size = new(12, 12) } }.Enter(World).Transform;
        var area = Add(new SceneNode("Area", Place.Centre(1100, 500)) { new Image { Picture = CardFace.Blue, Color = Color.White.WithAlpha(0.3f) } });
        var bubble = Tooltip.Create("Here I am", Place.Centre(220, 60));
        bubble.Add(new UIAnchorToTargetWorldObject(ball)
        {
            worldTargetCamera = Camera,
            constrains = new(area.Rect, LeftPadding: 10, RightPadding: 10),
            localPositionOffset = new(0, 80, 0),
        });
        Add(bubble);

        Until("the bubble is over the ball", () => IsAt(0, 80));
        Do("roll the ball away", () => ball.MoveTo(new Vector3(60, 20, 0), 0.5f));
        // The expected figures take one world unit as six canvas units: 60 gives 360, and 20 gives
        // 120, plus the offset of 80.
        Until("the bubble is over it again", () => IsAt(360, 200));
        Do("roll it out of the area", () => ball.MoveTo(new Vector3(110, 20, 0), 0.5f));
        // Following the ball, x would be 660. Half the area less half the bubble and the padding
        // leaves 430.
        Until("the bubble waits at the edge", () => IsAt(550 - 110 - 10, 200));

        bool IsAt(float x, float y) => Vector2.Distance(bubble.Rect.AnchoredPosition, new(x, y)) < 0.5f;
    }
}
