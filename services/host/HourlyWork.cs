using System.Data.Common;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;

namespace Rackmoor.Services.Host;

/// <summary>Something that a server does when it starts, and then each hour. What fails is tried again the next time.</summary>
internal abstract class HourlyWork(TimeProvider clock, ILogger log) : BackgroundService
{
    private static readonly TimeSpan Interval = TimeSpan.FromHours(1);

    public abstract Task Run(DateTimeOffset now);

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
