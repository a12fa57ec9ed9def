using System.Numerics;

namespace Korvelin.Core;

public static class Vector2Extensions
{
    /// <summary>Equal but for the rounding that calculations leave behind.</summary>
    public static bool Approximately(this Vector2 from, Vector2 target) => from.X.IsAbout(target.X) && from.Y.IsAbout(target.Y);
}
