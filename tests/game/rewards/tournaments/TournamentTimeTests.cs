/*
 * Checks when tournaments turn while the clock runs on, is set forward or back, or changes for
 * summer time. Each test makes its own TournamentRun, compares start and duration with five in the
 * morning and counts Ends. Jump moves the game on, Shift sets the computer's clock, and both leave
 * time for an end to be seen and closed.
 */
using Rackmoor;

namespace Tests.Game.Rewards;

/// <summary>Whatever the clock does: never two ends in a row, and never one that doesn't come.</summary>
public sealed class TournamentTimeTests
{
    [Fact]
    public void TheFirstOneLastsUntilMorningAndAllOthersFromMorningToMorning()
    {
        using var run = new TournamentRun();
        Assert.Equal(new DateTime(2026, 1, 2, 5, 0, 0), run.Current.StartDate + run.Current.TotalDuration);
        Assert.InRange(run.Current.TotalDuration, TimeSpan.FromHours(16.9), TimeSpan.FromHours(17));
        Assert.Equal(nameof(TournamentData.LevelRace), run.Current.Data.name);

        run.Jump(TimeSpan.FromHours(16));
        Assert.Empty(run.Ends);
        // Now 17.5 hours in all, just past the end at 17.
        run.Jump(TimeSpan.FromHours(1.5));
        Assert.Single(run.Ends);
        Assert.Equal((new DateTime(2026, 1, 2, 5, 0, 0), TimeSpan.FromDays(1)), (run.Current.StartDate, run.Current.TotalDuration));

        run.Jump(TimeSpan.FromDays(21));
        // The 21 mornings that were skipped bring one end, not 21, and the next tournament starts
        // at the latest morning.
        Assert.Equal(2, run.Ends.Count);
        Assert.Equal(new DateTime(2026, 1, 23, 5, 0, 0), run.Current.StartDate);
    }

    /// <summary>The nights in which summer time begins and ends.</summary>
    [Theory]
    [InlineData(86, 23)]
    [InlineData(296, 25)]
    public void ItEndsInTheMorningHoweverLongTheNightIs(int days, int hours)
    {
        using var run = new TournamentRun(TimeZoneInfo.FindSystemTimeZoneById("Europe/Berlin"));
        run.Jump(TimeSpan.FromDays(days));
        // Drops the end that the long jump itself brought.
        run.Ends.Clear();
        // The tournament spans the night of the change: 24 hours less one in spring, one more in
        // autumn.
        Assert.Equal(TimeSpan.FromHours(hours), run.Current.TotalDuration);
        for (var i = 0; i < 48; i++)
        {
            run.Jump(TimeSpan.FromHours(1));
        }

        Assert.Equal(2, run.Ends.Count);
        Assert.Equal(5, TimeZoneInfo.ConvertTimeFromUtc(run.Current.StartDate, Application.Clock.LocalTimeZone).Hour);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(24)]
    [InlineData(24 * 365)]
    public void AClockThatIsSetEndsOneTournamentAtMost(int hours)
    {
        using var run = new TournamentRun();
        run.Jump(TimeSpan.FromHours(20));
        run.Ends.Clear();

        run.Shift(TimeSpan.FromHours(hours));
        // Twenty hours from noon lead to eight in the morning, three after the turn. So 21 remain,
        // and one hour forward ends nothing while 24 do.
        var ends = hours < 21 ? 0 : 1;
        Assert.Equal(ends, run.Ends.Count);
        run.Shift(TimeSpan.FromHours(-hours));
        run.Pass();
        Assert.Equal(ends, run.Ends.Count);
        Assert.InRange(run.Current.RemainingTime, TimeSpan.Zero, TimeSpan.FromDays(1));

        run.Shift(TimeSpan.FromHours(-hours));
        run.Pass();
        Assert.Equal(ends, run.Ends.Count);
        Assert.InRange(run.Current.RemainingTime, TimeSpan.Zero, TimeSpan.FromDays(1) + TimeSpan.FromHours(1));

        // At most 25 hours remain, so 26 must bring the next end, even after the clock was set
        // back twice.
        run.Jump(TimeSpan.FromHours(26));
        Assert.Equal(ends + 1, run.Ends.Count);
    }
}
