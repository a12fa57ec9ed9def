namespace Runa;

/// <summary>How a movement spreads over its time: from the share of the time that has passed to the share of the way.</summary>
public sealed class Ease
{
    public static readonly Ease Linear = new(t => t);

    public static readonly Ease InSine = In(Sine);
    public static readonly Ease OutSine = Out(Sine);
    public static readonly Ease InOutSine = InOut(Sine);

    public static readonly Ease InQuad = In(Quad);
    public static readonly Ease OutQuad = Out(Quad);
    public static readonly Ease InOutQuad = InOut(Quad);

    public static readonly Ease InCubic = In(Cubic);
    public static readonly Ease OutCubic = Out(Cubic);
    public static readonly Ease InOutCubic = InOut(Cubic);

    public static readonly Ease InQuint = In(Quint);
    public static readonly Ease OutQuint = Out(Quint);
    public static readonly Ease InOutQuint = InOut(Quint);

    public static readonly Ease InExpo = In(Expo);
    public static readonly Ease OutExpo = Out(Expo);
    public static readonly Ease InOutExpo = InOut(Expo);

    public static readonly Ease InCirc = In(Circ);
    public static readonly Ease OutCirc = Out(Circ);
    public static readonly Ease InOutCirc = InOut(Circ);

    /// <summary>Goes a little back first.</summary>
    public static readonly Ease InBack = In(Back);

    /// <summary>Goes a little too far, and comes back.</summary>
    public static readonly Ease OutBack = Out(Back);
    public static readonly Ease InOutBack = InOut(FarBack);

    public static readonly Ease InBounce = In(Bounce);
    public static readonly Ease OutBounce = Out(Bounce);
    public static readonly Ease InOutBounce = InOut(Bounce);

    /// <summary>What every tween has that asks for nothing else.</summary>
    public static readonly Ease Default = OutQuad;

    private readonly Func<float, float> course;

    public Ease(Func<float, float> course) => this.course = course;

    /// <summary>Follows a curve, from time 0 to its last key.</summary>
    public Ease(AnimationCurve curve)
        : this(share => curve.Evaluate(share * curve.LastTime))
    {
    }

    public float Evaluate(float share) => course(share);

    private static Ease In(Func<float, float> f) => Exact(f);

    private static Ease Out(Func<float, float> f) => Exact(t => 1 - f(1 - t));

    private static Ease InOut(Func<float, float> f) => Exact(t => t < 0.5f ? f(2 * t) / 2 : 1 - f(2 - (2 * t)) / 2);

    /// <summary>Starts and ends on the point, whatever the rounding.</summary>
    private static Ease Exact(Func<float, float> f) => new(t => t <= 0 ? 0 : t >= 1 ? 1 : f(t));

    private static float Sine(float t) => 1 - MathF.Cos(t * MathF.PI / 2);

    private static float Quad(float t) => t * t;

    private static float Cubic(float t) => t * t * t;

    private static float Quint(float t) => t * t * t * t * t;

    private static float Expo(float t) => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1));

    private static float Circ(float t) => 1 - MathF.Sqrt(1 - (t * t));

    // 1.70158 goes a tenth of the way too far.
    private static float Back(float t) => t * t * ((2.70158f * t) - 1.70158f);

    private static float FarBack(float t) => t * t * ((3.59491f * t) - 2.59491f);

    private static float Bounce(float t)
    {
        const float fall = 7.5625f;
        var left = 1 - t;
        return 1 - left switch
        {
            < 1 / 2.75f => fall * left * left,
            < 2 / 2.75f => Hop(1.5f, 0.75f),
            < 2.5f / 2.75f => Hop(2.25f, 0.9375f),
            _ => Hop(2.625f, 0.984375f),
        };

        float Hop(float middle, float floor) => (fall * (left - (middle / 2.75f)) * (left - (middle / 2.75f))) + floor;
    }
}
