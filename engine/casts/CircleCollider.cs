/*
 * A round outline for casts: Place stores its centre and radius in world units, and both tests
 * work on these stored values.
 */
using System.Numerics;

namespace Runa;

public sealed class CircleCollider : Collider
{
    private Vector2 centre;
    private float worldRadius;

    public float Radius
    {
        get;
        set => Change(ref field, value);
    } = 0.5f;

    internal override Touch? Meet(in Sweep sweep) => sweep.MeetCircle(centre, worldRadius);

    internal override float Overlap(Vector2 point, float radius) => worldRadius + radius - Vector2.Distance(point, centre);

    private protected override void Place(in Matrix4x4 localToWorld)
    {
        centre = Vector2.Transform(Offset, localToWorld);
        // The longer axis counts, so the outline stays round: radius 0.5 scaled by 2 and 3 becomes
        // 1.5.
        worldRadius = Radius * MathF.Max(
            new Vector2(localToWorld.M11, localToWorld.M12).Length(),
            new Vector2(localToWorld.M21, localToWorld.M22).Length());
    }
}
