namespace Rackmoor;

/// <summary>Who wins the most crowns?</summary>
public sealed class TournamentPoolKing : TournamentMatchWinningBase
{
    protected override int CountScorePoints() => HasCrown ? 1 : 0;
}
