namespace Rackmoor;

/// <summary>Shows where the player's stars lead.</summary>
public sealed class FTUEStarRoadTracker : FTUELevelTracker
{
    protected override bool IsOutOfDate => base.IsOutOfDate || StarRoadLessons.AreOutOfDate;
}
