using Korvelin.Holdry;
using Korvelin.PromoSystem;
using Rackmoor;
using Rackmoor.Scenes;
using Tests.Game.Session;

namespace Tests.Game.Rewards;

/// <summary>A player comes back the next day: a gift waits for him, and his tournament is over.</summary>
public sealed class NextDayTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly Accounts accounts = new();
    private readonly List<StateIdentifier> opened = [];

    public void Dispose() => game.Dispose();

    /// <param name="answersAfter">In seconds. Without it there is no server.</param>
    [Theory]
    [InlineData(null)]
    [InlineData(0.0)]
    [InlineData(1.5)]
    [InlineData(30.0)]
    public void TheGiftComesFirstThenTheTournamentAndThenTheOffer(double? answersAfter)
    {
        Start();
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(12);
        game.StepUntil(() => TournamentsService.Instance.HasTournamentRunning);
        game.Close();

        Application.Clock.Shift = TimeSpan.FromDays(1);
        Start(answersAfter);
        StateIdentifier[] expected = [StateIdentifier.OpenBoxState, StateIdentifier.ConsecutiveRewardState, StateIdentifier.TournamentPopupState, StateIdentifier.MainMenuPromoPopupState];
        game.StepUntil(() =>
        {
            if (expected.Any(state => state.IsFocused()))
            {
                Player.Click(Application.Screen.Size / 2);
                Player.Tap(KeyCode.Escape);
            }

            return opened.Contains(expected[^1]);
        }, 40);
        Assert.Equal(expected, opened.Intersect(expected));
    }

    /// <summary>He need not wait for a slow server, and his card doesn't come a second time.</summary>
    [Fact]
    public void WhoPlaysAtOnceIsNotHeldUp()
    {
        Start();
        game.Close();
        Application.Clock.Shift = TimeSpan.FromDays(1);
        Start(answersAfter: 30);
        SagaMapService.Instance.SagaMapInstance!.PlayCurrentLevel();
        game.StepUntil(StateIdentifier.InfoPopupState.IsFocused, 1);
        Assert.Equal([StateIdentifier.InfoPopupState], opened);
    }

    private void Start(double? answersAfter = null)
    {
        GameStart.Play();
        FTUETrackers.CompleteAll();
        if (answersAfter is { } seconds)
        {
            accounts.Pause = new();
            HoldryService.Implementation = accounts;
            StartUp.Instance.sessionManager.gameSession.IsHoldryInitialized = true;
            Tween.After((float)seconds, accounts.Pause.SetResult).IgnoringTimeScale();
        }

        MapVariables.Instance.willShowSagaMap.OnTriggered += () => PromoManager.Publish("ON_LEVEL_WON_EVENT");
        game.StepUntil(() => StateIdentifier.SagaMapState.IsOpen());
        StateMachine.SubscribeToAnyStateEnter(opened.Add);
        game.StepUntil(() => SagaMapService.Instance.SagaMapInstance is { IsBusy: false } && !BlackOverlayService.Instance.IsBlockingInput);
    }
}
