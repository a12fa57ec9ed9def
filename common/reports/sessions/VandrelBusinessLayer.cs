namespace Korvelin.Analytics;

/// <summary>
/// Divides the time in which the player plays. A session has one or more stretches, each of which ends when the window is
/// minimised; after a longer break another session begins. Without reports nothing of it matters, and nothing happens.
/// </summary>
public sealed class VandrelBusinessLayer
{
    /// <summary>In seconds. Who comes back sooner goes on with his session.</summary>
    private const double LongestBreak = 120;

    private static readonly PerGame<VandrelBusinessLayer> instance = new(() => new());

    private IVandrelBusinessLayerDelegate? layerDelegate;
    private Stretch? session;
    private Stretch? match;
    private double? breakStart;
    private bool isInMatch;

    public static VandrelBusinessLayer Instance => instance.Value;

    /// <summary>Of the match that is played, or whose end the player still sees. Null on the map.</summary>
    public Guid? CurrentMatchId { get; private set; }

    public string? MatchId => CurrentMatchId?.ToString();

    private static Vandrel Client => Vandrel.Instance;

    /// <param name="reporter">Makes the reports.</param>
    /// <param name="userId">By this the collector knows the player.</param>
    public void Setup(IVandrelBusinessLayerDelegate reporter, string userId)
    {
        layerDelegate = reporter;
        Client.UserId = userId;
        Client.Start();
        BeginSession();
        ApplicationEvents.Instance!.Paused += OnPaused;
    }

    /// <summary>The player wants no reports any more.</summary>
    public void End()
    {
        ApplicationEvents.Instance?.Paused -= OnPaused;
        (layerDelegate, session, match, breakStart, isInMatch) = (null, null, null, null, false);
    }

    /// <summary>Another player goes on: a session of his own begins.</summary>
    public void SetUserId(string userId)
    {
        if (layerDelegate is null || userId == Client.UserId)
        {
            return;
        }

        EndStretch();
        Client.UserId = userId;
        if (breakStart is null)
        {
            BeginSession();
        }
        else
        {
            breakStart = double.NegativeInfinity;
        }
    }

    public void OnMatchStart()
    {
        if (layerDelegate is not null)
        {
            (CurrentMatchId, isInMatch, match) = (Guid.NewGuid(), true, Stretch.Begin());
        }
    }

    /// <summary>Also while the window is minimised or closes: then the last report said something else.</summary>
    public void OnMatchEnd()
    {
        if (isInMatch)
        {
            isInMatch = false;
            ReportMatch();
        }
    }

    /// <summary>The player sees nothing of the match any more. One that he only looked at has no end, and no report.</summary>
    public void OnMatchLeft() => (CurrentMatchId, isInMatch, match) = (null, false, null);

    private void OnPaused(bool isPaused)
    {
        if (isPaused)
        {
            breakStart = Application.Time.RealNow;
            EndStretch();
            Client.Stop();
            // A closing window is told so too: its last reports go out when all has come to its end.
            RunaThreadDispatcher.Invoke(() => (ApplicationEvents.IsQuitting ? Task.CompletedTask : Client.SendAll()).ReportErrors(this), runImmediately: false);
        }
        else if (breakStart is { } start)
        {
            breakStart = null;
            Client.Start();
            if (Application.Time.RealNow - start > LongestBreak)
            {
                BeginSession();
            }
            else
            {
                BeginStretch();
            }
        }
    }

    private void BeginSession()
    {
        Client.SessionId = $"{Guid.NewGuid()}";
        layerDelegate!.ReportInitEvent();
        layerDelegate.ReportClientInitEvent();
        BeginStretch();
    }

    private void BeginStretch() => (session, match) = (Stretch.Begin(), isInMatch ? Stretch.Begin() : null);

    private void EndStretch()
    {
        if (session is { } ended)
        {
            session = null;
            if (isInMatch)
            {
                ReportMatch();
            }

            layerDelegate!.ReportSessionEvent(ended.Seconds);
        }
    }

    private void ReportMatch()
    {
        var seconds = match?.Seconds ?? 0;
        match = null;
        layerDelegate!.ReportMatchEvent(CurrentMatchId!.Value, seconds);
    }

    /// <summary>Time in which frames ran: a night in which the computer slept is no play.</summary>
    private readonly record struct Stretch(double Start)
    {
        public long Seconds => (long)(Application.Time.UnscaledNow - Start);

        public static Stretch Begin() => new(Application.Time.UnscaledNow);
    }
}
