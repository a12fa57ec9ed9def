namespace Korvelin.Core;

public static class Easing
{
    /// <param name="t">The time that has passed.</param>
    /// <param name="b">The value at the start.</param>
    /// <param name="c">By how much it changes.</param>
    /// <param name="d">How long that takes.</param>
    public delegate float EaseFunction(float t, float b, float c, float d);

    public static float EaseNone(float t, float b, float c, float d) => t * c / d + b;
}
