using Korvelin.VandrelEvents;

namespace Korvelin.Analytics;

/// <summary>
/// Takes what the game reports to the server, some of it at a time. What waits lies on the disk. Until somebody has set
/// it up there are no reports: nothing is kept, and nobody is asked.
/// </summary>
public sealed partial class Vandrel : DataAsset
{
    private const string FirstRunKey = "KVVandrelFR";
    private const string BusTopic = "analytics_event";

    private static readonly PerGame<Vandrel> instance = new(() => Load(new Vandrel()));

    private string? userId;
    private string? sessionId;
    private string parameters = "";

    /// <summary>What was reported before it was clear whether there are reports. Null once it is.</summary>
    private List<(string Type, Func<string> Write, long Time)>? early = [];
    private ReportQueue? queue;
    private ReportSender? sender;
    private ServerContentPersistence? contents;

    /// <summary>Tells all of an event, on any thread. The log only counts them.</summary>
    public event Action<string>? OnLogInfoReceived;

    public static Vandrel Instance => instance.Value;

    /// <summary>What is reported stays on the disk for now.</summary>
    public bool IsHeld { get; set; }

    /// <summary>There are reports.</summary>
    public bool IsSetup => queue is not null;

    /// <summary>By this the collector knows the player. What it has said of him holds from now on.</summary>
    public string? UserId
    {
        get => userId;
        set
        {
            userId = value;
            WriteParameters();
            contents?.OnUserIdChanged(value ?? "");
        }
    }

    public string? SessionId
    {
        get => sessionId;
        set
        {
            sessionId = value;
            WriteParameters();
            foreach (var (type, write, time) in early ?? [])
            {
                queue?.Add(new(type, parameters, time, write));
            }

            early = null;
        }
    }

    /// <summary>True once on each computer.</summary>
    public static bool TakeFirstRun()
    {
        var isFirst = !Application.Preferences.Has(FirstRunKey);
        Application.Preferences.Set(FirstRunKey, 1);
        return isFirst;
    }

    /// <summary>From now on there are reports. Those that still wait for this collector are sent too.</summary>
    public async Task Setup(string address, EnvironmentProperties environment)
    {
        var collector = $"{address} {environment.ApiKey}";
        var stored = new ServerContentPersistence(new(), Path.Combine(Application.Host.DataFolder, "SCP.data"), collector);
        await Application.Workers.Run(stored.Load);
        (contents, sender, queue) = (stored, new(address, environment), CreateQueue(collector));
        EventDispatcher.GlobalInstance.AddSubscriber(BusTopic, (_, args) => QueueFromBus(args), this);
    }

    /// <summary>There are none, unless it is set up later.</summary>
    public void GoWithout() => early = null;

    /// <summary>The player wants none: also those that wait are deleted, and what the collector has said of him.</summary>
    public void Forget()
    {
        Stop();
        EventDispatcher.GlobalInstance.RemoveSubscriber(this);
        contents?.Forget();
        var waiting = queue ?? CreateQueue("");
        Application.Workers.Run(waiting.Clear).ReportErrors(this);
        (queue, sender, contents) = (null, null, null);
    }

    public void Queue(Report report) => Add(report.WireName, report.Write);

    /// <summary>Sends it at once, before all that waits.</summary>
    /// <param name="report">Gets through in any case, some time.</param>
    /// <param name="callback">Gets the answer; null when none came at the first try.</param>
    public void Transmit(Report report, Action<ServerResponse?>? callback = null)
    {
        Add(report.WireName, report.Write, isUrgent: true, callback);
        SendUrgent().ReportErrors(this);
    }

    /// <summary>The game ends: what can go out in its last moment does, the rest waits for the next start.</summary>
    protected override void OnDestroy()
    {
        if (queue is { } waiting)
        {
            End(waiting).ReportErrors(this);
        }

        async Task End(ReportQueue all)
        {
            await SendAll();
            await Application.Workers.Run(all.Finish);
        }
    }

    private static ReportQueue CreateQueue(string collector) => new(new(), Path.Combine(Application.Host.DataFolder, "Vandrel.data"), collector);

    /// <summary>Packages that know nothing of this one name their events themselves.</summary>
    private void QueueFromBus(object?[] args)
    {
        if (args is [Dictionary<string, object> news] && news.GetValueOrDefault("event_name") is string { Length: > 0 } type && news.GetValueOrDefault("payload") is System.Collections.IDictionary payload)
        {
            var json = Json.Serialize(payload);
            Add(type, () => json);
        }
        else
        {
            Application.Log.Error("Something on the bus is no event that could be reported.");
        }
    }

    private void Add(string type, Func<string> write, bool isUrgent = false, Action<ServerResponse?>? callback = null)
    {
        var time = Application.Clock.GetUtcNow().Ticks;
        if (early is not null)
        {
            early.Add((type, WriteAndTell, time));
        }
        else if (queue is { } waiting)
        {
            waiting.Add(new(type, parameters, time, WriteAndTell) { IsUrgent = isUrgent, Callback = callback });
            Application.Workers.Run(waiting.Write).ReportErrors(this);
        }

        string WriteAndTell()
        {
            var json = write();
            OnLogInfoReceived?.Invoke($"{type} {json}");
            return json;
        }
    }

    private void WriteParameters() => parameters = Json.Serialize(new Dictionary<string, object?> { ["user_id"] = userId, ["session_id"] = sessionId });
}
