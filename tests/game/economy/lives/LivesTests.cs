using System.Net;
using Korvelin.Economy.Lives;
using Korvelin.Persistence;
using Korvelin.Rackmoor.TimeManagement;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Economy;

/// <summary>How lives go and come back, whatever happens to the clock and to the game.</summary>
public sealed class LivesTests : IDisposable
{
    private const double Interval = 1800;

    private readonly HeadlessGame game = new();

    public LivesTests() => Open();

    private static LivesService Service => LivesService.Instance;

    private static int Lives => (int)Service.LivesAmount;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(4, 0.99, 4)]
    [InlineData(4, 1, 5)]
    [InlineData(0, 2.4, 2)]
    [InlineData(0, 2.6, 3)]
    [InlineData(0, 20, 5)]
    [InlineData(0, 1e6, 5)]
    [InlineData(5, -2, 5)]
    [InlineData(3, -0.9, 3)]
    [InlineData(3, -2, 1)]
    [InlineData(3, -4, -1)]
    [InlineData(3, -2000, -2)]
    public void ALifeComesBackWithEachIntervalAndTimeThatRunsBackwardsTakesThem(int lives, double intervals, int expected)
    {
        Spend(5 - lives);
        Shift(intervals);
        Assert.Equal(expected, Lives);
    }

    /// <summary>However far it was off, and however often.</summary>
    [Fact]
    public void AClockThatWasWrongCostsThreeHoursAtMost()
    {
        Spend(5);
        for (var i = 0; i < 3; i++)
        {
            Shift(-100);
        }

        Shift(-0.9);
        Assert.Equal((-5, 0), (Lives, Service.UsableLives));
        Assert.StartsWith("02:59:5", Service.DisplayTimeToNextLife);
        Assert.Equal(10 * Interval, Service.TimeForFullRefillSeconds, 5.0);
        Shift(5);
        Assert.StartsWith("29:5", Service.DisplayTimeToNextLife);
        Shift(1);
        Assert.Equal(1, Lives);
    }

    /// <summary>Older games took days from their players.</summary>
    [Fact]
    public void WhoOwesMoreThanAFullStockIsForgivenTheRestAtTheStart()
    {
        TestWallet.Credit(ProductIds.Life, -97);
        KillAndStart();
        Assert.Equal(-5, Lives);
    }

    /// <summary>Only the first life of a full stock starts the wait.</summary>
    [Fact]
    public void TheNextLifeIsOnItsWayWhileFurtherOnesAreSpent()
    {
        var (changes, refilled, full) = (new List<(int, int, int)>(), 0, 0);
        Service.OnAmountOfLivesChangedEvent += (old, now, change) => changes.Add((old, now, change));
        Service.OnLivesRefilledEvent += () => refilled++;
        Service.OnLivesFullEvent += () => full++;
        Shift(100);
        Spend(1);
        Shift(0.5);
        Spend(1);
        Assert.Equal(900, Service.TimeToNextLife.TotalSeconds, 3.0);
        Assert.Equal(2700, Service.TimeForFullRefillSeconds, 3.0);
        Shift(0.5);
        Assert.Equal([(5, 4, -1), (4, 3, -1), (3, 4, 1)], changes);
        Assert.Equal((1, 0), (refilled, full));
        Shift(1);
        Assert.Equal((2, 1, "Full"), (refilled, full, Service.DisplayTimeToNextLife));
    }

    [Fact]
    public void ARefillForgivesWhatThePlayerOwes()
    {
        Spend(2);
        Shift(-6);
        Assert.Equal(-2, Lives);
        TestWallet.Credit(ProductIds.LifeRefill, 1);
        Service.RefillLivesConsumableImplementation.Use();
        Service.RefillLivesConsumableImplementation.Use();
        Assert.Equal((5, 0), (Lives, TestWallet.GetAmount(ProductIds.LifeRefill)));
    }

    [Fact]
    public void AGameThatIsKilledWhileARefillIsUsedLeavesTheRefillOrTheLives()
    {
        Spend(3);
        TestWallet.Credit(ProductIds.LifeRefill, 1);
        PersistenceService.WriteAll();
        Dictionary<string, byte[]>? disk = null;
        Service.OnAmountOfLivesChangedEvent += (_, _, _) =>
        {
            // All that may be written by now. Whoever holds writing back makes this fail.
            Record.Exception(() => PersistenceService.WriteAll());
            disk = game.ReadDisk();
        };
        Service.RefillLivesConsumableImplementation.Use();
        Assert.Equal((5, 0), (Lives, TestWallet.GetAmount(ProductIds.LifeRefill)));

        game.Kill(disk);
        game.OpenWhole();
        Load();
        Assert.Equal((2, 1), (Lives, TestWallet.GetAmount(ProductIds.LifeRefill)));
    }

    /// <summary>He has paid for them, and nothing else would ever begin them.</summary>
    [Fact]
    public void EndlessLivesThatAKilledGameHasLeftInTheWalletBeginWithTheNext()
    {
        TestWallet.Credit(ProductIds.InfiniteLives, 30);
        KillAndStart();
        Assert.Equal(0, TestWallet.GetAmount(ProductIds.InfiniteLives));
        Assert.StartsWith("29:5", Service.DisplayInfiniteLivesRemainingTime());
    }

    /// <summary>They came before the game had looked whether the last ones still run.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void EndlessLivesThatAreOverSwallowNoNewOnes(bool areBought)
    {
        Service.AddInfiniteLives(60);
        if (areBought)
        {
            TestWallet.Credit(ProductIds.InfiniteLives, 30);
            Application.Clock.Shift += TimeSpan.FromHours(2);
            KillAndStart();
        }
        else
        {
            Application.Clock.Shift += TimeSpan.FromHours(2);
            Service.AddInfiniteLives(30);
            Pass(2);
        }

        Assert.StartsWith("29:5", Service.DisplayInfiniteLivesRemainingTime());
    }

    [Fact]
    public void EndlessLivesCostNothingUntilTheirTimeIsOver()
    {
        Spend(5);
        Assert.False(Service.CanSpendLife());
        Service.AddInfiniteLives(30);
        Pass(60);
        Service.AddInfiniteLives(60);
        Assert.Equal((true, true, 0), (Service.CanSpendLife(), Service.SubtractLife(), Lives));
        Assert.StartsWith("01:29:0", Service.DisplayInfiniteLivesRemainingTime());
        Assert.False(Service.AddModifier(new InfiniteLivesModifier(1, default, CombineOperation.Ignore)));

        Application.Clock.Shift += TimeSpan.FromMinutes(88);
        Pass(2);
        Assert.True(Service.HasInfiniteLivesModifier);
        Assert.Matches("^5[0-9]s$", Service.DisplayInfiniteLivesRemainingTime());
        Pass(60);
        Assert.Equal((false, ""), (Service.HasInfiniteLivesModifier, Service.DisplayInfiniteLivesRemainingTime()));
    }

    [Fact]
    public void EndlessLivesRunOnWhenAClockThatWasAheadIsBack()
    {
        const int Day = 48;
        Service.AddInfiniteLives(360);
        Shift(Day);
        Assert.False(Service.HasInfiniteLivesModifier);
        KillAndStart();
        Shift(-Day);
        Assert.True(Service.HasInfiniteLivesModifier);
        Assert.StartsWith("05:59:", Service.DisplayInfiniteLivesRemainingTime());

        // Before they began he had none.
        Shift(12);
        Shift(-13);
        Assert.False(Service.HasInfiniteLivesModifier);
    }

    /// <summary>By its owner, the network or the game's server. What a computer sleeps has passed.</summary>
    [Theory]
    [InlineData(24, 0, 0, true)]
    [InlineData(-24, 0, 0, true)]
    [InlineData(0, 24, 0, true)]
    [InlineData(24, 0, 24, false)]
    [InlineData(25, 0, 1, true)]
    public void EndlessLivesRunOnWhenTheClockIsPutRight(double hoursSet, double hoursOfServer, double hoursAsleep, bool isRunning)
    {
        var (date, uptime) = (Application.Clock.GetUtcNow(), TimeSpan.FromHours(1));
        Application.Clock.KeepDate(date, uptime);
        Service.AddInfiniteLives(360);
        Application.Clock.KeepDate(date.AddHours(hoursSet), uptime + TimeSpan.FromHours(hoursAsleep));
        if (hoursOfServer > 0)
        {
            _ = new TimeServer { SecondsAhead = hoursOfServer * 3600 };
            TimeService.Instance.UpdateTimeFromServer();
        }

        Pass(3);
        Assert.Equal(isRunning, Service.HasInfiniteLivesModifier);
        Assert.StartsWith(isRunning ? $"0{5 - hoursAsleep}:59:" : "", Service.DisplayInfiniteLivesRemainingTime());
    }

    [Fact]
    public void AGameThatIsKilledFindsLivesAndTimeAgain()
    {
        // The wait began long ago: were only the wallet saved, the next start would give the life back at once.
        Shift(100);
        Spend(1);
        KillAndStart();
        Assert.Equal(4, Lives);
        Assert.InRange(Service.TimeToNextLife.TotalSeconds, Interval - 10, Interval);

        Service.AddInfiniteLives(60);
        KillAndStart();
        Assert.True(Service.HasInfiniteLivesModifier);
        Assert.StartsWith("59:", Service.DisplayInfiniteLivesRemainingTime());
    }

    [Fact]
    public void LivesComeBackWhileTheGameIsClosed()
    {
        Spend(5);
        game.RestartWhole();
        Application.Clock.Shift = TimeSpan.FromSeconds(3 * Interval);
        Load();
        Assert.Equal(3, Lives);
    }

    [Fact]
    public void AComputerWhoseClockIsAheadBringsNoLifeWhenTheGameStarts()
    {
        _ = new TimeServer();
        TimeService.Instance.UpdateTimeFromServer();
        game.Step(5);
        Spend(2);
        game.RestartWhole();
        Application.Clock.Shift = TimeSpan.FromDays(1);
        _ = new TimeServer { SecondsAhead = -TimeSpan.FromDays(1).TotalSeconds };
        Load();
        Assert.Equal(3, Lives);
    }

    /// <summary>Its clock may have been far ahead of the machine's, or its own.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AServerThatTellsAnotherTimeOrNoneTakesNoLives(bool isGone)
    {
        var server = new TimeServer { SecondsAhead = 50 * Interval };
        TimeService.Instance.UpdateTimeFromServer();
        game.Step(5);
        Spend(2);
        (server.SecondsAhead, server.Status) = (0, isGone ? HttpStatusCode.ServiceUnavailable : HttpStatusCode.OK);
        TimeService.Instance.UpdateTimeFromServer();
        Pass(2);
        Assert.Equal(3, Lives);
        Assert.InRange(Service.TimeToNextLife.TotalSeconds, Interval - 5, Interval);
        Shift(1);
        Assert.Equal(4, Lives);
    }

    [Theory]
    [InlineData(90, "1.5h")]
    [InlineData(360, "6h")]
    [InlineData(45, "45m")]
    public void LengthsOfTime(long minutes, string text) => Assert.Equal(text, LivesService.GetInfiniteLivesDurationText(minutes));

    private static void Spend(int lives)
    {
        for (var i = 0; i < lives; i++)
        {
            Assert.True(Service.SubtractLife());
        }
    }

    private void Open()
    {
        game.OpenWhole();
        Load();
        Assert.Equal(5, Lives);
    }

    private void Load()
    {
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        Pass(1.5);
    }

    /// <summary>Sets the clock. The service looks at it once a second.</summary>
    private void Shift(double intervals)
    {
        Application.Clock.Shift += TimeSpan.FromSeconds(intervals * Interval);
        Pass(1.5);
    }

    private void Pass(double seconds) => game.Pass(seconds);

    /// <summary>The next game finds what lies on the disk now: this one no longer gets to save anything.</summary>
    private void KillAndStart()
    {
        PersistenceService.WriteAll();
        var now = Application.Clock.GetUtcNow();
        game.Kill();
        Application.Clock.Shift = now - Application.Clock.GetUtcNow();
        game.OpenWhole();
        Load();
    }
}
