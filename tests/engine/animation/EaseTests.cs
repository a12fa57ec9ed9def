/*
 * Checks easing functions and keyed curves by their values alone, without a running game. Rules
 * that hold for each ease are tested on the public fields of Ease, found by reflection, and single
 * shapes by known points.
 */
using System.Reflection;

namespace Tests.Engine.Animation;

public sealed class EaseTests
{
    /// <summary>
    /// An ease added as a public static field is tested without a change here.
    /// </summary>
    public static TheoryData<string> Names =>
        [.. typeof(Ease).GetFields(BindingFlags.Public | BindingFlags.Static).Select(ease => ease.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void EveryEaseBeginsAndEndsExactlyAndNeverJumps(string name)
    {
        var ease = (Ease)typeof(Ease).GetField(name)!.GetValue(null)!;
        Assert.Equal((0, 1), (ease.Evaluate(0), ease.Evaluate(1)));
        for (var t = 0f; t < 1; t += 0.001f)
        {
            // The limit allows a slope of 50, so steep eases pass while a jump fails.
            Assert.InRange(ease.Evaluate(t + 0.001f) - ease.Evaluate(t), -0.05f, 0.05f);
        }
    }

    [Fact]
    public void EasesHaveTheirShapes()
    {
        Assert.Equal(0.75f, Ease.Default.Evaluate(0.5f));
        Assert.Equal(0.25f, Ease.InQuad.Evaluate(0.5f));
        Assert.Equal(0.125f, Ease.InOutQuad.Evaluate(0.25f));
        Assert.Equal(1 - MathF.Sqrt(0.75f), Ease.InCirc.Evaluate(0.5f), 0.0001);
        // This ease shoots a tenth past its goal before it settles.
        Assert.Equal(1.1f, Enumerable.Range(0, 100).Max(i => Ease.OutBack.Evaluate(i / 100f)), 0.001);
        Assert.Equal(1, Ease.OutBounce.Evaluate(1 / 2.75f), 0.001);
        Assert.Equal(0.75f, Ease.OutBounce.Evaluate(1.5f / 2.75f), 0.001);
    }

    [Fact]
    public void ACurvePassesThroughItsKeys()
    {
        var gentle = AnimationCurve.EaseInOut(0, 0, 2, 4);
        // At a quarter of the way 3t² − 2t³ is 0.15625, times 4 gives 0.625. Outside the keys the
        // end values hold.
        Assert.Equal((0, 0.625f, 2, 4, 4), (gentle.Evaluate(-1), gentle.Evaluate(0.5f), gentle.Evaluate(1), gentle.Evaluate(2), gentle.Evaluate(9)));
        Assert.Equal(2, gentle.LastTime);

        // Two keys at time 1 make a jump from 1 to 5.
        var jumping = AnimationCurve.Lines((0, 0), (1, 1), (1, 5), (2, 6));
        Assert.Equal((0.5f, 5.5f), (jumping.Evaluate(0.5f), jumping.Evaluate(1.5f)));

        // An infinite tangent holds the value 3 until the next key.
        var step = new AnimationCurve(new CurveKey(0, 3, 0, float.PositiveInfinity), new CurveKey(1, 7));
        Assert.Equal((3, 7), (step.Evaluate(0.99f), step.Evaluate(1)));

        var smooth = AnimationCurve.Smooth((0, 0), (1, 1), (2, 1.5f), (3, 0));
        // The curve must not swing above its highest key.
        Assert.Equal(1.5f, Enumerable.Range(0, 300).Max(i => smooth.Evaluate(i / 100f)), 0.0001);
        // The ease stretches the curve's four seconds to the range from 0 to 1.
        Assert.Equal(0.5f, new Ease(AnimationCurve.Linear(0, 0, 4, 1)).Evaluate(0.5f));
    }
}
