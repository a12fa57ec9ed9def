/*
 * Measures time from the engine's real clock, less the time spent paused, and scales it by a
 * multiplier. TimeManager calls UpdateTime once a frame, which moves the clock and then the first
 * slow-motion effect in the queue. The source that is the manager's master also passes its pace
 * and its pauses on to the engine's time scale. Effects are timed in unscaled time, so slowing the
 * game doesn't stretch them.
 */
namespace Korvelin.Core;

/// <summary>A time of its own that can stand still, run at another pace and change its pace smoothly.</summary>
public class TimeSource : SceneComponent
{
    public float maxDeltaTime = 1 / 12f;
    public float fixedDeltaTime = 0.02f;
    public Signal onPause = Signal.CreateVoid();
    public Signal onResume = Signal.CreateVoid();

    private readonly Queue<SloMoEffect> sloMoEffects = new();
    private double lastPauseTime;
    private double totalPauseTime;
    /// <summary>
    /// The real time of the last update without the pauses. Effects start and end on this scale.
    /// </summary>
    private double realTime;
    private double totalTime;
    private float deltaTime;
    /// <summary>
    /// Keeps its value during a pause, so that Resume can restore the pace.
    /// </summary>
    private float timeMultiplier = 1;
    private int pauseCounter;
    private bool lockPause;
    /// <summary>
    /// The pace before the queue began to play, to which StopSloMo returns.
    /// </summary>
    private float sloMoBeginTimeMult = 1;
    private double sloMoEndTime;
    private float sloMoEndTimeMult = 1;

    public float TotalTime => (float)totalTime;

    public float DeltaTime => IsPaused ? 0 : deltaTime;

    public float TimeMultiplier
    {
        get => IsPaused ? 0 : timeMultiplier;
        set
        {
            timeMultiplier = Math.Max(value, 0);
            if (IsMaster)
            {
                Application.Time.TimeScale = timeMultiplier;
                // At a standstill there are no fixed steps whose length could matter.
                if (timeMultiplier > 0)
                {
                    // Steps shrink with the pace, so their number per real second stays the same:
                    // at 0.5 a step of 0.02 becomes 0.01.
                    Application.Time.FixedDeltaTime = fixedDeltaTime * timeMultiplier;
                }
            }
        }
    }

    public bool IsPaused => pauseCounter > 0;

    public bool IsPlayingSloMo => sloMoEffects.Count > 0;

    public bool IsMaster => TimeManager.Instance?.MasterSource == this;

    /// <summary>Each pause needs a <see cref="Resume"/> of its own.</summary>
    public void Pause()
    {
        if (pauseCounter == 0 && !lockPause)
        {
            // The counter is still 0 while the handlers run. The lock lets a handler that calls
            // Pause only add to the count, without signalling again.
            lockPause = true;
            lastPauseTime = Application.Time.RealNow;
            if (IsMaster)
            {
                Application.Time.TimeScale = 0;
                TimeManager.Instance!.onGamePaused.Invoke();
            }

            onPause.Invoke();
            lockPause = false;
        }

        pauseCounter++;
    }

    public void Resume()
    {
        // Time goes on with the last of the nested pauses: after two calls of Pause, the first
        // Resume stops here.
        if (--pauseCounter != 0)
        {
            return;
        }

        // Paused at 10 and resumed at 14 adds 4, so at real time 15 the source's clock stands at
        // 11 and the pause leaves no jump.
        totalPauseTime += Application.Time.RealNow - lastPauseTime;
        if (IsMaster)
        {
            Application.Time.TimeScale = timeMultiplier;
            TimeManager.Instance!.onGameResumed.Invoke();
        }

        onResume.Invoke();
    }

    public void ResetTime()
    {
        // Moving lastPauseTime too means that a pause in progress counts only from here on. The
        // number of open pauses is kept.
        lastPauseTime = realTime = Application.Time.RealNow;
        totalPauseTime = totalTime = deltaTime = 0;
        TimeMultiplier = 1;
    }

