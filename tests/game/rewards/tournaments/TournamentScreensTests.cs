/*
 * Reads what the leaderboard and the bubble really show, which may differ from the tournament's
 * own state. Clock jumps and scores set by hand move the player among the robots, and passed time
 * lets the screens react. FindOwnRow and FindOwnView pick his row from those in view, so the
 * leaderboard must be open.
 */
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Rewards;

/// <summary>What the player sees of a tournament.</summary>
public sealed class TournamentScreensTests : IDisposable
{
    private readonly TournamentRun run = new();

    private static TournamentPopup Leaderboard => Popup.GetInstance<TournamentPopup>(StateIdentifier.TournamentPopupState)!;

    public void Dispose() => run.Dispose();

    /// <summary>No row moves under the player's pointer. But what he reads in the end is the place that is paid.</summary>
    [Fact]
    public void TheOpenLeaderboardStandsStillUntilTheEnd()
    {
        run.Current.LocalPlayer.SetScore(2);
        run.Game.Step();
        StateIdentifier.TournamentPopupState.Enter();
        run.Game.Pass(1);
        Assert.Equal(1, FindOwnRow().Position);

        // Twelve hours let robots pass him while the tournament still runs, so the true place and
        // the shown one part.
        run.Game.Jump(TimeSpan.FromHours(12));
        run.Game.Pass(1.5);
        Assert.NotEqual(1, run.Current.LocalPlayer.Position);
        Assert.Equal(1, FindOwnRow().Position);

        // Now 24 hours have passed, more than the 17 that the first tournament lasts. Game.Jump is
        // used because run.Jump would close the leaderboard.
        run.Game.Jump(TimeSpan.FromHours(12));
        run.Game.Pass(1.5);
        Assert.Equal(run.Service.LastTournamentResult!.Position, FindOwnRow().Position);
    }

    [Fact]
    public void EscEndsTheClimbBeforeItClosesTheLeaderboard()
    {
        Popup.Open<TournamentPopup>(StateIdentifier.TournamentPopupState, popup => popup.AnimatePlayerSurpassing());
        // Catches the row halfway up its climb.
        run.Game.Pass(0.7);
        var own = FindOwnView();
        var onItsWay = own.Rect.AnchoredPosition;

        Player.Tap(KeyCode.Escape);
        run.Game.Step(2);
        Assert.True(own.Rect.AnchoredPosition.Y > onItsWay.Y);
        var end = own.Rect.AnchoredPosition;
        run.Game.Pass(1);
        // The row rests where the first Esc put it, so the climb was ended and not just hurried,
        // and the popup is still open.
        Assert.Equal((end, true), (own.Rect.AnchoredPosition, StateIdentifier.TournamentPopupState.IsOpen()));

        Player.Tap(KeyCode.Escape);
        run.Game.StepUntil(() => !StateIdentifier.TournamentPopupState.IsOpen());
    }

    [Fact]
    public void ABubbleTellsOfRobotsOnceAnHour()
    {
        var bubble = TournamentSurpassMessage.Create(Place.Centre(300, 96)).Enter();
        run.Game.Jump(TimeSpan.FromHours(12));
        // The times add up: told at once, silent 30 minutes later, told again after 31 more, which
        // makes 61.
        Assert.Equal(new[] { true, false, true }, new[] { TimeSpan.Zero, TimeSpan.FromMinutes(30), TimeSpan.FromMinutes(31) }.Select(IsToldAfter));

        // The clock was ahead.
        Application.Clock.Shift -= TimeSpan.FromDays(2);
        Assert.True(IsToldAfter(TimeSpan.Zero));

        bool IsToldAfter(TimeSpan time)
        {
            run.Game.Jump(time);
            // First ahead of the robots, then behind them, with over a second each so that both
            // places are noticed.
            run.Current.LocalPlayer.SetScore(1000);
            run.Game.Pass(1.1);
            run.Current.LocalPlayer.SetScore(1);
            run.Game.Pass(1.1);
            var isTold = bubble.Rect.LocalScale.X > 0.9f;
            // Lets the bubble shrink away, or the next call would take it for a new one.
            run.Game.Pass(8);
            Assert.Equal(0, bubble.Rect.LocalScale.X);
            return isTold;
        }
    }

    private static Standing FindOwnRow() => FindOwnView().GetComponent<TournamentParticipantUI>()!.Standing;

    private static SceneNode FindOwnView() => Leaderboard.participantsScrollRect!.VisibleItems
        .Select(holder => holder.Root).Single(row => row.GetComponent<TournamentParticipantUI>() is { Standing.IsOwn: true });
}
