namespace Rackmoor;

/// <summary>The page for the lessons: each to have once more, where it begins.</summary>
public static class LessonsPage
{
    public static CommandNode Create() => new()
    {
        description = "Lessons",
        commands =
        [
            Begin("The first shot, classic controls", () => FTUETracker.FtueTutorialTracker, 1, hasNewControls: false),
            Begin("The first shot, new controls", () => FTUETracker.FtueTutorialTracker, 1, hasNewControls: true),
            BeginOnMap("The map", () => FTUETracker.FtueFirstTimeInSagamapTracker, 2),
            Begin("The goal", () => FTUETracker.FtueObjectivesHighlightTracker, 2),
            BeginOnMap("First prize", () => FTUETracker.FtueStarRoadReadyTracker, 4),
            BeginOnMap("First prize, to collect", () => FTUETracker.FtueStarRoadCollectTracker, 4, () => StateIdentifier.StarRoadState),
            BeginOnMap("Star road", () => FTUETracker.FtueStarRoadTracker, 3),
            Begin("Marked balls", () => FTUETracker.FtueVariantTrackerTarget, 3),
            Begin("Aim boost", () => FTUETracker.FtueAimBoostTracker, 5),
            BeginOnMap("Cue button", () => FTUETracker.FtueCueRoomEntryTracker, 6),
            BeginOnMap("Cue room", () => FTUETracker.FtueCueRoomTracker, 6, () => StateIdentifier.CueRoomState),
            Begin("In order", () => FTUETracker.FtueVariantTrackerSequence, 6),
            Begin("Undo, after a miss", () => FTUETracker.FtueForcedUndoTracker, 6),
            Begin("White ball", () => FTUETracker.FtueRepositionTracker, 7),
            Begin("Late balls", () => FTUETracker.FtueVariantTrackerSpawn, 8),
            new BeginCrownLessonCommand { name = "Crown", lesson = () => FTUETracker.FtueCrownTracker, level = 9 },
            BeginOnMap("Name", () => FTUETracker.FtuePickYourNameTracker, 10),
            new AskForRemindersCommand { name = "Reminders", lesson = () => FTUETracker.FtueNotificationsTracker, level = 4 },
            Begin("Lit pocket", () => FTUETracker.FtueVariantTrackerPocket, 11),
            BeginOnMap("Tournaments", () => FTUETracker.FtueTournamentsTracker, 13),
            new SetAllLessonsCommand { name = "All complete", areComplete = true },
            new SetAllLessonsCommand { name = "None" },
        ],
    };

    /// <param name="name">Of the lesson.</param>
    /// <param name="lesson">Looked up when the command is run.</param>
    /// <param name="level">As the player reads it.</param>
    /// <param name="hasNewControls">For a lesson that teaches them.</param>
    private static BeginLessonCommand Begin(string name, Func<FTUEPopupTracker> lesson, int level, bool? hasNewControls = null) =>
        new() { name = name, lesson = lesson, level = level, hasNewControls = hasNewControls };

    /// <param name="name">Of the lesson.</param>
    /// <param name="lesson">Looked up when the command is run.</param>
    /// <param name="level">The one that the player would play next, as he reads it.</param>
    /// <param name="screen">Has the lesson.</param>
    private static BeginMapLessonCommand BeginOnMap(string name, Func<FTUEPopupTracker> lesson, int level, Func<StateIdentifier>? screen = null) =>
        new() { name = name, lesson = lesson, level = level, screen = screen };
}
