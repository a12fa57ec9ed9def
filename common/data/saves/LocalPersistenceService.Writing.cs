using System.Collections.Immutable;

namespace Korvelin.Persistence;

/// <summary>
/// How changes reach the disk. Each state of a domain waits in one queue, and files are written in its order: after a kill
/// the disk holds all that was set up to some moment, and nothing later.
/// </summary>
public sealed partial class LocalPersistenceService
{
    private readonly SaveNames names;
    private readonly Lock diskLock = new();
    private readonly List<(Domain Domain, ImmutableSortedDictionary<string, byte[]> Values)> queue = [];
    private readonly List<Domain> held = [];
    private readonly HashSet<TimeSpan> plannedDelays = [];
    private SortedDictionary<string, SortedSet<string>>? scopes;
    private int holders;
    private bool isRefused;

    /// <summary>Changes wait so long for others to be written with them.</summary>
    public TimeSpan SyncPeriod { get; set; } = TimeSpan.FromSeconds(1);

    /// <summary>After a write that failed.</summary>
    public TimeSpan RetryPeriod { get; set; } = TimeSpan.FromSeconds(60);

    public override void StartBulkSave()
    {
        lock (dataLock)
        {
            holders++;
        }
    }

    public override void StopBulkSave()
    {
        lock (dataLock)
        {
            if (holders > 0 && --holders > 0)
            {
                return;
            }

            foreach (var domain in held)
            {
                Queue(domain);
            }

            held.Clear();
        }

        WriteSoon();
    }

    /// <summary>What is held back by <see cref="StartBulkSave"/> is not written.</summary>
    public override bool WriteAll()
    {
        // One writer: else an older state could come to the disk last.
        lock (diskLock)
        {
            var failed = new HashSet<Domain>();
            while (TakeNext() is { } next)
            {
                if (next.Domain.IsOutOfReach || !TryWrite(next.Domain, next.Values))
                {
                    failed.Add(next.Domain);
                }
                else
                {
                    failed.Remove(next.Domain);
                }
            }

            var isAllWritten = failed.Count == 0;
            SetRefused(failed);
            return isAllWritten;
        }
    }

    public override void Forget()
    {
        lock (diskLock)
        {
            lock (dataLock)
            {
                domains.Clear();
                queue.Clear();
                held.Clear();
                scopes = null;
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

        domain.Values = values;
        List(domain.Name, domain.Scope, !values.IsEmpty);
        if (holders > 0)
        {
            held.Remove(domain);
            held.Add(domain);
            return;
        }

        Queue(domain);
        PlanPass(SyncPeriod);
    }

    private void Queue(Domain domain)
    {
        // Only then no other domain's change lies between the two states.
        if (queue.Count > 0 && queue[^1].Domain == domain)
        {
            queue.RemoveAt(queue.Count - 1);
        }

        queue.Add((domain, domain.Values));
    }

    private void PlanPass(TimeSpan delay)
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

            WriteAll();
        }).ReportErrors(this);
    }

    private void WriteSoon() => Application.Workers.Run(WriteAll).ReportErrors(this);

    private (Domain Domain, ImmutableSortedDictionary<string, byte[]> Values)? TakeNext()
    {
        lock (dataLock)
        {
            if (queue.Count == 0)
            {
                return null;
            }

            var next = queue[0];
            queue.RemoveAt(0);
            return next;
        }
    }

    private bool TryWrite(Domain domain, ImmutableSortedDictionary<string, byte[]> values)
    {
        try
        {
            domain.File.Write(values);
            return true;
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            Application.Log.Warning($"The save {domain.File.Name} can't be written: {e.Message}");
            return false;
        }
    }

    /// <summary>What failed is tried again later, in the state that it has by then. The player is told once until all is written.</summary>
    private void SetRefused(HashSet<Domain> failed)
    {
        bool isNews;
        lock (dataLock)
        {
            failed.RemoveWhere(domain => domain.IsOutOfReach);
            isNews = failed.Count > 0 && !isRefused;
            isRefused = failed.Count > 0;
            foreach (var domain in failed.Where(domain => queue.All(waiting => waiting.Domain != domain)))
            {
                queue.Add((domain, domain.Values));
                PlanPass(RetryPeriod);
            }
        }

        if (isNews)
        {
            Troubled?.Invoke(SaveTrouble.NotWritten);
        }
    }
}
