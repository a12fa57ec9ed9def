/*
 * Runs one map sequence at a time from timelineData, which must be cached before PlaySequence and
 * is cleared by Settle at the end. PlaySequence sets up the pin and the jump, a routine puts the
 * levels back to their old look, and entering TimelineState starts the director. The director's
 * Played and Stopped events carry the rest: a click in between speeds it up, and the stop reports
 * the end and shows the final states.
 */
using System.Collections;

namespace Rackmoor;

/// <summary>Plays a sequence from its preparation to its end, and faster after a click.</summary>
public sealed partial class SagaMapAnimationsManager
{
    /// <summary>In seconds.</summary>
    private const float LongestWaitForPopup = 2;

    /// <summary>
    /// Covers the time from the request until the director's Played event, so that IsBusy has no
    /// gap. PlayLevelUnlockSequenceFromTourUnlockEnumerator sets it too, and it must be cleared
    /// again before PlaySequence, which would otherwise return at once.
    /// </summary>
    private bool isPreparing;

    public bool IsPlaying { get; private set; }

    private bool IsBusy => IsPlaying || isPreparing;

    public void PlaySequence(AnimationSequence sequence)
    {
        // A request during another sequence is dropped, not queued.
        if (IsBusy)
        {
            return;
        }

        isPreparing = true;
        playerPin.IsHoveringNextTourLauncher = timelineData.IsTourUnlock;
        playerPin.PositionAt(timelineData.FromPosition);
        if (sequence.JumpSettings is { } jump)
        {
            // A sound already set stays. The jump's playable reads these same settings, so the
            // places have to be in them before the timeline plays.
            jump.sound ??= AudioEvents.AvatarMove;
            (jump.From, jump.To) = (timelineData.FromPosition, timelineData.ToPosition);
        }

        StartRoutine(PrepareAndPlayTimelineEnumerator(sequence));
    }

    protected override void OnWake()
    {
        var receiver = GetComponent<SignalReceiver>()!;
        // Each signal bears its handler's method name, so renaming a method renames the signal it
        // answers to.
        receiver.On(nameof(OnTimelineAnimOnPlayerPinJump), OnTimelineAnimOnPlayerPinJump);
        receiver.On(nameof(OnTimelineAnimOnPlayerPinLand), OnTimelineAnimOnPlayerPinLand);
        receiver.On(nameof(OnTimelineAnimLevelShowWinStarAnimationEnd), OnTimelineAnimLevelShowWinStarAnimationEnd);
        receiver.On(nameof(OnTimelineAnimEngineStart), OnTimelineAnimEngineStart);
        receiver.On(nameof(OnTimelineAnimCelebrate), OnTimelineAnimCelebrate);
        timelineData.Initialize();
        (timelineData.PlayerPin, timelineData.SignalReceiver) = (playerPin, receiver);
    }

    protected override void OnEnable()
    {
        director.Played += OnPlayed;
        director.Stopped += OnStopped;
        this.Follow(MapVariables.Instance.onEnterMapAnimationsEnd, LeaveTimelineState);
        StateMachine.SubscribeToStateEntered(StateIdentifier.TimelineState, OnTimelineStateEntered);
    }

    protected override void OnDisable()
    {
        director.Played -= OnPlayed;
        director.Stopped -= OnStopped;
        StateMachine.UnsubscribeToStateEnter(StateIdentifier.TimelineState, OnTimelineStateEntered);

        // It may still wait for a crown.
        StateIdentifier.TimelineState.Dequeue();
        // Takes the click handler off when this is disabled in the middle of a sequence, since
        // OnStopped is no longer heard.
        StopSkipping();
    }

    private IEnumerator PrepareAndPlayTimelineEnumerator(AnimationSequence sequence)
    {
        yield return PrepareAnimationStateEnumerator();
        director.SetTimeline(sequence.Timeline!, timelineData);
        listeners.Value.BeforeAnimation?.Invoke(timelineData);
        // The director does not start here but in OnTimelineStateEntered, which comes later if the
        // state has to wait.
        StateIdentifier.TimelineState.Enter();
    }

