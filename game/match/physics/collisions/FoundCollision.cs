namespace Rackmoor;

internal enum CollisionKind : byte
{
    None,
    Balls,
    Cushion,
    Corner,
}

/// <summary>The first collision that a search has found, or none until its time.</summary>
/// <param name="Other">The other ball, or the cushion's piece.</param>
internal readonly record struct FoundCollision(float Time, CollisionKind Kind = CollisionKind.None, int Ball = 0, int Other = 0, float Force = 0);
