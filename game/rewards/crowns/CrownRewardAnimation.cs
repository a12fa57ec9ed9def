/*
 * Plays the scene of a newly won crown on the map and holds a state open meanwhile.
 * OnBeforeAnimation picks the level and enters the state; entering it starts the timeline, whose
 * signals call ShowCrown and, at the end, OnCompleteAnimation. That one hides the screen, lets the
 * level's ring close and leaves the state. The timeline must have been bound in OnWake before.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Shows on the map that a level's crown was won: before all else that the match has brought.</summary>
public sealed class CrownRewardAnimation : SceneComponent
{
    public required Ribbon ribbon;
    public required Label levelNumberText;

    /// <summary>Seen only while the state is open.</summary>
    public required SceneNode screen;
    public required CrownFlight flight;

    private CrownGUI? crownGUI;

    private static StateIdentifier State => StateIdentifier.CrownRewardAnimationState;

    private static CrownsService Crowns => CrownsService.Instance;

    private TrackPlayer Director => GetComponent<TrackPlayer>()!;

    /// <summary>The crown has reached its level.</summary>
    public void OnCompleteAnimation()
    {
        SkipInput.StopListening();
        screen.IsActive = false;
        crownGUI?.PlayPiecesEarnedAnimation();
        AudioEvents.CrownRewardAudioEvent.Pause();
        State.Exit();
    }

    protected override void OnWake()
    {
        var receiver = GetComponent<SignalReceiver>()!;
        receiver.On(nameof(OnCompleteAnimation), OnCompleteAnimation);
        receiver.On(CrownRewardTimeline.Begin, ShowCrown);
        CrownRewardTimeline.Bind(Director, screen, receiver);
    }

    protected override void OnEnable()
    {
        SagaMapAnimationsManager.OnBeforeAnimation += OnBeforeAnimation;
        StateMachine.SubscribeToStateEntered(State, OnStateEntered);
    }

    protected override void OnDisable()
    {
        SagaMapAnimationsManager.OnBeforeAnimation -= OnBeforeAnimation;
        StateMachine.UnsubscribeToStateEnter(State, OnStateEntered);
    }

    private void OnBeforeAnimation(SagaMapTimelineData sequence)
    {
        if (!Crowns.EarnedCrown || sequence.FromLevel is not { } level || DevelopmentSettings.NeverShowCrownAnimation)
        {
            return;
        }

        // LevelNumber is one below the number shown: 4 appears as 5.
        levelNumberText.Text = $"{level.LevelNumber + 1}";
        crownGUI = level.GetComponent<CrownGUI>()!;
        // The flight aims at the crown on the level's button. Hiding that crown below leaves its
        // node in place, so it still serves as the goal.
        flight.Goal = crownGUI.Front;
        // When the full scene is not due, the button keeps its crown and the state is entered all
        // the same: the timeline leaps to its end, and the ring closes at once.
        if (Crowns.WillTriggerCrownRewardAnimation)
        {
            crownGUI.PlayPiecesHideAnimation();
        }

        State.Enter();
    }

    private void OnStateEntered(StateIdentifier state)
    {
        // Listening starts before the timeline, which looks for a skip from 0.01 seconds on.
        // OnCompleteAnimation ends it.
        SkipInput.StartListening(tap: true);
        Director.PlayFromBeginning();
    }

    /// <summary>Those of the first levels never come so far.</summary>
    private void ShowCrown()
    {
        ribbon.SetTitleAndSubtitle(LocalizationKeys.SAGAMAP_CROWNREWARD_TITLE.Localize(), LocalizationKeys.SAGAMAP_CROWNREWARD_SUBTITLE.Localize());
        screen.IsActive = true;
        AudioEvents.CrownRewardAudioEvent.Trigger();
    }
}
