/*
 * Opens the saga map for a player at a chosen level, with a single lesson still to come, and walks
 * through that lesson. MapLessonScene writes the profile and the trackers first and enters the map
 * nodes last, so the map starts from finished data. Subclasses supply tracker, level and stars,
 * call base.Build, and then go on with WaitForStep and GoOn. Two of them lead to a second lesson,
 * whose tracker they must reset themselves before the player sets it off.
 */
using System.Numerics;
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>A lesson on the map, or behind one of its buttons.</summary>
public abstract class MapLessonScene : TestScene
{
    protected abstract FTUEPopupTracker Lesson { get; }

    /// <summary>The one that the player would play next, as he reads it.</summary>
    protected abstract int Level { get; }

    protected virtual int Stars => 0;

    protected FTUEPopup? Popup => Rackmoor.Popup.GetInstance<FTUEPopup>(Lesson.popupState);

    protected override void Build()
    {
        LoadGame();
        Do("open the map", () =>
        {
            var profile = PlayerDataService.Instance.PlayerData.Profile;
            // The stored numbers are one lower than what the player reads: with Level 2 both
            // become 1.
            profile.SetMaximumUnlockedLevel(Level - 1);
            profile.SetCurrentLevelNumber(Level - 1);
            profile.SetTotalStars(Stars);
            // The order matters: all lessons are completed so that none gets in the way, then this
            // one is opened again. The other way round nothing would be left to show.
            FTUETrackers.CompleteAll();
            Lesson.MarkIncomplete();
            foreach (var node in SagaMapScene.Compose())
            {
                node.Enter();
            }
        });
    }

    protected void WaitForStep(int step) => Until($"step {step} shows", () => Popup?.CurrentStepIndex == step && Popup.steps[step].GetComponent<CanvasGroup>()!.Alpha == 1);

    /// <summary>
    /// The step is the one expected after the click, not the one that is left.
    /// </summary>
    protected void GoOn(int step)
    {
        Do("go on", () => Popup!.NextStep());
        WaitForStep(step);
    }
}

public sealed class FirstMapLessonScene : MapLessonScene
{
    protected override FTUEPopupTracker Lesson => FTUETracker.FtueFirstTimeInSagamapTracker;

    protected override int Level => 2;

    protected override void Build()
    {
        base.Build();
        // No GoOn comes before this wait, so the lesson has to get to step 1 without the player.
        WaitForStep(1);
        GoOn(2);
        Do("take the gift", () => Popup!.steps[2].GetComponent<FTUEWelcomePackPopupStep>()!.ClaimPrizes());
        Until("it is his", () => Lesson.IsComplete);
    }
}

public sealed class FirstPrizeLessonScene : MapLessonScene
{
    protected override FTUEPopupTracker Lesson => FTUETracker.FtueStarRoadReadyTracker;

    protected override int Level => 4;

    protected override int Stars => 7;

    protected override void Build()
    {
        base.Build();
        WaitForStep(0);
        Do("go on", () =>
        {
            // CompleteAll has closed this tracker too; it is reset before the click that opens the
            // road, or the next lesson would not be due.
            FTUETracker.FtueStarRoadCollectTracker.MarkIncomplete();
            Popup!.NextStep();
        });
        Until("the road opens, and the next lesson", () => Rackmoor.Popup.IsOpen(StateIdentifier.FtueStarRoadCollectState));
    }
}

public sealed class StarRoadLessonScene : MapLessonScene
{
    protected override FTUEPopupTracker Lesson => FTUETracker.FtueStarRoadTracker;

    protected override int Level => 3;

    protected override int Stars => 4;

    protected override void Build()
    {
        base.Build();
        WaitForStep(0);
    }
}

public sealed class CueRoomLessonScene : MapLessonScene
{
    protected override FTUEPopupTracker Lesson => FTUETracker.FtueCueRoomEntryTracker;

    protected override int Level => 6;

    protected override int Stars => 11;

    protected override void Build()
    {
        var room = FTUETracker.FtueCueRoomTracker;
        base.Build();
        Until("the button waits", () => Popup is { CurrentStepIndex: 0 } && UIMark.GetComponentInTag<Button>(UITag.CueRoomEntry)!.IsOperable);
        Do("click the button", () =>
        {
            room.MarkIncomplete();
            Player.Click(UIMark.Find(UITag.CueRoomEntry)!.Node);
        });
        for (var step = 0; step < 3; step++)
        {
            // The loop variable is shared by all the lambdas, so each round needs its own copy; a
            // step run after the loop would otherwise read 3.
            var number = step;
            Until($"step {number} in the room", () => Rackmoor.Popup.GetInstance<FTUEPopup>(room.popupState)?.CurrentStepIndex == number);
            Until("he hides nothing of what he speaks of", () => !HidesSubject(Rackmoor.Popup.GetInstance<FTUEPopup>(room.popupState)!.Node.GetComponentInChildren<Coach>()!));
            Do("go on", () => Rackmoor.Popup.GetInstance<FTUEPopup>(room.popupState)!.NextStep());
        }

        Until("he knows it", () => room.IsComplete);
    }

    /// <summary>
    /// Needs a coach with a subject and a mark in the scene that bears its tag; the two places are
    /// compared in world coordinates because the nodes have different parents.
    /// </summary>
    private static bool HidesSubject(Coach coach) => GetPlace(coach.bubble.Node.Rect).Overlaps(GetPlace((RectTransform)UIMark.Find(coach.subject!.Value)!));

    private static Rect GetPlace(RectTransform rect)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rect.GetWorldCorners(corners);
        // Corners 0 and 2 lie opposite each other, which is enough to describe a rect that is not
        // rotated.
        return Rect.Between(new(corners[0].X, corners[0].Y), new(corners[2].X, corners[2].Y));
    }
}

public sealed class NameLessonScene : MapLessonScene
{
    protected override FTUEPopupTracker Lesson => FTUETracker.FtuePickYourNameTracker;

    protected override int Level => 10;

    protected override void Build()
    {
        base.Build();
        WaitForStep(0);
        // Typed letters need a field that takes them, so the typing waits until one is being
        // edited.
        Until("the field waits", () => Application.Scenes.FindAll<TextField>().Any(field => field.IsEditing));
        Do("type a name", () => Player.Type("Foxtrot"));
        Do("press Enter", () => Player.Tap(KeyCode.Return));
        WaitForStep(1);
        Until("he is greeted", () => Lesson.IsComplete);
    }
}
