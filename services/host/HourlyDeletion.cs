using System.Data.Common;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;

namespace Rackmoor.Services.Host;

/// <summary>Deletes what is over when a server starts, and then each hour. What fails is tried again the next time.</summary>
internal abstract class HourlyDeletion(TimeProvider clock, ILogger log) : BackgroundService
{
    /// <summary>At a time: nobody waits long for their end.</summary>
    protected const int Some = 1000;

    private static readonly TimeSpan Interval = TimeSpan.FromHours(1);

    public abstract Task Run(DateTimeOffset now);

    /// <param name="database">Where it lies.</param>
    /// <param name="deleteSome">Says how many it has deleted.</param>
    protected static async Task DeleteAll(Database database, Func<Records, int> deleteSome)
    {
        while (await database.Run(deleteSome).ConfigureAwait(false) == Some)
        {
        }
    }

    protected override async Task ExecuteAsync(CancellationToken stoppingToken)
    {
        using var timer = new PeriodicTimer(Interval, clock);
        do
        {
            try
            {
                await Run(clock.GetUtcNow()).ConfigureAwait(false);
            }
            catch (DbException error)
            {
                log.LogError("What is over can't be deleted now: {Reason}", error.Message);
            }
        }
        while (await timer.WaitForNextTickAsync(stoppingToken).ConfigureAwait(false));
    }
}
