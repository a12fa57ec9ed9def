using Korvelin.Holdry;
using Rackmoor;

namespace Tests.Game.Session;

/// <summary>Gifts and tournaments wait until it is known what the player has done on another computer.</summary>
public sealed class SettledProgressTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly Accounts accounts = new();
    private int times;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 4)]
    public void ItIsSettledOnceOnTheFirstMapHoweverSlowTheServerIs(bool isSilent, double seconds)
    {
        Start(isSilent);
        if (isSilent)
        {
            game.Pass(2);
            Assert.Equal(0, times);
        }

        game.Pass(seconds);
        Assert.Equal(1, times);
        MapVariables.Instance.onEnterMapAnimationsEnd.Trigger();
        game.Pass(5);
        Assert.Equal(1, times);
    }

    [Fact]
    public void AQuestionWhichGameCountsComesFirst()
    {
        Start(isSilent: true);
        TutorialVariables.Instance.hasSyncConflict.Value = true;
        game.Pass(10);
        Assert.Equal(0, times);
        TutorialVariables.Instance.hasSyncConflict.Value = false;
        game.Pass(1);
        Assert.Equal(1, times);
    }

    /// <summary>It comes once the map is at rest, and would bring the same gift again.</summary>
    [Fact]
    public void ANewerCopyThatWaitsForTheMapComesFirst()
    {
        var next = new TaskCompletionSource<SyncResult>();
        accounts.Work = (_, _) => accounts.Syncs == 1 ? Task.FromResult(SyncResult.Canceled) : next.Task;
        Start(isSilent: false);
        game.Pass(5);
        Assert.Equal(0, times);
        next.SetResult(SyncResult.AlreadyInSync);
        game.Pass(1);
        Assert.Equal(1, times);
    }

    [Fact]
    public void WhoTriesALevelHasNoGameOfHisOwn()
    {
        game.Play(firstLevel: 0);
        SessionVariables.Instance.onProgressSettled.OnTriggered += () => times++;
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is not null);
        StartUp.Instance.sessionManager.gameSession.Initialize();
        MapVariables.Instance.onEnterMapAnimationsEnd.Trigger();
        game.Pass(5);
        Assert.Equal(0, times);
    }

    private void Start(bool isSilent)
    {
        game.Play();
        SessionVariables.Instance.onProgressSettled.OnTriggered += () => times++;
        HoldryService.Implementation = accounts;
        StartUp.Instance.sessionManager.gameSession.IsHoldryInitialized = true;
        if (isSilent)
        {
            accounts.Pause = new();
        }

        game.StepUntil(() => SagaMapService.Instance.SagaMapInstance is { IsBusy: false });
    }
}
