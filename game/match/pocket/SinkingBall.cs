using System.Numerics;

namespace Rackmoor;

/// <summary>
/// A ball that falls into a pocket, seen from above: it shrinks, grows dark, and the pocket's rim covers what is below the
/// cloth. It takes the place of the caught ball's own picture and follows it as long as it rolls.
/// </summary>
internal sealed class SinkingBall(Ball ball, SphereRenderer body, VisualPocket pocket) : SceneComponent
{
    private const float Seconds = 0.32f;
    private const float ScaleBelow = 0.7f;

    private readonly float radius = ball.Radius;
    private float age;
    private float travelled;

    private Vector2 Place
    {
        get => Transform.Position.AsVector2();
        set => Transform.Position = new(value, 0);
    }

    public static SceneNode Create(Ball ball, SphereRenderer caught, VisualPocket pocket)
    {
        var body = new SphereRenderer
        {
            Radius = caught.Radius,
            Skin = caught.Skin,
            GroundColor = Color.Black,
            SortingOrder = TableOrder.SinkingBalls,
        };
        return new SceneNode("Sinking ball", new() { LocalRotation = caught.Transform.Rotation }) { body, new SinkingBall(ball, body, pocket) };
    }

    protected override void OnWake()
    {
        Place = ball.Transform.Position.AsVector2();
        Show();
    }

    protected override void OnLateUpdate()
    {
        age += Application.Time.DeltaTime;
        if (age >= Seconds)
        {
            Node.Destroy();
            return;
        }

        if (ball.Exists() && ball.IsInPocket() && ball.PocketOwner == pocket.PocketRepresentation)
        {
            Follow(ball.Position);
        }

        Show();
    }

    /// <summary>The hole's wall keeps the ball inside, once it is in.</summary>
    private void Follow(Vector2 place)
    {
        travelled += Vector2.Distance(place, Place);
        Place = place;
    }

    private void Show()
    {
        // Under way from the edge into the hole the ball still lies on the cloth in part.
        var entered = Math.Clamp(travelled / radius, 0, 1);
        var sunk = age / Seconds * (age / Seconds);
        body.Radius = radius * float.Lerp(1, ScaleBelow, sunk);
        body.Color = Color.Lerp(Color.White, Color.Black, sunk).WithAlpha(1 - sunk * sunk * sunk);
        body.Opening = (pocket.Hole.Centre, pocket.Hole.Radius + 2 * radius * (1 - entered));
    }
}
