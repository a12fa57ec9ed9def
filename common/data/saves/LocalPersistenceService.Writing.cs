using System.Collections.Immutable;

namespace Korvelin.Persistence;

/// <summary>
/// How changes reach the disk: all that has changed since the last write as one thing. After a kill the disk holds what was
/// set up to some moment, and nothing later; what is set between the two calls for that is never parted.
/// </summary>
public sealed partial class LocalPersistenceService
{
    /// <summary>After a write that failed the next one is tried again after such a time, then after twice as long, and so on.</summary>
    private static readonly TimeSpan FirstRetry = TimeSpan.FromSeconds(1);

    private static readonly TimeSpan LastRetry = TimeSpan.FromSeconds(60);

    /// <summary>Whoever has it writes: else an older state could come to the disk last.</summary>
    private readonly Lock diskLock = new();

    private readonly HashSet<Domain> changed = [];

    /// <summary>The threads between <see cref="StartBulkSave"/> and <see cref="StopBulkSave"/>, and how often each is.</summary>
    private readonly Dictionary<int, int> holders = [];

    private readonly HashSet<TimeSpan> plannedDelays = [];

    /// <summary>Null unless the last write has failed.</summary>
    private TimeSpan? retry;

    /// <summary>Changes wait so long for others to be written with them.</summary>
    public TimeSpan SyncPeriod { get; set; } = TimeSpan.FromSeconds(1);

    public override void StartBulkSave()
    {
        lock (dataLock)
        {
            holders[Environment.CurrentManagedThreadId] = holders.GetValueOrDefault(Environment.CurrentManagedThreadId) + 1;
        }
    }

    public override void StopBulkSave()
    {
        lock (dataLock)
        {
            var times = holders.GetValueOrDefault(Environment.CurrentManagedThreadId);
            if (times > 1)
            {
                holders[Environment.CurrentManagedThreadId] = times - 1;
                return;
            }

            holders.Remove(Environment.CurrentManagedThreadId);
            Monitor.PulseAll(dataLock);
        }

        WriteSoon();
    }

    public override bool WriteAll()
    {
        lock (dataLock)
        {
            if (holders.ContainsKey(Environment.CurrentManagedThreadId))
            {
                throw new InvalidOperationException($"Nothing is written before {nameof(StopBulkSave)}: whoever waits for that there waits for himself.");
            }
        }

        return Write(waits: true);
    }

    public override void Forget()
    {
        lock (diskLock)
        {
            lock (dataLock)
            {
                domains.Clear();
                changed.Clear();
                (isRead, isForgotten) = (true, true);
            }
        }
    }

    public override void OnSetAsImplementation(object? previousImplementation)
    {
        Troubled += PersistenceService.Troubles.Enqueue;
        if (ApplicationEvents.Instance is { } events)
        {
            events.Focused += OnWindowChanged;
            events.Paused += OnWindowChanged;
        }
    }

    public override void OnRemovedAsImplementation()
    {
        Troubled -= PersistenceService.Troubles.Enqueue;
        if (ApplicationEvents.Instance is { } events)
        {
            events.Focused -= OnWindowChanged;
            events.Paused -= OnWindowChanged;
        }

        WriteSoon();
    }

    /// <summary>The last step of the game: whatever else ends with it has saved by now.</summary>
    protected override void OnDestroy() => WriteAll();

    private void OnWindowChanged(bool change) => WriteSoon();

    private void Change(Domain domain, ImmutableSortedDictionary<string, byte[]> values)
    {
        if (values == domain.Values)
        {
            return;
        }

        domain.Values = values.Remove(OutdatedMark);
        changed.Add(domain);

        // Who holds writing back brings it about later, and after a failure it is planned already.
        if (holders.Count == 0 && retry is null)
        {
            PlanWrite(SyncPeriod);
        }
    }

    private void PlanWrite(TimeSpan delay)
    {
        if (!plannedDelays.Add(delay))
        {
            return;
        }

        Application.Workers.Run(async () =>
        {
            await Task.Delay(delay, Application.Clock);
            lock (dataLock)
            {
                plannedDelays.Remove(delay);
            }

            Write(waits: false);
        }).ReportErrors(this);
    }

    private void WriteSoon() => Application.Workers.Run(() => Write(waits: false)).ReportErrors(this);

    /// <param name="waits">For whoever holds writing back. By itself he has it written when he is done.</param>
    private bool Write(bool waits)
    {
        lock (diskLock)
        {
            (Domain Domain, ImmutableSortedDictionary<string, byte[]> Values)[] taken;
            lock (dataLock)
            {
                while (holders.Count > 0)
                {
                    if (!waits)
                    {
                        return false;
                    }

                    Monitor.Wait(dataLock);
                }

                if (!isRead || isForgotten)
                {
                    return true;
                }

                taken = [.. changed.Select(domain => (domain, domain.Values))];
                changed.Clear();
            }

            var isWritten = TryWrite([.. taken.Select(save => (save.Domain.File, save.Values))]);
            Note(isWritten, taken.Select(save => save.Domain));
            return isWritten;
        }
    }

    private bool TryWrite((SaveFile File, ImmutableSortedDictionary<string, byte[]> Values)[] saves)
    {
        try
        {
            folder.Write(saves);
            return true;
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            Application.Log.Warning($"The saves can't be written: {e.Message}");
            return false;
        }
    }

    /// <summary>
    /// After a failure all waits for the next try, also what could have been written: one save that goes on alone takes what
    /// another one gives. The player is told once, until all is written.
    /// </summary>
    private void Note(bool isWritten, IEnumerable<Domain> taken)
    {
        var isNews = false;
        lock (dataLock)
        {
            if (isWritten)
            {
                retry = null;
            }
            else
            {
                changed.UnionWith(taken);
                isNews = retry is null;
                retry = retry * 2 is { } longer ? TimeSpan.FromTicks(Math.Min(longer.Ticks, LastRetry.Ticks)) : FirstRetry;
                PlanWrite(retry.Value);
            }
        }

        if (isNews)
        {
            Troubled?.Invoke(SaveTrouble.NotWritten);
        }
    }
}
