/*
 * Checks the weighted pick and the independent chances by counting results over many draws. The
 * bounds are statistical, so fewer draws would make them fail by accident more often.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class RandomPickTests : IDisposable
{
    private const int Draws = 3000;

    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void HeavierItemsComeMoreOften()
    {
        var items = new[] { 0f, 1, 3 };
        var counts = Enumerable.Range(0, Draws).Select(_ => items.PickRandomWithWeights(weight => weight)).CountBy(item => item).ToDictionary();

        Assert.DoesNotContain(0, counts);
        // Weights 3 and 1 should give a ratio near 3.
        Assert.InRange(counts[3] / (float)counts[1], 2.5f, 3.5f);
        Assert.Null(Array.Empty<string>().PickRandomWithWeights(_ => 1));
    }

    [Fact]
    public void AChanceIsThatOfStayingOutAndIsRolledAnewEachTime()
    {
        var passing = new[] { 0, 0.25f, 1 }.PickRandomsWithChances(chance => chance);
        // The sequence is lazy: each enumeration rolls again. A chance of 0.25 keeps the item out,
        // so it appears in about 75 % of the draws.
        var counts = Enumerable.Range(0, Draws).SelectMany(_ => passing).CountBy(item => item).ToDictionary();

        Assert.Equal(Draws, counts[0]);
        Assert.InRange(counts[0.25f] / (float)Draws, 0.7f, 0.8f);
        Assert.DoesNotContain(1, counts);
    }
}
