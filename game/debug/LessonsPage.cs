namespace Rackmoor;

/// <summary>The page for the lessons: each to have once more, where it begins.</summary>
internal static class LessonsPage
{
    public static CommandNode Create() => new()
    {
        description = "Lessons",
        commands =
        [
            Begin("The goal", () => FTUETracker.FtueObjectivesHighlightTracker, 2),
            Begin("Marked balls", () => FTUETracker.FtueVariantTrackerTarget, 3),
            Begin("Aim boost", () => FTUETracker.FtueAimBoostTracker, 5),
            Begin("In order", () => FTUETracker.FtueVariantTrackerSequence, 6),
            Begin("Undo, after a miss", () => FTUETracker.FtueForcedUndoTracker, 6),
            Begin("White ball", () => FTUETracker.FtueRepositionTracker, 7),
            Begin("Late balls", () => FTUETracker.FtueVariantTrackerSpawn, 8),
            Begin("Lit pocket", () => FTUETracker.FtueVariantTrackerPocket, 11),
            new SetAllLessonsCommand { name = "All complete", areComplete = true },
            new SetAllLessonsCommand { name = "None" },
        ],
    };

    /// <param name="name">Of the lesson.</param>
    /// <param name="lesson">Looked up when the command is run.</param>
    /// <param name="level">As the player reads it.</param>
    private static BeginLessonCommand Begin(string name, Func<FTUEPopupTracker> lesson, int level) => new() { name = name, lesson = lesson, level = level };
}
