using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The first match for a crown: a banner calls the player to it, and the coach says when the try begins.</summary>
public sealed class CrownLessonScene : LessonScene
{
    protected override FTUEPopupTracker Lesson => FTUETracker.FtueCrownTracker;

    protected override int Level => 9;

    protected override void Build()
    {
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(Level - 1);
        base.Build();
        Until("the banner is there", () => Popup is { CurrentStepIndex: 1 });
        Do("go on", () => Popup!.NextStep());
        Until("the banner leaves", () => UIMark.Find(UITag.CrownReminderNotification) is null);
    }
}

/// <summary>The same, later on: only the banner comes.</summary>
public sealed class CrownBannerScene : TestScene
{
    protected override void Build()
    {
        LoadGame();
        Do("begin level 12", () =>
        {
            PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(11);
            WholeLevel.Open(12);
        });
        Until("the banner comes", () => UIMark.Find(UITag.CrownReminderNotification)?.Node.FindChild("Plate") is { IsActive: true });
        Until("it leaves by itself", () => UIMark.Find(UITag.CrownReminderNotification) is null);
    }
}
