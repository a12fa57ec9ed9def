using System.Numerics;

namespace Rackmoor;

/// <summary>Takes the place of the caught ball's own picture, and follows it into the pocket as long as it rolls.</summary>
internal sealed class SinkingBall(Ball ball, SphereRenderer body, VisualPocket pocket) : SceneComponent
{
    private readonly float radius = ball.Radius;
    private Sinking sinking;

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
        sinking.Pass(Application.Time.DeltaTime);
        if (sinking.IsOver)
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

    private void Follow(Vector2 place)
    {
        sinking.Move(Vector2.Distance(place, Place) / radius);
        Place = place;
    }

    private void Show()
    {
        body.Radius = radius * sinking.Scale;
        body.Color = sinking.Color;
        body.Opening = (pocket.Hole.Centre, sinking.GetReach(pocket.Hole.Radius, radius));
    }
}
