using System.Numerics;

namespace Korvelin.Core;

/// <summary>Changes one component of a place or size, or tells where an object hangs.</summary>
public static class TransformExtensions
{
    public static void SetLocalScaleX(this Transform transform, float value) => transform.LocalScale = transform.LocalScale.SetX(value);

    public static void SetLocalScaleY(this Transform transform, float value) => transform.LocalScale = transform.LocalScale.SetY(value);

    public static void SetLocalZ(this Transform transform, float value) => transform.LocalPosition = transform.LocalPosition.SetZ(value);

    public static void SetX(this Transform transform, float value) => transform.Position = transform.Position.SetX(value);

    public static Vector3 SetX(this Vector3 vector, float value) => vector with { X = value };

    public static Vector3 SetY(this Vector3 vector, float value) => vector with { Y = value };

    public static Vector3 SetZ(this Vector3 vector, float value) => vector with { Z = value };

    /// <summary>The names of the objects from below a parent down to this one.</summary>
    /// <param name="upToParent">Null for the whole way from the root.</param>
    public static string GetPath(this Transform transform, Transform? upToParent = null, string separator = "/")
    {
        var names = new List<string>();
        for (var above = transform; above is not null && above != upToParent; above = above.Parent)
        {
            names.Insert(0, above.Node.name);
        }

        return string.Join(separator.Length > 0 ? separator : "/", names);
    }
}
