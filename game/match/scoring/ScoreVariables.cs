namespace Rackmoor;

/// <summary>What the player has scored, and with which shots.</summary>
public sealed class ScoreVariables
{
    private static readonly PerGame<ScoreVariables> instance = new(() => Application.Assets.LoadAll(new ScoreVariables()));

    public static ScoreVariables Instance => instance.Value;

    public readonly ScoreVariable currentScore = new();

    /// <summary>A line for each award.</summary>
    public readonly StringVariable scoreLog = new();

    /// <summary>The pots of this turn.</summary>
    public readonly BallPotResultArrayVariable ballResults = new();

    /// <summary>Balls potted in a row, over several turns.</summary>
    public readonly BallVariables consecutiveBallsShot = new();

    [WrittenByOthers]
    public readonly SpecialShotAnimationDefinitionVariables specialShots = new();
}
