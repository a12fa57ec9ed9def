namespace Tests;

/// <summary>What is wrong with the content. Whoever publishes it reads each in full.</summary>
internal static class Faults
{
    public static void ExpectNone(IEnumerable<string> found)
    {
        var all = found.ToArray();
        Assert.True(all.Length == 0, string.Join('\n', all));
    }
}
