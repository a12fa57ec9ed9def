using System.Numerics;

namespace Rackmoor;

/// <summary>Lifts and lowers the map's camera, so that the road stays in view.</summary>
public sealed class SagaMapVerticalMovement : SceneComponent
{
    private const float SmoothTime = 0.1f;

    public required SagaMapScrollRect scrollRect;
    public required Camera camera;

    private IReadOnlyList<Vector2> path = [];
    private float speed;

    /// <summary>The height at which the camera looks at each place of the map. It goes there at once.</summary>
    public void SetPath(IReadOnlyList<Vector2> points)
    {
        path = points;
        Place(FindHeight());
    }

    /// <summary>After the view has moved.</summary>
    protected override void OnLateUpdate()
    {
        if (Application.Time.DeltaTime > 0)
        {
            Place(SmoothDamp.Step(camera.Transform.Position.Y, FindHeight(), ref speed, SmoothTime, Application.Time.DeltaTime));
        }
    }

    private float FindHeight() => path.Count == 0 ? 0 : TourPlan.GetHeight(path, scrollRect.Centre);

    /// <summary>A view that is higher than the map has it in its middle.</summary>
    private void Place(float height)
    {
        var room = MathF.Max(0, TourPlan.Height / 2 - camera.OrthographicSize);
        camera.Transform.Position = camera.Transform.Position with { Y = Math.Clamp(height, -room, room) };
    }
}
