namespace Rackmoor;

/// <summary>
/// A lesson that every player gets once. It waits for its events, decides whether this is the moment, and the save remembers
/// that he has had it.
/// </summary>
public abstract partial class FTUETracker : CollectionItem<FTUETracker>
{
    /// <summary>At each of these it may begin.</summary>
    public IScriptableEvent[] triggers = [];

    private bool initialized;
    private bool delayedDueToConflict;

    public event Action? OnFTUECompletedEvent;

    public bool IsComplete => Record.IsFTUETrackerComplete(this);

    /// <summary>It would begin if one of its events came now.</summary>
    public bool IsDue => IsWanted && !Tutorial.hasSyncConflict.Value;

    protected static FTUEData Record => PlayerDataService.Instance.PlayerData.Ftue;

    protected static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    /// <summary>The player has come so far that he knows it.</summary>
    protected virtual bool IsOutOfDate => false;

    private static TutorialVariables Tutorial => TutorialVariables.Instance;

    private static BoolVariable IsShowingFTUE => MatchVariables.Instance.isShowingFTUEVariable;

    private bool IsWanted => initialized && !IsComplete && !IsShowingFTUE.Value && ShouldShowFTUE();

    /// <summary>The player's saves have been read.</summary>
    public void OnLoaded()
    {
        Tutorial.hasSyncConflict.OnValueChanged -= OnHasSyncConflictValueChanged;
        Tutorial.hasSyncConflict.OnValueChanged += OnHasSyncConflictValueChanged;
        delayedDueToConflict = false;
        InitTracker();
        CompleteIfOutOfDate();
    }

    public void CompleteIfOutOfDate()
    {
        if (!IsComplete && IsOutOfDate)
        {
            MarkComplete();
        }
    }

    public abstract bool ShouldShowFTUE();

    /// <summary>The player has had it, or needs it no more.</summary>
    public virtual void MarkComplete()
    {
        IsShowingFTUE.Value = false;
        Record.SetFTUETrackerComplete(this);
        UnregisterTrackers();
        OnFTUECompletedEvent?.Invoke();
    }

    /// <summary>He gets it once more.</summary>
    public void MarkIncomplete()
    {
        Record.ResetFTUETracker(this);
        InitTracker();
    }

    /// <param name="stepNumber">The step that shows now, or their number after the last one.</param>
    public virtual void OnStep(int stepNumber)
    {
    }

    protected abstract void ShowFTUE();

    /// <summary>It was closed, or has never opened: the others may come.</summary>
    protected static void MakeWay() => IsShowingFTUE.Value = false;

    /// <summary>From now on it waits for its moment.</summary>
    protected virtual void InitTracker()
    {
        UnregisterTrackers();
        Array.ForEach(triggers, trigger => trigger.OnTriggered += OnTrigger);
        initialized = true;
    }

    protected virtual void UnregisterTrackers() => Array.ForEach(triggers, trigger => trigger.OnTriggered -= OnTrigger);

    /// <summary>This may be the moment.</summary>
    protected void OnTrigger()
    {
        if (!IsWanted)
        {
            return;
        }

        delayedDueToConflict = Tutorial.hasSyncConflict.Value;
        if (!delayedDueToConflict)
        {
            IsShowingFTUE.Value = true;
            ShowFTUE();
        }
    }

    private void OnHasSyncConflictValueChanged(bool hasConflict)
    {
        if (delayedDueToConflict && !hasConflict)
        {
            delayedDueToConflict = false;
            OnTrigger();
        }
    }
}
