/*
 * Opens a match at the level that brings a lesson and waits for the lesson's first step.
 * LessonScene does this for its subclasses, which supply the tracker and the level; those that go
 * further call base.Build first and then add their own steps. UndoLessonScene has its own Build,
 * because its lesson comes only after a missed shot and not at the start of the match.
 */
namespace Rackmoor.Scenes;

/// <summary>A lesson in the first match that has it.</summary>
public abstract class LessonScene : TestScene
{
    protected abstract FTUEPopupTracker Lesson { get; }

    /// <summary>As the player reads it.</summary>
    protected abstract int Level { get; }

    /// <summary>
    /// Looked up anew on each read and null while there is no such popup; the waits use patterns
    /// that are simply false on null.
    /// </summary>
    protected FTUEPopup? Popup => Rackmoor.Popup.GetInstance<FTUEPopup>(Lesson.popupState);

    protected override void Build()
    {
        LoadGame();
        Do("begin the match", () =>
        {
            // The tracker is reset before the level opens, so that the lesson still counts as due
            // when the match begins.
            Lesson.MarkIncomplete();
            // GetLevel takes a number one lower than WholeLevel.Open: for level 2 the calls are
            // GetLevel(1) and Open(2).
            JumpToLevelCommand.MoveTo(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(Level - 1)!);
            WholeLevel.Open(Level);
        });
        Until("the lesson begins", () => Popup is { CurrentStepIndex: 0 });
    }
}

public sealed class GoalLessonScene : LessonScene
{
    protected override FTUEPopupTracker Lesson => FTUETracker.FtueObjectivesHighlightTracker;

    protected override int Level => 2;

    protected override void Build()
    {
        base.Build();
        Do("go on", () => Popup!.NextStep());
        Until("it speaks of the shots", () => Popup is { CurrentStepIndex: 1 });
    }
}

/// <summary>
/// Adds no steps of its own, so it is done once step 0 of the lesson is there.
/// </summary>
public sealed class MarkedBallsLessonScene : LessonScene
{
    protected override FTUEPopupTracker Lesson => FTUETracker.FtueVariantTrackerTarget;

    protected override int Level => 3;
}

public sealed class OrderLessonScene : LessonScene
{
    protected override FTUEPopupTracker Lesson => FTUETracker.FtueVariantTrackerSequence;

    protected override int Level => 6;
}

public sealed class LateBallsLessonScene : LessonScene
{
    protected override FTUEPopupTracker Lesson => FTUETracker.FtueVariantTrackerSpawn;

    protected override int Level => 8;
}

public sealed class LitPocketLessonScene : LessonScene
{
    protected override FTUEPopupTracker Lesson => FTUETracker.FtueVariantTrackerPocket;

    protected override int Level => 11;
}

public sealed class AimBoostLessonScene : LessonScene
{
    protected override FTUEPopupTracker Lesson => FTUETracker.FtueAimBoostTracker;

    protected override int Level => 5;
}

public sealed class MoveBallLessonScene : LessonScene
{
    protected override FTUEPopupTracker Lesson => FTUETracker.FtueRepositionTracker;

    protected override int Level => 7;

    protected override void Build()
    {
        base.Build();
        Do("go on", () => Popup!.NextStep());
        Until("it shows the button", () => Popup is { CurrentStepIndex: 1 });
        Do("press it", () => Popup!.NextStep());
        // The last step is judged by the shared variable that the booster sets, not by the popup's
        // index.
        Until("the white ball can be moved", () => BoosterVariables.Instance.isMoveCueBallActive.Value);
    }
}

/// <summary>It begins with a miss.</summary>
public sealed class UndoLessonScene : TestScene
{
    private static FTUEForcedUndoTracker Lesson => FTUETracker.FtueForcedUndoTracker;

    private static Match Match => GameplayService.Instance.CurrentMatch!;

    protected override void Build()
    {
        LoadGame();
        Do("begin the match", () =>
        {
            JumpToLevelCommand.MoveTo(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(6)!);
            WholeLevel.Open(7);
        });
        Until("the first turn begins", () => Match.IsReadyToPlay);
        Do("miss", () =>
        {
            // The tracker is reset only now, in the first turn, right before the miss that is to
            // set the lesson off.
            Lesson.MarkIncomplete();
            // The shot goes straight to the match without the cue, so the call that comes before a
            // shot is made by hand.
            Match.OnBeforeTakeShot();
            Match.TakeShot(new(0, 1), default, 0.1f);
        });
        Until("the lesson begins", () => Popup.GetInstance<FTUEPopup>(Lesson.popupState) is { CurrentStepIndex: 0 });
        Do("go on", () => Popup.GetInstance<FTUEPopup>(Lesson.popupState)!.NextStep());
        // The lesson's end is not enough: the match must also be ready for a new shot.
        Until("the shot is taken back", () => Lesson.IsComplete && Match.IsReadyToPlay);
    }
}
