namespace Rackmoor;

/// <summary>For the first lesson, which lets the player try as often as he needs.</summary>
public sealed class TotalTurnsTutorialRule : TotalTurnsFixedRule
{
    public override bool HasUnlimitedTurns() => true;

    public override int RemainingTurns() => TurnConstraints - 1;
}
