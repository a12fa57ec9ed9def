using System.Numerics;

namespace Rackmoor;

/// <summary>Keeps a mark where the chosen spin is. The mark's anchor is the middle of the ball.</summary>
/// <param name="reach">How far off the middle it lies at full spin.</param>
public sealed class SpinMarkPlace(float reach) : SceneComponent
{
    private readonly Vector2Variable cueSpin = ControlVariables.Instance.cueSpin;

    protected override void OnEnable()
    {
        this.Follow(cueSpin, UpdateRedCirclePosition);
        UpdateRedCirclePosition(cueSpin.Value);
    }

    private void UpdateRedCirclePosition(Vector2 spin) => Node.Rect.AnchoredPosition = spin * reach;
}
