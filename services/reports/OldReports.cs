using Microsoft.Extensions.Logging;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Reports;

/// <summary>Throws away the reports that are older than the operator wants to keep them.</summary>
internal sealed class OldReports(ReportDatabase database, ServeOptions options, TimeProvider clock, ILogger<OldReports> log) : HourlyDeletion(clock, log)
{
    public override Task Run(DateTimeOffset now)
    {
        var end = (now - options.KeepReports).ToUnixTimeMilliseconds();
        return DeleteAll(database, records => DeleteSome(records, end));
    }

    /// <summary>They lie in the order in which they came: looking at the first is enough.</summary>
    private static int DeleteSome(Records records, long end) =>
        records.Change($"DELETE FROM events WHERE time < {end} AND id IN (SELECT id FROM events ORDER BY id LIMIT {Some})");
}
