/*
 * Plays a real level while the gift tournament runs and follows a gift's points from the pocket to
 * the player's score. The constructor readies the profile and both services' settings, schedules
 * the tournament and replays the level; the tests then pot a gift through PotGift, undo shots
 * through TakeBack or use up the turns. Points wait in PointsAtStake during the match and reach
 * the score only if it is won.
 */
using System.Numerics;
using Korvelin.Core;
using Rackmoor;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Rewards;

/// <summary>Who collects the most gifts? They lie in pockets of the real table.</summary>
public sealed class GiftTournamentTests : IDisposable
{
    private const int Turns = 5;

    private readonly PlayedLevel level = new(Level(new(-60, 0), Turns, [new() { Number = 1, At = new(60, 40) }, new() { Number = 2, At = new(60, -40) }]));

    public GiftTournamentTests()
    {
        level.Player.Profile.SetMaximumUnlockedLevel(14);
        level.Player.Profile.SetCurrentLevelNumber(14);
        ResumableSurrogate.StartResumable(DataAsset.Load(new TournamentsServiceSettingsOperation()).LoadEnumerator());
        ResumableSurrogate.StartResumable(DataAsset.Load(new LeaguesServiceSettingsOperation()).LoadEnumerator());
        TournamentsService.Instance.Begin();
        TournamentsService.Instance.ScheduleNewTournament(TournamentData.PocketGoodies);
        // The field initializer built the level before any tournament was scheduled, so it is
        // replayed to start a match with the tournament already there.
        level.Replay();
    }

    private static int PointsAtStake => TournamentsService.Instance.PointsAtStake;

    public void Dispose() => level.Dispose();

    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 0)]
    public void AGiftCountsTwiceForACrownOnceTheMatchIsWon(bool isWon, int points)
    {
        PotGift();
        Assert.Equal((2, 0), (PointsAtStake, TournamentsService.Instance.CurrentTournament!.LocalPlayer.Score));

        if (isWon)
        {
            // Ball 1 went down in PotGift, so this one clears the table and wins the match.
            level.Pot(level.Ball(2), BottomRight);
        }
        else
        {
            GameplayService.Instance.SetCurrentMatchState(MatchState.Quit);
        }

        level.Game.Step(3);
        level.Leave();
        Assert.Equal((0, points), (PointsAtStake, TournamentsService.Instance.CurrentTournament!.LocalPlayer.Score));
    }

    /// <summary>Or one ball could be potted for it again and again.</summary>
    [Fact]
    public void AGiftGoesBackWithTheShotThatWonIt()
    {
        for (var i = 0; i < 2; i++)
        {
            PotGift();
            Assert.Equal(2, PointsAtStake);
            // A weak shot that pots nothing. Undoing it must leave the 2 points; only the second
            // undo, of the pot itself, takes them. The second round must then reach 2 again, not
            // 4.
            level.Shoot(level.CueBall.Position + new Vector2(-10, 0), 0.05f);
            TakeBack();
            Assert.Equal(2, PointsAtStake);
            TakeBack();
            Assert.Equal(0, PointsAtStake);
        }
    }

    /// <summary>Nobody could win one that came before there are shots again, and it would stay beside the next.</summary>
    [Fact]
    public void AGiftWaitsUntilThereAreShotsAgain()
    {
        // So far ahead of the newest level they come in each turn.
        level.Player.Profile.SetCurrentLevelNumber(40);
        for (var i = 0; i < Turns; i++)
        {
            // Aimed along x = -60, far from the balls at x = 60, so each shot only costs a turn.
            level.Shoot(new(-60, i % 2 == 0 ? 50 : -50), 0.1f);
        }

        level.Game.Pass(3);
        Assert.Equal((MatchState.LossOutOfTurns, 0), (level.State, CountGifts()));
        new GiveExtraTurnCommand().Execute();
        level.Game.Pass(3);
        Assert.Equal((MatchState.Ongoing, 1), (level.State, CountGifts()));
    }

    private static int CountGifts() => Application.Scenes.FindAll<PocketRewardsAnimationHandler>().Count();

    /// <summary>
    /// Forces the award before the shot, so that the pot is sure to collect it.
    /// </summary>
    private void PotGift()
    {
        ((PocketRewardsRuleOn)level.Match.Ruleset.PocketRewardsRule).DebugSelectAward(PocketRewardIds.PocketGoodies);
        level.Pot(level.Ball(1), TopRight);
    }

    private void TakeBack()
    {
        GameplayService.Instance.RedoTurnSystem!.Redo();
        level.Game.StepUntil(() => !UndoVariables.Instance.isRedoTurnActive.Value);
        level.Game.Step(2);
    }
}
