using System.Runtime.InteropServices;

namespace Rackmoor.Services.Reports;

/// <summary>How much each player may report in an hour: neither a fault in his game nor ill will fills the disk.</summary>
internal sealed class Allowance(TimeProvider clock)
{
    /// <summary>In pieces. A game that had no server for weeks has 5000 events, and sends them all.</summary>
    private const int Most = 6000;

    private readonly Lock gate = new();
    private readonly Dictionary<string, int> taken = [];
    private long hour;

    /// <returns>Whether there was room. If not, the game keeps it and asks again later.</returns>
    public bool Take(Package package)
    {
        var now = clock.GetUtcNow().ToUnixTimeSeconds() / 3600;
        var pieces = package.Events.Sum(item => item.Pieces);
        lock (gate)
        {
            if (now != hour)
            {
                taken.Clear();
                hour = now;
            }

            ref var used = ref CollectionsMarshal.GetValueRefOrAddDefault(taken, package.Player ?? "", out _);
            if (used + pieces > Most)
            {
                return false;
            }

            used += pieces;
            return true;
        }
    }
}
