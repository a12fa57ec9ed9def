namespace Korvelin.Analytics;

/// <summary>When packages go out: one at a time, and the rarer the longer nobody has taken one.</summary>
public sealed partial class Vandrel
{
    /// <summary>With its answer the collector says all that it knows of the player.</summary>
    private const string ClientInit = "client_init";

    private static readonly TimeSpan Interval = TimeSpan.FromSeconds(5);
    private static readonly TimeSpan LongestPause = TimeSpan.FromMinutes(5);

    private readonly SemaphoreSlim turn = new(1, 1);
    private TimeSpan pause = Interval;
    private CancellationTokenSource? ticking;
    private bool hasTrouble;

    /// <summary>Sends something every few seconds.</summary>
    public void Start()
    {
        if (IsSetup && ticking is null)
        {
            ticking = new();
            Tick(ticking.Token).ReportErrors(this);
        }
    }

    public void Stop()
    {
        ticking?.Cancel();
        ticking = null;
    }

    /// <summary>Sends all that waits. The first package that nobody takes ends it.</summary>
    public async Task SendAll()
    {
        while (await SendNext())
        {
        }
    }

    private async Task Tick(CancellationToken end)
    {
        while (!end.IsCancellationRequested)
        {
            await Task.Delay(pause, Application.Clock, end).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
            if (!end.IsCancellationRequested)
            {
                await SendNext();
            }
        }
    }

    private async Task SendUrgent()
    {
        while (queue is { HasUrgent: true } && await SendNext())
        {
        }
    }

    /// <returns>Whether it is worth going on.</returns>
    private async Task<bool> SendNext()
    {
        await turn.WaitAsync();
        try
        {
            if (IsHeld || queue is not { } waiting || sender is not { } way)
            {
                return false;
            }

            var (package, delivery) = await Application.Workers.Run(() => Send(waiting, way));
            if (package.Length == 0)
            {
                return false;
            }

            Note(package, delivery);
            if (!ApplicationEvents.IsQuitting)
            {
                HandleAnswer(package, delivery.Response);
            }

            return delivery.IsDone;
        }
        finally
        {
            turn.Release();
        }
    }

    private void HandleAnswer(QueuedEvent[] package, ServerResponse? response)
    {
        if (response is not null && ReadUser(package[0]) is { } user)
        {
            contents?.OnServerResponse(user, response.Contents, isComplete: package.Any(item => item.Type == ClientInit));
        }

        foreach (var item in package)
        {
            item.Callback?.Invoke(response);
        }
    }

    private static async Task<(QueuedEvent[] Package, Delivery Delivery)> Send(ReportQueue waiting, ReportSender way)
    {
        var package = waiting.GetNext();
        var delivery = package.Length == 0 ? default : await way.Send(package);
        if (delivery.IsDone)
        {
            waiting.Remove(package);
        }
        else
        {
            waiting.Calm(package);
        }

        return (package, delivery);
    }

    /// <summary>Of whom the package speaks: he may be another one by now.</summary>
    private static string? ReadUser(QueuedEvent item) => (Json.Deserialize(item.Parameters) as Dictionary<string, object?>)?.GetValueOrDefault("user_id") as string;

    /// <summary>The game can do without the collector, and so can its log: one line tells that something is wrong.</summary>
    private void Note(QueuedEvent[] package, Delivery delivery)
    {
        var types = string.Join(", ", package.CountBy(item => item.Type).Select(type => type.Value == 1 ? type.Key : $"{type.Value} {type.Key}"));
        if (delivery.Response is not null)
        {
            Application.Log.Message($"Reported: {types}");
        }
        else if (delivery.IsDone)
        {
            Application.Log.Warning($"The collector doesn't take these events: {types}. {delivery.Reason}");
        }
        else if (!hasTrouble && !ApplicationEvents.IsQuitting)
        {
            Application.Log.Message($"Reports wait: the collector can't be reached. {delivery.Reason}");
        }

        hasTrouble = !delivery.IsDone;
        pause = delivery.IsDone ? Interval : pause * 2 < LongestPause ? pause * 2 : LongestPause;
    }
}
