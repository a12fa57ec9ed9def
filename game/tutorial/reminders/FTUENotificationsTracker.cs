using Korvelin.Rackmoor.TimeManagement;

namespace Rackmoor;

/// <summary>Asks a player who has come back, and has just got his gift, whether he wants to be reminded of the next one.</summary>
public sealed class FTUENotificationsTracker : FTUEPopupTracker
{
    private readonly IReadOnlyVariable<bool> isSetupValid = NotificationVariables.Instance.isSetupValid;

    /// <summary>He has found the switch in the settings.</summary>
    protected override bool IsOutOfDate => PoolLocalNotifications.HasNotificationPermissions is not null;

    public override bool ShouldShowFTUE() => isSetupValid.Value
        && !IsOutOfDate
        && StateIdentifier.SagaMapState.IsOpen()
        && PlayerDataService.Instance.PlayerData.MetaGame.HasLastDailyBonusDateTime
        && TimeService.Instance.GetCurrentTime().UtcNow.Date > Profile.FirstPlayedSession.Date;

    protected override void InitTracker()
    {
        base.InitTracker();
        isSetupValid.OnValueChanged += OnSetupChecked;
        StateMachine.SubscribeToStateExit(StateIdentifier.ConsecutiveRewardState, OnGiftCollected);
        StateMachine.SubscribeToStateExit(StateIdentifier.SevenDayLoginRewardsState, OnGiftCollected);
    }

    protected override void UnregisterTrackers()
    {
        base.UnregisterTrackers();
        isSetupValid.OnValueChanged -= OnSetupChecked;
        StateMachine.UnsubscribeToStateExit(StateIdentifier.ConsecutiveRewardState, OnGiftCollected);
        StateMachine.UnsubscribeToStateExit(StateIdentifier.SevenDayLoginRewardsState, OnGiftCollected);
    }

    private void OnSetupChecked(bool isValid) => OnTrigger();

    private void OnGiftCollected(StateIdentifier screen) => OnTrigger();
}
