/*
 * Moves two soft lights along a rounded outline, with a fixed time for each edge and corner.
 * OnEnable notes the start; at each update PlaceAt turns the time since then into a place for one
 * light, and the same time plus half a round into the place of the other. Places are measured from
 * the card's centre, with y growing upwards.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>Two lights that run around the edge of a card, each opposite the other.</summary>
/// <param name="size">The card's.</param>
/// <param name="radius">Of its corners.</param>
internal sealed class BorderShine(Vector2 size, float radius = CueCardFrame.Radius) : SceneComponent
{
    private const float HorizontalDuration = 5;
    private const float VerticalDuration = 3;
    private const float CurveDuration = 0.4f;
    /// <summary>
    /// 5 + 3 + 2 × 0.4 = 8.8 seconds, for the upper edge, the right edge and the corner after each.
    /// A full round takes 17.6.
    /// </summary>
    private const float HalfRound = HorizontalDuration + VerticalDuration + 2 * CurveDuration;

    private readonly SceneNode upper = CreateLight();
    private readonly SceneNode lower = CreateLight();

    private double start;

    public SceneNode Compose() => new("Shine", Place.Centre(size.X, size.Y)) { this, upper, lower };

    /// <param name="time">Seconds since the light was at the left end of the upper edge.</param>
    internal Vector2 PlaceAt(double time)
    {
        // Distance from the card's centre to the centres of the corner arcs: a card of 200 by 300
        // with a radius of 20 gives 80 and 130.
        var straight = size / 2 - new Vector2(radius);
        // The variable left is the time within the present half round, not a side. At 10 seconds
        // it is 1.2 and isBack is true, so the point for 1.2 on the upper edge is mirrored through
        // the centre onto the lower one.
        var (left, isBack) = ((float)(time % HalfRound), time % (2 * HalfRound) >= HalfRound);
        var place = left < HorizontalDuration ? new(float.Lerp(-straight.X, straight.X, left / HorizontalDuration), size.Y / 2)
            : left < HorizontalDuration + CurveDuration ? Turn(straight, 1 - (left - HorizontalDuration) / CurveDuration)
            : left < HalfRound - CurveDuration ? new(size.X / 2, float.Lerp(straight.Y, -straight.Y, (left - HorizontalDuration - CurveDuration) / VerticalDuration))
            : Turn(straight with { Y = -straight.Y }, (left - HalfRound) / CurveDuration);
        return isBack ? -place : place;

        // Quarters are counted from the right: 1 points up, 0 right, -1 down. The upper corner
        // goes from 1 to 0 and the lower from 0 to -1, so each arc joins its edges without a jump.
        Vector2 Turn(Vector2 centre, float quarters)
        {
            var (sin, cos) = MathF.SinCos(quarters * MathF.PI / 2);
            return centre + new Vector2(cos, sin) * radius;
        }
    }

    protected override void OnEnable() => start = Application.Time.Now;

    protected override void OnUpdate()
    {
        var time = Application.Time.Now - start;
        upper.Rect.AnchoredPosition = PlaceAt(time);
        lower.Rect.AnchoredPosition = PlaceAt(time + HalfRound);
    }

    private static SceneNode CreateLight() => new("Light", Place.Centre(110, 110)) { new Image { Picture = new SoftGlow(Color.Hex("#FFF6C8")), IsHitTarget = false } };
}
