namespace Rackmoor;

/// <summary>How the match stands.</summary>
public sealed partial class GameplayService
{
    private readonly Queue<(MatchState State, bool HasChanged)> news = new();
    private bool isTelling;

    /// <summary>Raised for each state that is set, also for the one there was.</summary>
    public event Action<MatchState>? OnCurrentMatchStateSet;

    public event Action<MatchState>? OnCurrentMatchStateChanged;

    /// <summary>After a match it stays as the match ended, until the next one begins.</summary>
    public MatchState CurrentMatchState { get; private set; } = MatchState.Ongoing;

    public bool IsGoingToWin => CurrentMatchState is MatchState.PrepareWin or MatchState.Won;

    /// <summary>
    /// The state holds at once. Who hears of it may set the next one: everybody still hears of each state once, in order.
    /// </summary>
    public void SetCurrentMatchState(MatchState state)
    {
        // Rules may find the goal met more than once.
        if (state == MatchState.PrepareWin && CurrentMatchState != MatchState.Ongoing)
        {
            return;
        }

        news.Enqueue((state, state != CurrentMatchState));
        CurrentMatchState = state;
        if (!isTelling)
        {
            isTelling = true;
            TellNews();
            isTelling = false;
        }
    }

    public void ResetMatchState() => SetCurrentMatchState(MatchState.Ongoing);

    private void TellNews()
    {
        while (news.TryDequeue(out var next))
        {
            Tell(OnCurrentMatchStateSet, next.State);
            if (next.HasChanged)
            {
                Tell(OnCurrentMatchStateChanged, next.State);
            }
        }
    }

    /// <summary>A listener that fails must not keep the match from being won.</summary>
    private void Tell(Action<MatchState>? listeners, MatchState state)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(state);
            }
            catch (Exception e)
            {
                Application.Log.Exception(e, this);
            }
        }
    }
}
