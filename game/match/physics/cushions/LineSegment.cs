using System.Numerics;

namespace Rackmoor;

/// <summary>A straight piece of cushion. It stops balls that come from its right-hand side, seen from A to B.</summary>
public readonly record struct LineSegment(Vector2 PointA, Vector2 PointB);
