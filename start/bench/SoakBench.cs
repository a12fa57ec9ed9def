/*
 * Plays an equal share of the shots on each table in parallel, combines what the trials counted
 * into sums and worst cases, prints one JSON line and returns 0 only if all four figures stay
 * within their limits.
 */
namespace Rackmoor.Start;

/// <summary>A hundred thousand random shots over all tables, to find the one that goes wrong.</summary>
internal static class SoakBench
{
    private const int Shots = 100_000;

    public static int Run()
    {
        var tables = TableFolder.Read("*.json");
        var trials = tables.Select((table, i) => new TableTrial(table, i)).ToArray();
        Parallel.ForEach(trials, trial => trial.Play(Shots / trials.Length));
        var (lost, endless) = (trials.Sum(trial => trial.Lost), trials.Sum(trial => trial.Endless));
        var (slowest, most) = (trials.Max(trial => trial.SlowestCapture), trials.Max(trial => trial.MostCollisions));
        // The share of a table is rounded down, so the product gives the shots that were played:
        // with 7 tables 14,285 each and 99,995 in all.
        Console.WriteLine($"{{\"bench\":\"soak\",\"shots\":{Shots / trials.Length * trials.Length},\"lost\":{lost},\"endless\":{endless},\"slowestCapture\":{slowest:F2},\"mostCollisions\":{most}}}");
        return lost + endless == 0 && slowest < 2 && most < 1000 ? 0 : 1;
    }
}
