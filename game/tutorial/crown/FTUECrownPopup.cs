using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Lets the banner slide in that calls the player to a crown, and explains it. It stays as long as the lesson.</summary>
public sealed class FTUECrownPopup : FTUEPopup
{
    private readonly CrownReminderNotification? crownReminderNotification = UIMark.GetComponentInTag<CrownReminderNotification>(UITag.CrownReminderNotification);

    public static SceneNode Compose() => LessonLook.Compose(
        new FTUECrownPopup { tracker = FTUETracker.FtueCrownTracker },
        StateIdentifier.FtueCrownState,
        LessonLook.CreateBrightStep(new()),
        LessonLook.CreateStep(new(), LocalizationKeys.FTUE_CROWN_LABEL, CoachPose.Tip, UITag.CrownReminderNotification, hasHand: false));

    public override void ShowStep(int index)
    {
        base.ShowStep(index);
        if (index == 0 && crownReminderNotification is { } banner)
        {
            banner.onCrownNotificationOpened.OnTriggered += OnReminderNotificationOpened;
            banner.Open();
            banner.StopDurationTimer();
        }
    }

    public override void ClosePopup(Action? endAction, float duration)
    {
        base.ClosePopup(endAction, duration);
        if (crownReminderNotification.Exists())
        {
            crownReminderNotification.onCrownNotificationOpened.OnTriggered -= OnReminderNotificationOpened;
            crownReminderNotification.Close();
        }
    }

    private void OnReminderNotificationOpened()
    {
        crownReminderNotification!.onCrownNotificationOpened.OnTriggered -= OnReminderNotificationOpened;
        NextStep();
    }
}
