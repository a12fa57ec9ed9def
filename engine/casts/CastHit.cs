using System.Numerics;

namespace Runa;

/// <summary>Where a cast meets a collider. The cast circle's centre is then at the point plus the normal times its radius.</summary>
/// <param name="Point">On the collider.</param>
/// <param name="Normal">Of length 1, from the collider towards the cast.</param>
/// <param name="Distance">How far the cast has gone; 0 when it began inside the collider.</param>
/// <param name="Collider">What was met.</param>
public readonly record struct CastHit(Vector2 Point, Vector2 Normal, float Distance, Collider Collider)
{
    public SceneNode Node => Collider.Node;

    public string Name => Node.name;

    public int Layer => Node.Layer;
}
