/*
 * Updates the enabled time sources from one place, while the static Time and DeltaTime read the
 * master source alone. On waking it makes that master from the engine's current step settings and
 * adds it to its own node. Sources enter and leave the list themselves as they are enabled and
 * disabled.
 */
namespace Korvelin.Core;

/// <summary>Moves every time source once a frame. Its master source drives the pace of the whole game.</summary>
public sealed class TimeManager : SingletonSceneComponent<TimeManager>
{
    public bool avoidApplicationPause;
    public Signal onGamePaused = Signal.CreateVoid();
    public Signal onGameResumed = Signal.CreateVoid();

    private readonly List<TimeSource> sources = [];
    private TimeSource? masterSource;
    private bool appIsPaused;

    public static float Time => Instance?.masterSource?.TotalTime ?? 0;

    public static float DeltaTime => Instance?.masterSource?.DeltaTime ?? 0;

    public TimeSource? MasterSource
    {
        get => masterSource;
        set
        {
            // Swapping a running master for a paused one counts as pausing the game, and the
            // reverse as resuming. The first assignment and clearing signal nothing.
            if (masterSource is not null && value is not null && masterSource.IsPaused != value.IsPaused)
            {
                (value.IsPaused ? onGamePaused : onGameResumed).Invoke();
            }

            masterSource = value;
            if (value is not null)
            {
                Application.Time.FixedDeltaTime = value.fixedDeltaTime;
                Application.Time.MaximumDeltaTime = value.maxDeltaTime;
            }
        }
    }

    public void AddSource(TimeSource source) => sources.Add(source);

    public void RemoveSource(TimeSource source) => sources.Remove(source);

    protected override void OnWake()
    {
        // Registers this manager first, so that the new master finds it through Instance.
        base.OnWake();
        MasterSource = new TimeSource
        {
            fixedDeltaTime = Application.Time.FixedDeltaTime,
            maxDeltaTime = Application.Time.MaximumDeltaTime,
        };
        Node.Add(MasterSource);
    }

    protected override void OnUpdate()
    {
        // Goes through a copy, so the list may change during the loop.
        foreach (var source in sources.ToArray())
        {
            source.UpdateTime();
        }
    }

    protected override void OnApplicationPause(bool paused)
    {
        // Repeated reports of one state are dropped: pauses are counted, so a second Pause would
        // need a second Resume.
        if (!avoidApplicationPause && paused != appIsPaused)
        {
            appIsPaused = paused;
            if (paused)
            {
                masterSource?.Pause();
            }
            else
            {
                masterSource?.Resume();
            }
        }
    }
}
