using System.Numerics;

namespace Rackmoor;

/// <summary>A pocket as balls and rules know it. Built once, after the cushions are cut, it is the same object all through a match.</summary>
public sealed class Pocket(
    Vector2 position,
    Vector2[] aimPositions,
    float radius,
    Vector2 acceleratePosition,
    Vector2[] pocketPoints,
    float cushionRadius,
    Vector2 cushionPosition)
{
    /// <summary>Balls are drawn here, and caught.</summary>
    public Vector2 Position { get; } = position;

    /// <summary>Where to aim a ball at; the first is the usual one.</summary>
    public Vector2[] AimPositions { get; } = aimPositions;

    /// <summary>Where a caught ball is pulled to. It has to lie more than twice the radius away, or the ball never leaves.</summary>
    public Vector2 AcceleratePosition { get; } = acceleratePosition;

    public float Radius { get; } = radius;

    public float RadiusSQ { get; } = radius * radius;

    /// <summary>The cushion around the hole.</summary>
    public Vector2[] PocketPoints { get; } = pocketPoints;

    /// <summary>Whether two models describe the same place.</summary>
    public bool Equals(Pocket other) => Vector2.Distance(Position, other.Position) < Radius;

    /// <summary>Whether a cushion there belongs to the pocket's jaws.</summary>
    public bool IsPointInCushionArea(Vector2 point) => Vector2.Distance(point, cushionPosition) <= cushionRadius;

    public Vector2 GetDefaultAimPosition() => AimPositions[0];
}
