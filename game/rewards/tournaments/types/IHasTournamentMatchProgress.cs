namespace Rackmoor;

/// <summary>A tournament in which a match gathers points before it is won.</summary>
public interface IHasTournamentMatchProgress
{
    int GetCurrentTournamentMatchScorePoints();
}
