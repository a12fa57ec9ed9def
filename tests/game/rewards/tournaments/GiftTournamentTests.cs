using Korvelin.Core;
using Rackmoor;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Rewards;

/// <summary>Who collects the most gifts? They lie in pockets of the real table.</summary>
public sealed class GiftTournamentTests : IDisposable
{
    private readonly PlayedLevel level = new(Level(new(-60, 0), 5, [new() { Number = 1, At = new(60, 40) }, new() { Number = 2, At = new(60, -40) }]));

    public void Dispose() => level.Dispose();

    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 0)]
    public void AGiftCountsTwiceForACrownOnceTheMatchIsWon(bool isWon, int points)
    {
        level.Player.Profile.SetMaximumUnlockedLevel(14);
        level.Player.Profile.SetCurrentLevelNumber(14);
        ResumableSurrogate.StartResumable(DataAsset.Load(new TournamentsServiceSettingsOperation()).LoadEnumerator());
        ResumableSurrogate.StartResumable(DataAsset.Load(new LeaguesServiceSettingsOperation()).LoadEnumerator());
        TournamentsService.Instance.Begin();
        TournamentsService.Instance.ScheduleNewTournament(TournamentData.PocketGoodies);
        level.Replay();
        ((PocketRewardsRuleOn)level.Match.Ruleset.PocketRewardsRule).DebugSelectAward(PocketRewardIds.PocketGoodies);
        level.Pot(level.Ball(1), TopRight);
        Assert.Equal((2, 0), (TournamentsService.Instance.PointsAtStake, TournamentsService.Instance.CurrentTournament!.LocalPlayer.Score));

        if (isWon)
        {
            level.Pot(level.Ball(2), BottomRight);
        }
        else
        {
            GameplayService.Instance.SetCurrentMatchState(MatchState.Quit);
        }

        level.Game.Step(3);
        level.Leave();
        Assert.Equal((0, points), (TournamentsService.Instance.PointsAtStake, TournamentsService.Instance.CurrentTournament!.LocalPlayer.Score));
    }
}
