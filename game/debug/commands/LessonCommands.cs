namespace Rackmoor;

/// <summary>Lets the player have a lesson and its gift once more, and takes him to where it begins.</summary>
public sealed class BeginLessonCommand : Command
{
    public required Func<FTUEPopupTracker> lesson;

    /// <summary>Counts from 1.</summary>
    public required int level;

    public override void Execute()
    {
        // Another lesson could come first.
        FTUETrackers.CompleteAll();
        lesson().Gift?.TakeBack();
        lesson().MarkIncomplete();
        new JumpToLevelCommand(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(level - 1)!).Execute();
    }
}

public sealed class SetAllLessonsCommand : Command
{
    public bool areComplete;

    public override void Execute()
    {
        if (areComplete)
        {
            FTUETrackers.CompleteAll();
            return;
        }

        foreach (var lesson in FTUETracker.Values.Items)
        {
            lesson.MarkIncomplete();
        }
    }
}
