namespace Rackmoor;

/// <summary>Gives the extra shot that a pocket held. It is not kept when the turn is taken back in which it was won.</summary>
public sealed class Plus1ShotCommand : Command
{
    public override void Execute()
    {
        PocketRewardVariables.Instance.pocketRewardGivingExtraShot.Value = true;
        TurnVariables.Instance.extraShots.Value++;
        PocketRewardVariables.Instance.pocketRewardGivingExtraShot.Value = false;
    }
}
