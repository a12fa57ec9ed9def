namespace Rackmoor;

public sealed class TotalTurnsUnlimitedRule : TotalTurnsRule
{
    public override bool HasUnlimitedTurns() => true;

    public override int RemainingTurns() => 0;

    protected override void PrepareWin() => Win();
}