    /// <summary>Shows everything as it was before the match.</summary>
    private IEnumerator PrepareAnimationStateEnumerator()
    {
        if (timelineData is { IsLastLevelImproved: true, FromLevel: { } improved })
        {
            // Takes the stars away for now; Settle gives the level its FromLevelCompleteState.
            improved.State = LevelLauncher.States.Star0;
        }

        if (timelineData is { IsLevelUnlock: true, ToLevel: { } opening })
        {
            opening.State = LevelLauncher.States.Locked;
            playerPin.SetCurrentLevelLauncher(timelineData.FromLevel);
        }

        yield return null;
        yield return null;
    }

    private void OnTimelineStateEntered(StateIdentifier state)
    {
        // Until now the player may have watched a crown come down.
        if (timelineData is { IsLevelUnlock: true, ToLevel: { } opening })
        {
            opening.State = LevelLauncher.States.Star0;
        }

        director.PlayFromBeginning();
    }

    private void OnPlayed(TrackPlayer player)
    {
        (IsPlaying, isPreparing) = (true, false);
        SkipInput.StartListening(tap: true);
        SkipInput.OnTriggeredEvent += OnSkip;
    }

    private void OnSkip()
    {
        // Comes off first, so that only the first click of a sequence counts.
        SkipInput.OnTriggeredEvent -= OnSkip;
        // At the default of 8, four remaining seconds pass in half a second.
        director.SetSpeed(animationSkippingSpeed);
        if (timelineData.ToLevel is { } goal)
        {
            // The timeline goes on at its pace, the pin is there already.
            director.BindTrack(SagaMapTimelineData.TrackName.LevelJump, null);
            playerPin.PositionAt(goal);
            if (timelineData.IsCityUnlock)
            {
                fogOfWarController.CleanCityFog();
                fogOfWarController.SkipUnlockAnimation();
            }
        }
    }

    private void StopSkipping()
    {
        SkipInput.OnTriggeredEvent -= OnSkip;
        SkipInput.StopListening();
    }

    /// <summary>
    /// Settle has to come last: it clears timelineData, from which the steps before it take
    /// IsCityUnlock, OnComplete and what AfterAnimation passes on.
    /// </summary>
    private void OnStopped(TrackPlayer player)
    {
        StopSkipping();
        IsPlaying = false;
        if (timelineData.IsCityUnlock)
        {
            StartRoutine(WaitForCityPopup());
        }
        else
        {
            inputBlocker.IsActive = false;
        }

        timelineData.OnComplete?.Invoke();
        LeaveTimelineState();
        Settle();
    }

    /// <summary>The map takes no clicks until then.</summary>
    private IEnumerator WaitForCityPopup()
    {
        // Gives up after LongestWaitForPopup, so that the map is freed even when no popup opens.
        var start = Application.Time.Now;
        while (!StateIdentifier.CityUnlockPrizePopupState.IsOpen() && Application.Time.Now - start < LongestWaitForPopup)
        {
            yield return null;
        }

        inputBlocker.IsActive = false;
    }

    private void LeaveTimelineState()
    {
        // Both OnStopped and onEnterMapAnimationsEnd lead here; once the state is closed, a second
        // call does not raise AfterAnimation again.
        if (StateIdentifier.TimelineState.IsOpen())
        {
            listeners.Value.AfterAnimation?.Invoke(timelineData);
            StateIdentifier.TimelineState.Exit();
        }
    }

    /// <summary>Shows everything as it is from now on.</summary>
    private void Settle()
    {
        if (timelineData.HasDestination)
        {
            playerPin.PlayFloatingLoopAnimation();
        }

        if (timelineData is { FromLevel: { } left, Stars.FromLevelCompleteState: not LevelLauncher.States.None and var state })
        {
            left.State = state;
        }

        if (timelineData.ToLevel is { } reached)
        {
            playerPin.SetCurrentLevelLauncher(reached);
            // A level just opened goes from Star0 to pulsing; any other is given its own state
            // back.
            reached.State = timelineData.IsLevelUnlock ? LevelLauncher.States.Star0Pulsing : reached.State;
        }

        // A city's record goes when its prize is paid, that of a tour when the player has flown on.
        if (timelineData is { IsLevelUnlock: true, IsCityUnlock: false, HasNextLevel: true })
        {
            UnlockingLevel.ClearUnlockingLevel();
        }

        timelineData.Clear();
    }
}
