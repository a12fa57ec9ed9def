using System.Numerics;

namespace Rackmoor;

/// <summary>A ball or a pocket that a lesson speaks of.</summary>
public readonly record struct TableSpot(Vector2 Centre, float Radius);
