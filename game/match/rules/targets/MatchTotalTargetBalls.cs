namespace Rackmoor;

/// <summary>How many balls the player has to pot in this level.</summary>
public class MatchTotalTargetBalls : IntVariable;
