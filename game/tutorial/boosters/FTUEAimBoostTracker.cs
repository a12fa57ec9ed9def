/*
 * Credits one aim boost when the first step shows and presses its button at the following one,
 * both through LessonGift.
 */
namespace Rackmoor;

/// <summary>Teaches the booster that makes the aim line longer.</summary>
public sealed class FTUEAimBoostTracker : FTUELevelTracker
{
    public FTUEAimBoostTracker() =>
        Gift = new(BoosterVariables.Instance.aimBoostDefinition, UITag.AimBoostButton, record => record.HasCreditedFTUEAimBoost, (record, isGiven) => record.SetCreditedFTUEAimBoost(isGiven));

    public override void OnStep(int stepNumber)
    {
        if (stepNumber == 0)
        {
            Gift!.Give();
        }
        else
        {
            // Also reached with the number after the last step, so finishing a single step uses
            // the boost.
            Gift!.TryUse();
        }
    }
}
