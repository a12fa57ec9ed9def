using System.Numerics;

namespace Runa;

/// <summary>A kind of value that can be tweened: anything of up to four numbers.</summary>
internal sealed record ValueKind<T>(Func<T, Vector4> ToVector, Func<Vector4, T> FromVector)
{
    /// <summary>The straight way; a share below 0 or above 1 goes beyond its ends.</summary>
    public T Mix(T from, T to, float share) => FromVector(Vector4.Lerp(ToVector(from), ToVector(to), share));
}

internal static class ValueKinds
{
    public static readonly ValueKind<float> Number = new(static v => new(v, 0, 0, 0), static v => v.X);

    public static readonly ValueKind<Vector2> Vector2 = new(static v => new(v, 0, 0), static v => new(v.X, v.Y));

    public static readonly ValueKind<Vector3> Vector3 = new(static v => new(v, 0), static v => new(v.X, v.Y, v.Z));

    public static readonly ValueKind<Color> Color = new(static v => v.ToVector(), static v => new(v.X, v.Y, v.Z, v.W));
}
