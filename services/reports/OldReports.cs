using Microsoft.Extensions.Logging;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Reports;

/// <summary>Throws away the reports that are older than the operator wants to keep them.</summary>
internal sealed class OldReports(ReportDatabase database, ServeOptions options, TimeProvider clock, ILogger<OldReports> log) : HourlyWork(clock, log)
{
    /// <summary>At a time: nobody waits long for their end.</summary>
    private const int Some = 1000;

    public override async Task Run(DateTimeOffset now)
    {
        var end = (now - options.KeepReports).ToUnixTimeMilliseconds();
        while (await database.Run(records => DeleteSome(records, end)).ConfigureAwait(false) == Some)
        {
        }
    }

    /// <summary>They lie in the order in which they came: looking at the first is enough.</summary>
    private static int DeleteSome(Records records, long end) =>
        records.Change($"DELETE FROM events WHERE time < {end} AND id IN (SELECT id FROM events ORDER BY id LIMIT {Some})");
}
