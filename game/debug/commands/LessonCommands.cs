using System.Collections;

namespace Rackmoor;

/// <summary>Lets the player have a lesson once more, and takes him to where it begins.</summary>
public abstract class LessonCommand : Command
{
    public required Func<FTUEPopupTracker> lesson;
}

/// <summary>One in a match. Its gift comes again, too.</summary>
public class BeginLessonCommand : LessonCommand
{
    /// <summary>Counts from 1.</summary>
    public required int level;

    /// <summary>Null leaves the player those that he has.</summary>
    public bool? hasNewControls;

    public override void Execute()
    {
        // Another lesson could come first.
        FTUETrackers.CompleteAll();
        lesson().Gift?.TakeBack();
        lesson().MarkIncomplete();
        if (hasNewControls is { } isNew)
        {
            var options = PlayerDataService.Instance.PlayerData.Options;
            options.SetControlsTypeSetByUser(true);
            options.SetNewControlsSetByUser(isNew);
        }

        new JumpToLevelCommand(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(level - 1)!).Execute();
    }
}

/// <summary>The level's crown is to be had again.</summary>
public sealed class BeginCrownLessonCommand : BeginLessonCommand
{
    public override void Execute()
    {
        CrownsService.Instance.GiveBack(level - 1);
        base.Execute();
    }
}

/// <summary>One on the map, or behind one of its buttons: a match has just been won.</summary>
public class BeginMapLessonCommand : LessonCommand
{
    /// <summary>The one that the player would play next. Counts from 1.</summary>
    public required int level;

    /// <summary>Opens by itself.</summary>
    public Func<StateIdentifier>? screen;

    public override void Execute()
    {
        FTUETrackers.CompleteAll();
        PlayerDataService.Instance.PlayerData.MetaGame.StarRoadData.Clear();
        lesson().MarkIncomplete();
        new WatchSequenceCommand { level = _ => level - 2, isNewest = true }.Execute();
        if (screen is not null)
        {
            ResumableSurrogate.StartResumable(OpenScreen());
        }
    }

    private IEnumerator OpenScreen()
    {
        var before = SagaMapService.Instance.SagaMapInstance;
        while (SagaMapService.Instance.SagaMapInstance is not { IsMapLoaded: true, IsBusy: false } map || map == before || BlackOverlayService.Instance.IsBlockingInput)
        {
            yield return null;
        }

        // As for a player: the next level's card comes first.
        yield return new WaitForSeconds(1);
        screen!().Enter();
    }
}

/// <summary>As if the player had got his first gift the day before, and not been asked yet.</summary>
public sealed class AskForRemindersCommand : BeginMapLessonCommand
{
    public override void Execute()
    {
        var (player, yesterday) = (PlayerDataService.Instance.PlayerData, Application.Clock.GetUtcNow().UtcDateTime.AddDays(-1));
        PoolLocalNotifications.SetRequestedNotificationPermissions(null);
        player.Profile.SetFirstPlayedSessionDate(yesterday);
        if (!player.MetaGame.HasLastDailyBonusDateTime)
        {
            player.MetaGame.SetLastDisplayedDailyBonus(yesterday);
        }

        base.Execute();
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
