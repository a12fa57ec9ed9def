using System.Numerics;

namespace Rackmoor;

/// <summary>Lets an element float up and down, so that the player notices it.</summary>
public sealed class VerticalSinWaveLooping : SceneComponent
{
    /// <summary>To each side.</summary>
    public float displacementAmount = 10;

    /// <summary>In seconds, one way.</summary>
    public float displacementDuration = 1.5f;

    private Vector2 place;
    private Tween? wave;

    protected override void OnWake() => place = Node.Rect.AnchoredPosition;

    protected override void OnEnable()
    {
        Node.Rect.AnchoredPosition = place with { Y = place.Y - displacementAmount };
        wave = Node.Rect.AnchoredMoveToY(place.Y + displacementAmount, displacementDuration).WithEase(Ease.InOutSine).BackAndForth();
    }

    protected override void OnDisable()
    {
        wave?.Kill();
        Node.Rect.AnchoredPosition = place;
    }
}
