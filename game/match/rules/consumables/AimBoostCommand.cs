namespace Rackmoor;

/// <summary>Lets the player see farther ahead in the coming shot.</summary>
public sealed class AimBoostCommand : Command
{
    public AimBoostEntityObserver aimBoostEntityObserver = new() { entityKey = "default" };

    public override void Execute()
    {
        CueVariables.Instance.currentAimBoost.Value = aimBoostEntityObserver.Entity.BoostAmount;
        AudioEvents.LongerAim.Trigger();
    }
}
