/*
 * Scores a won match by the balls potted in it, so seven bring 7 points, or 14 with the crown.
 */
namespace Rackmoor;

/// <summary>Who pots the most balls?</summary>
public sealed class TournamentProPotters : TournamentMatchWinningBase, IHasTournamentMatchProgress
{
    public int GetCurrentTournamentMatchScorePoints() => TableVariables.Instance.pottedBalls.Values.Length * (HasCrown ? 2 : 1);

    protected override int CountScorePoints() => GetCurrentTournamentMatchScorePoints();
}
