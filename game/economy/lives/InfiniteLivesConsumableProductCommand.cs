namespace Rackmoor;

/// <summary>Turns what the player has of endless lives into time that runs. He can do so whenever he wants.</summary>
public sealed class InfiniteLivesConsumableProductCommand(ConsumableRuleVariableDefinition consumable) : ConsumableProductCommand(consumable)
{
    /// <summary>The next use brings so many times as long.</summary>
    public int amountMultiplier = 1;

    public override bool CanUse() => true;

    protected override bool TryUse(int minutes)
    {
        var isStarted = LivesService.Instance.StartInfiniteLives(minutes, amountMultiplier);
        if (isStarted)
        {
            amountMultiplier = 1;
        }

        return isStarted;
    }
}
