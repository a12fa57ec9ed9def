using System.Numerics;

namespace Runa;

/// <summary>Place, turn and size of a scene object within its parent. Lengths grow to the right and upwards.</summary>
public class Transform
{
    private Vector3 localPosition;
    private Quaternion localRotation = Quaternion.Identity;
    private Vector3 localScale = Vector3.One;
    private Matrix4x4 localToWorld = Matrix4x4.Identity;
    private bool isStale = true;
    private SceneNode? node;

    public SceneNode Node => node ?? throw new InvalidOperationException("This transform is not part of a scene object yet.");

    public Transform? Parent => node?.Parent?.Transform;

    public virtual Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            Finite.Require(value, nameof(LocalPosition), this);
            if (localPosition != value)
            {
                localPosition = value;
                MarkStale();
            }
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            Finite.Require(new Vector4(value.X, value.Y, value.Z, value.W), nameof(LocalRotation), this);
            if (localRotation != value)
            {
                localRotation = value;
                MarkStale();
            }
        }
    }

    /// <summary>The turn in the plane, in degrees, counter-clockwise.</summary>
    public float LocalAngle
    {
        get => float.RadiansToDegrees(2 * MathF.Atan2(localRotation.Z, localRotation.W));
        set
        {
            Finite.Require(value, nameof(LocalAngle), this);
            LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(value));
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            Finite.Require(value, nameof(LocalScale), this);
            if (localScale != value)
            {
                localScale = value;
                MarkStale();
            }
        }
    }

    public Matrix4x4 LocalToWorld
    {
        get
        {
            if (isStale)
            {
                isStale = false;
                Refresh();
                var local = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation);
                local.Translation = LocalPosition;
                localToWorld = Parent is { } parent ? local * parent.LocalToWorld : local;
            }

            return localToWorld;
        }
    }

    public Vector3 Position
    {
        get => LocalToWorld.Translation;
        set => LocalPosition = Parent is { } parent ? parent.ToLocal(value) : value;
    }

    /// <summary>The turn in the world; stretched parents are ignored.</summary>
    public Quaternion Rotation
    {
        get => Parent is { } parent ? Quaternion.Normalize(parent.Rotation * localRotation) : localRotation;
        set => LocalRotation = Parent is { } parent ? Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value) : value;
    }

    public Vector3 ToWorld(Vector3 localPoint) => Vector3.Transform(localPoint, LocalToWorld);

    public Vector3 ToLocal(Vector3 worldPoint) =>
        Matrix4x4.Invert(LocalToWorld, out var inverse) ? Vector3.Transform(worldPoint, inverse) : Vector3.Zero;

    internal void Attach(SceneNode owner) => node = owner;

    /// <summary>Everything below moves with this object: its places in the world must be worked out again.</summary>
    internal void MarkStale()
    {
        if (isStale)
        {
            return;
        }

        isStale = true;
        if (node is not null)
        {
            foreach (var child in node.Children)
            {
                child.Transform.MarkStale();
            }
        }
    }

    /// <summary>The object moved to another parent: nothing known of its place holds any more.</summary>
    internal void MarkMoved()
    {
        isStale = false;
        MarkStale();
    }

    /// <summary>Runs before the place in the world is worked out anew.</summary>
    private protected virtual void Refresh()
    {
    }
}
