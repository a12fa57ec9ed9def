using System.Numerics;

namespace Rackmoor;

/// <summary>Brings the aim wheel to the middle of the window, where nobody overlooks it, and back to its place.</summary>
public sealed class LiftedWheel : SceneComponent
{
    public const float Scale = 1.6f;

    private const float FlightTime = 0.6f;
    private const float AboveCentre = 60;

    private float share;

    /// <summary>Once the player has taken hold of it, it goes back when he lets go.</summary>
    public bool IsLifted { get; set; }

    /// <summary>It has arrived.</summary>
    public bool IsThere => share >= 1;

    private static InGameAimWheelController? Wheel => UIMark.GetComponentInTag<InGameAimWheelController>(UITag.AimWheelController);

    protected override void OnLateUpdate()
    {
        if (!IsLifted && share == 0)
        {
            return;
        }

        var isHeld = share > 0 && ControlVariables.Instance.isMovingCue.Value;
        share = Math.Clamp(share + (IsLifted || isHeld ? 1 : -1) * Application.Time.DeltaTime / FlightTime, 0, 1);
        Place(Ease.InOutCubic.Evaluate(share));
    }

    protected override void OnDisable()
    {
        share = 0;
        Place(0);
    }

    private void Place(float way)
    {
        if (Wheel is not { } wheel)
        {
            return;
        }

        var place = wheel.Node.Rect;
        if (way == 0)
        {
            (place.AnchoredPosition, place.LocalScale) = (Vector2.Zero, Vector3.One);
            wheel.GetComponent<HighlightableObject>()?.ResetCanvasOrder();
            return;
        }

        wheel.GetOrAddComponent<HighlightableObject>().AdjustCanvasOrderAndHighlight(LessonSheet.Order + 1);
        var middle = Transform.ToWorld(new(0, AboveCentre, 0));
        place.Position = Vector3.Lerp(place.Parent!.Position, middle, way);
        place.LocalScale = Vector3.Lerp(Vector3.One, new(Scale, Scale, 1), way);
    }
}
