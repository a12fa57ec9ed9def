namespace Rackmoor;

/// <summary>
/// How a ball looks that falls into a pocket, seen from above: it shrinks, grows dark, and the pocket's rim covers what is
/// below the cloth.
/// </summary>
internal struct Sinking
{
    private const float Seconds = 0.32f;
    private const float ScaleBelow = 0.7f;

    private float age;

    /// <summary>In ball radii.</summary>
    private float travelled;

    public readonly bool IsOver => age >= Seconds;

    public readonly float Scale => float.Lerp(1, ScaleBelow, Depth);

    public readonly Color Color => Color.Lerp(Color.White, Color.Black, Depth).WithAlpha(1 - Depth * Depth * Depth);

    private readonly float Depth => age / Seconds * (age / Seconds);

    /// <summary>The hole's wall keeps the ball inside, once it is in.</summary>
    public void Move(float radii) => travelled += radii;

    public void Pass(float seconds) => age += seconds;

    /// <summary>How far from the hole's middle the ball still shows: under way from the edge it lies on the cloth in part.</summary>
    public readonly float GetReach(float holeRadius, float ballRadius) => holeRadius + 2 * ballRadius * (1 - Math.Clamp(travelled, 0, 1));
}
