namespace Rackmoor;

/// <summary>Who wins the most new stars?</summary>
public sealed class TournamentStarRush : TournamentMatchWinningBase
{
    protected override int CountScorePoints() => LevelService.Instance.LastLevelPlayedResult.StarsCollected * (HasCrown ? 2 : 1);
}
