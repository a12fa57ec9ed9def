using System.Numerics;

namespace Runa;

/// <summary>The outline by which casts find an object. It follows the object at once.</summary>
public abstract class Collider : SceneComponent
{
    private Matrix4x4 lastPlace;
    private bool isStale = true;

    /// <summary>Where the outline's own origin lies, seen from the object.</summary>
    public Vector2 Offset
    {
        get;
        set => Change(ref field, value);
    }

    protected void Change<T>(ref T field, T value)
    {
        field = value;
        isStale = true;
    }

    /// <summary>Works out the outline in the world, when it changed or its object moved.</summary>
    internal void Follow()
    {
        var place = Transform.LocalToWorld;
        if (isStale || place != lastPlace)
        {
            isStale = false;
            lastPlace = place;
            Place(place);
        }
    }

    /// <summary>The first touch of a circle that sweeps over the outline; a ray is a circle without a radius.</summary>
    internal abstract Touch? Meet(in Sweep sweep);

    /// <summary>How far this circle reaches into the outline; below 0 they are apart.</summary>
    internal abstract float Overlap(Vector2 centre, float radius);

    private protected abstract void Place(in Matrix4x4 localToWorld);

    protected internal override void OnEnable() => Application.Casts.Add(this);

    protected internal override void OnDisable() => Application.Casts.Remove(this);
}
