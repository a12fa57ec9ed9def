namespace Rackmoor;

/// <summary>Lengthens the aim line for one shot.</summary>
public sealed class AimBoostCommand : Command
{
    private readonly AimBoostEntityObserver aimBoostEntityObserver = new() { entityKey = "default" };

    public override void Execute() => MatchVariables.Instance.currentAimBoost.Value = aimBoostEntityObserver.Entity.BoostAmount;
}
