using Korvelin.Localization;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Notifications;

/// <summary>Whether the player wants to be reminded: he is asked on the map, once.</summary>
public sealed class ReminderQuestionTests : IDisposable
{
    private readonly DeskList desk = new();
    private readonly HeadlessGame game;

    public ReminderQuestionTests()
    {
        game = new(notes: desk);
        Start();
    }

    private static StateIdentifier Question => StateIdentifier.FtueNotificationsState;

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhoHasComeBackForHisGiftIsAskedAndEscIsANo()
    {
        Assert.False(IsAsked());
        Player.MetaGame.SetLastDisplayedDailyBonus(Application.Clock.GetUtcNow().UtcDateTime);
        Assert.False(IsAsked());
        Player.Profile.SetFirstPlayedSessionDate(Player.Profile.FirstPlayedSession.AddDays(-1));
        Assert.True(IsAsked());
        Rackmoor.Scenes.Player.Tap(KeyCode.Escape);
        game.StepUntil(() => !Question.IsOpen());
        Assert.False(PoolLocalNotifications.HasNotificationPermissions);

        game.Close();
        Start();
        Assert.False(IsAsked());
        Assert.False(PoolLocalNotifications.HasNotificationPermissions);
    }

    [Fact]
    public void EscWhileTheQuestionFadesTakesNoYesBack()
    {
        Player.MetaGame.SetLastDisplayedDailyBonus(Application.Clock.GetUtcNow().UtcDateTime);
        Player.Profile.SetFirstPlayedSessionDate(Player.Profile.FirstPlayedSession.AddDays(-1));
        Assert.True(IsAsked());
        Rackmoor.Scenes.Player.Click(TestVideos.FindButton(Question, LocalizationKeys.FTUE_NOTIFICATIONS_BUTTON.Localize())!.Node);
        game.Step(2);
        Rackmoor.Scenes.Player.Tap(KeyCode.Escape);
        game.StepUntil(() => !Question.IsOpen());
        Assert.True(PoolLocalNotifications.HasNotificationPermissions);
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void NobodyIsAskedWhereNothingCanBeShownOrHeHasChosenAlready(bool isBroken, bool hasChosen)
    {
        desk.Fault = isBroken ? "There is no service" : null;
        game.Close();
        Start();
        Player.MetaGame.SetLastDisplayedDailyBonus(Application.Clock.GetUtcNow().UtcDateTime);
        Player.Profile.SetFirstPlayedSessionDate(Player.Profile.FirstPlayedSession.AddDays(-1));
        if (hasChosen)
        {
            PoolLocalNotifications.SetRequestedNotificationPermissions(false);
        }

        Assert.False(IsAsked());
    }

    private void Start()
    {
        game.Play();
        game.StepUntil(() => SagaMapService.Instance?.SagaMapInstance is { IsBusy: false, IsMapLoaded: true } && !BlackOverlayService.Instance.IsBlockingInput);
        FTUETracker.FtueNotificationsTracker.MarkIncomplete();
    }

    /// <summary>The map has come to rest.</summary>
    private bool IsAsked()
    {
        MapVariables.Instance.onEnterMapAnimationsEnd.Trigger();
        game.Pass(1);
        return Popup.IsOpen(Question);
    }
}
