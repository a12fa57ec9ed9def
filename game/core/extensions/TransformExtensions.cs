using System.Numerics;

namespace Korvelin.Core;

/// <summary>Changes one component of a place or size.</summary>
public static class TransformExtensions
{
    public static void SetLocalScaleX(this Transform transform, float value) => transform.LocalScale = transform.LocalScale.SetX(value);

    public static void SetLocalScaleY(this Transform transform, float value) => transform.LocalScale = transform.LocalScale.SetY(value);

    public static void SetLocalZ(this Transform transform, float value) => transform.LocalPosition = transform.LocalPosition.SetZ(value);

    public static void SetX(this Transform transform, float value) => transform.Position = transform.Position.SetX(value);

    public static Vector3 SetX(this Vector3 vector, float value) => vector with { X = value };

    public static Vector3 SetY(this Vector3 vector, float value) => vector with { Y = value };

    public static Vector3 SetZ(this Vector3 vector, float value) => vector with { Z = value };
}
