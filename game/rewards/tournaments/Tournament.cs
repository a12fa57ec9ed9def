namespace Rackmoor;

public abstract class Tournament
{
    public required TournamentData Data { get; init; }

    /// <summary>The level that is played brings no points.</summary>
    public bool IsCurrentLevelIneligible { get; set; }
}

/// <summary>What all tournaments of one kind have in common.</summary>
public sealed class TournamentData : DataAsset
{
    public required Picture icon;
}

/// <summary>A tournament in which a match gathers points before it is won.</summary>
public interface IHasTournamentMatchProgress
{
    int GetCurrentTournamentMatchScorePoints();
}
