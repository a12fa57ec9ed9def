/*
 * Builds the list of lessons and runs through it when saves are loaded, when all lessons are to be
 * skipped, or when progress has made some needless. Begin lets each lesson subscribe to its
 * triggers in list order. When an event comes, the first lesson that wants to show sets the shared
 * isShowingFTUE flag, and those behind it then find themselves unwanted. The order of the items is
 * therefore behaviour, not just layout.
 */
namespace Rackmoor;

/// <summary>All lessons. Of several that could begin at one moment, the one that stands first here does.</summary>
public sealed class FTUETrackers : AssetCollection<FTUETracker>
{
    /// <summary>The game has started, or goes on with other saves: they tell what the player knows.</summary>
    public static void Begin()
    {
        // Each lesson subscribes within OnLoaded, so this loop carries the list order over to the
        // events. A repeated call is fine: InitTracker unsubscribes before it subscribes, and the
        // order comes out the same.
        foreach (var lesson in Instance.Items)
        {
            lesson.OnLoaded();
        }
    }

    /// <summary>For who wants to play undisturbed.</summary>
    public static void CompleteAll()
    {
        // MarkComplete does not ask whether the lesson was complete already and would raise
        // OnFTUECompletedEvent once more, so the finished ones are left out. The filter runs
        // lazily, just before each lesson's turn.
        foreach (var lesson in Instance.Items.Where(lesson => !lesson.IsComplete))
        {
            lesson.MarkComplete();
        }
    }

    /// <summary>The player has found out by himself what some would tell him.</summary>
    public static void CompleteOutdated()
    {
        // A plain level lesson is outdated once a level beyond its last one is unlocked: onLevels
        // = [4] completes when MaximumUnlockedLevelIndex is 5, not yet at 4. Lessons that keep the
        // base IsOutOfDate stay as they are.
        foreach (var lesson in Instance.Items)
        {
            lesson.CompleteIfOutOfDate();
        }
    }

    protected override IEnumerable<FTUETracker> CreateItems()
    {
        IScriptableEvent firstTurnReady = MatchVariables.Instance.onFirstTurnReady;
        // Just the forced undo lesson waits for this one, as its ShouldShowFTUE asks for a failed
        // shot and a currentTurn above 1.
        IScriptableEvent turnReady = TurnVariables.Instance.onTurnReady;
        // Six lessons share this event. OnTrigger keeps no queue for a lesson that finds another
        // one showing: it has to wait until a trigger comes again.
        IScriptableEvent onMap = MapVariables.Instance.onEnterMapAnimationsEnd;
        // Take each name from the matching property in FTUETracker, or Find will not reach the
        // item. Levels count from 0. Where no triggers are given here, this list ties the lesson
        // to no event.
        return
        [
            new FTUETutorialTracker { name = nameof(FTUETracker.FtueTutorialTracker), triggers = [MatchVariables.Instance.onMatchStart], popupState = StateIdentifier.FtueTutorialState, onLevels = [0] },
            new FTUEFirstTimeInSagamapTracker { name = nameof(FTUETracker.FtueFirstTimeInSagamapTracker), popupState = StateIdentifier.FtueFirstTimeOnSagamapState },
            new FTUELevelTracker
            {
                name = nameof(FTUETracker.FtueObjectivesHighlightTracker),
                triggers = [firstTurnReady],
                popupState = StateIdentifier.FtueHighlightObjectivesState,
                onLevels = [1],
            },
            new FTUEStarRoadReadyTracker { name = nameof(FTUETracker.FtueStarRoadReadyTracker), triggers = [onMap], popupState = StateIdentifier.FtueStarRoadReadyState },
            new FTUEStarRoadCollectTracker { name = nameof(FTUETracker.FtueStarRoadCollectTracker), popupState = StateIdentifier.FtueStarRoadCollectState },
            new FTUEStarRoadTracker { name = nameof(FTUETracker.FtueStarRoadTracker), triggers = [onMap], popupState = StateIdentifier.FtueStarRoadState, onLevels = [2] },
            new FTUETargetVariantTracker { name = nameof(FTUETracker.FtueVariantTrackerTarget), triggers = [firstTurnReady], popupState = StateIdentifier.FtueTargetState },
            new FTUEAimBoostTracker { name = nameof(FTUETracker.FtueAimBoostTracker), triggers = [firstTurnReady], popupState = StateIdentifier.FtueAimBoostState, onLevels = [4] },
            new FTUECueRoomEntryTracker { name = nameof(FTUETracker.FtueCueRoomEntryTracker), triggers = [onMap], popupState = StateIdentifier.FtueCueRoomEntryState, onLevels = [5] },
            new FTUECueRoomTracker { name = nameof(FTUETracker.FtueCueRoomTracker), triggers = [CuesService.Instance.onEnteredCueRoom], popupState = StateIdentifier.FtueCueRoomState, maxLevelToShow = 9 },
            new FTUESequenceVariantTracker { name = nameof(FTUETracker.FtueVariantTrackerSequence), triggers = [firstTurnReady], popupState = StateIdentifier.FtueSequenceState },
            new FTUEForcedUndoTracker { name = nameof(FTUETracker.FtueForcedUndoTracker), triggers = [turnReady], popupState = StateIdentifier.FtueForcedUndoState },
            new FTUERepositionTracker { name = nameof(FTUETracker.FtueRepositionTracker), triggers = [firstTurnReady], popupState = StateIdentifier.FtueRepositionState, onLevels = [6] },
            new FTUESpawnVariantTracker { name = nameof(FTUETracker.FtueVariantTrackerSpawn), triggers = [firstTurnReady], popupState = StateIdentifier.FtueSpawnState },
            new FTUEPickYourNameTracker { name = nameof(FTUETracker.FtuePickYourNameTracker), triggers = [onMap], popupState = StateIdentifier.FtuePickYourNameState },
            new FTUENotificationsTracker { name = nameof(FTUETracker.FtueNotificationsTracker), triggers = [onMap], popupState = StateIdentifier.FtueNotificationsState },
            new FTUETournamentsTracker { name = nameof(FTUETracker.FtueTournamentsTracker), triggers = [onMap], popupState = StateIdentifier.TournamentsIntroductionPopupState, maxUnlockedLevel = 12 },
            new FTUEPocketVariantTracker { name = nameof(FTUETracker.FtueVariantTrackerPocket), triggers = [firstTurnReady], popupState = StateIdentifier.FtuePocketState },
            new FTUECrownTracker { name = nameof(FTUETracker.FtueCrownTracker), triggers = [firstTurnReady], popupState = StateIdentifier.FtueCrownState },
        ];
    }
}
