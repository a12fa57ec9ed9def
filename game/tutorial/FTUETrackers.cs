namespace Rackmoor;

/// <summary>All lessons. Of several that could begin at one moment, the one that stands first here does.</summary>
public sealed class FTUETrackers : AssetCollection<FTUETracker>
{
    /// <summary>For who wants to play undisturbed.</summary>
    public static void CompleteAll()
    {
        foreach (var lesson in Instance.Items.Where(lesson => !lesson.IsComplete))
        {
            lesson.MarkComplete();
        }
    }

    protected override IEnumerable<FTUETracker> CreateItems()
    {
        IScriptableEvent matchPrepared = MatchVariables.Instance.onMatchPrepared;
        IScriptableEvent turnPrepared = TurnVariables.Instance.onTurnPrepared;
        return
        [
            new FTUELevelTracker
            {
                name = nameof(FTUETracker.FtueObjectivesHighlightTracker),
                triggers = [matchPrepared],
                popupState = StateIdentifier.FtueHighlightObjectivesState,
                onLevels = [1],
            },
            new FTUETargetVariantTracker { name = nameof(FTUETracker.FtueVariantTrackerTarget), triggers = [matchPrepared], popupState = StateIdentifier.FtueTargetState },
            new FTUEAimBoostTracker { name = nameof(FTUETracker.FtueAimBoostTracker), triggers = [matchPrepared], popupState = StateIdentifier.FtueAimBoostState, onLevels = [4] },
            new FTUESequenceVariantTracker { name = nameof(FTUETracker.FtueVariantTrackerSequence), triggers = [matchPrepared], popupState = StateIdentifier.FtueSequenceState },
            new FTUEForcedUndoTracker { name = nameof(FTUETracker.FtueForcedUndoTracker), triggers = [turnPrepared], popupState = StateIdentifier.FtueForcedUndoState },
            new FTUERepositionTracker { name = nameof(FTUETracker.FtueRepositionTracker), triggers = [matchPrepared], popupState = StateIdentifier.FtueRepositionState, onLevels = [6] },
            new FTUESpawnVariantTracker { name = nameof(FTUETracker.FtueVariantTrackerSpawn), triggers = [matchPrepared], popupState = StateIdentifier.FtueSpawnState },
            new FTUEPocketVariantTracker { name = nameof(FTUETracker.FtueVariantTrackerPocket), triggers = [matchPrepared], popupState = StateIdentifier.FtuePocketState },
        ];
    }
}