    public void UpdateTime()
    {
        if (IsPaused)
        {
            return;
        }

        var now = Application.Time.RealNow - totalPauseTime;
        // The cap applies before the multiplier: a frame of 0.2 s at pace 0.5 gives 1/12 * 0.5,
        // about 0.042. What lies above the cap is lost to TotalTime, since realTime still moves on
        // by the whole frame.
        deltaTime = timeMultiplier * (float)Math.Min(maxDeltaTime, now - realTime);
        totalTime += deltaTime;
        realTime = now;
        if (timeMultiplier > 0)
        {
            AdvanceSloMo();
        }
    }

    /// <summary>Changes the pace at once, in place of what plays.</summary>
    public void PlaySloMo(float startTimeMultiplier, float endTimeMultiplier, float duration, Easing.EaseFunction easeFunction)
    {
        sloMoEffects.Clear();
        QueueSloMo(startTimeMultiplier, endTimeMultiplier, duration, easeFunction);
    }

    public void PlaySloMo(float endTimeMultiplier, float duration, Easing.EaseFunction? easeFunction = null) =>
        PlaySloMo(timeMultiplier, endTimeMultiplier, duration, easeFunction ?? Easing.EaseNone);

    /// <summary>Changes the pace once the effects before it are over.</summary>
    public void QueueSloMo(float startTimeMultiplier, float endTimeMultiplier, float duration, Easing.EaseFunction easeFunction)
    {
        // An idle queue starts at the last update. Otherwise the new effect starts where the one
        // before it is due to end.
        if (!IsPlayingSloMo)
        {
            sloMoBeginTimeMult = timeMultiplier;
            sloMoEndTime = realTime;
        }

        // Queued at 10 with durations 2 and 3, the effects start at 10 and 12, and sloMoEndTime
        // becomes 15.
        sloMoEffects.Enqueue(new(sloMoEndTime, duration, startTimeMultiplier, endTimeMultiplier - startTimeMultiplier, easeFunction));
        sloMoEndTime += duration;
        sloMoEndTimeMult = endTimeMultiplier;
    }

    /// <summary>
    /// Starts from the pace that the queue will end with, so that the effects join without a jump.
    /// </summary>
    public void QueueSloMo(float endTimeMultiplier, float duration, Easing.EaseFunction? easeFunction = null) =>
        QueueSloMo(IsPlayingSloMo ? sloMoEndTimeMult : timeMultiplier, endTimeMultiplier, duration, easeFunction ?? Easing.EaseNone);

    public void StopSloMo()
    {
        sloMoEffects.Clear();
        // Once the last effect has run its time, the pace it ended with stays.
        if (realTime < sloMoEndTime)
        {
            TimeMultiplier = sloMoBeginTimeMult;
        }
    }

    /// <summary>
    /// A disabled source stands still. Its first update afterwards sees the whole gap, but counts
    /// at most maxDeltaTime of it.
    /// </summary>
    protected override void OnEnable() => TimeManager.Instance?.AddSource(this);

    protected override void OnDisable() => TimeManager.Instance?.RemoveSource(this);

    private void AdvanceSloMo()
    {
        if (!sloMoEffects.TryPeek(out var effect))
        {
            return;
        }

        var time = (float)Math.Max(realTime - effect.StartTime, 0);
        if (time < effect.Duration)
        {
            TimeMultiplier = effect.EaseFunction(time, effect.Begin, effect.Delta, effect.Duration);
        }
        else
        {
            // Sets the exact end value, whatever the easing gave last. An effect of no duration
            // comes straight here, which spares EaseNone a division by zero.
            TimeMultiplier = effect.Begin + effect.Delta;
            sloMoEffects.Dequeue();
        }
    }

    private readonly record struct SloMoEffect(double StartTime, float Duration, float Begin, float Delta, Easing.EaseFunction EaseFunction);
}
