/*
 * Throws an ArgumentException that names the value and its owner when a float or a part of a
 * vector is NaN or infinite.
 */
using System.Numerics;

namespace Runa;

/// <summary>Refuses numbers that are none at the place where they are written, not frames later where they show.</summary>
internal static class Finite
{
    public static void Require(float value, string what, object where)
    {
        if (!float.IsFinite(value))
        {
            throw new ArgumentException($"{what} of {where} can't be {value}.");
        }
    }

    public static void Require(Vector2 value, string what, object where)
    {
        // One test covers both parts: NaN or an infinity in either makes the sum non-finite, and
        // even infinity plus minus infinity gives NaN.
        if (!float.IsFinite(value.X + value.Y))
        {
            throw new ArgumentException($"{what} of {where} can't be {value}.");
        }
    }

    public static void Require(Vector3 value, string what, object where)
    {
        if (!float.IsFinite(value.X + value.Y + value.Z))
        {
            throw new ArgumentException($"{what} of {where} can't be {value}.");
        }
    }

    public static void Require(Vector4 value, string what, object where)
    {
        if (!float.IsFinite(value.X + value.Y + value.Z + value.W))
        {
            throw new ArgumentException($"{what} of {where} can't be {value}.");
        }
    }
}
