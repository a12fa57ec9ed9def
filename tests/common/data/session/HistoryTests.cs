using Korvelin.Holdry;

namespace Tests.Common.Data;

public sealed class HistoryTests
{
    /// <summary>Older versions of the game tell nothing. Then the server's time has to do.</summary>
    [Theory]
    [InlineData(10, 20, true)]
    [InlineData(20, 10, false)]
    public void ACopyOfAnOlderGameContinuesWhatCameBeforeIt(long other, long old, bool continues)
    {
        var here = new DataInfo("desk", "d1", other, []);
        var history = new History(here);
        history.PlayOn("desk");
        history.WriteTo(here);

        // The next game of this version knows both.
        var there = new DataInfo("laptop", "d2", old, []);
        var next = new History(there);
        next.PlayOn("laptop");
        Assert.Equal((continues, continues), (new History(there).Continues(new(here)), next.Continues(new(here))));
    }
}
