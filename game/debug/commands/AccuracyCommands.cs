/*
 * Changes the profile's count of total shots: one command raises it, the other resets it.
 */
namespace Rackmoor;

/// <summary>Counts shots that potted nothing.</summary>
public sealed class AddAccuracyValue : Command
{
    public int amount = 1;

    public override void Execute()
    {
        // Raised one shot at a time; an amount of 0 or less adds nothing.
        for (var i = 0; i < amount; i++)
        {
            PlayerDataService.Instance.PlayerData.Profile.IncreaseTotalShots();
        }
    }
}

public sealed class ResetAccuracyVariableValue : Command
{
    public override void Execute() => PlayerDataService.Instance.PlayerData.Profile.ResetTotalShots();
}
