namespace Rackmoor;

/// <summary>Gives the booster that a pocket held, and uses it at once for the turn that begins.</summary>
public class GivePocketRewardCommand(ConsumableRuleVariableDefinition consumable, Command useCommand) : Command
{
    // Not the one of the booster's button, which would take it for a press.
    private readonly ConsumableProductCommand useConsumableCommand = new(consumable) { successCommand = useCommand };

    private static BoosterVariables Booster => BoosterVariables.Instance;

    public override void Execute()
    {
        if (UndoVariables.Instance.isRedoTurnActive.Value)
        {
            // The turn comes back with what it had: that was given and used when it began for the first time.
            useCommand.Execute();
            return;
        }

        consumable.WalletVariable.Credit(1, TransactionsContextKeys.POCKET_REWARD);
        var canUseConsumables = Booster.canUseConsumables.Value;
        Booster.canUseConsumables.Value = true;
        useConsumableCommand.Execute();
        Booster.canUseConsumables.Value = canUseConsumables;
    }
}

public sealed class GivePocketRewardPlus1ShotCommand(ConsumableRuleVariableDefinition consumable, Command useCommand) : GivePocketRewardCommand(consumable, useCommand)
{
    public override void Execute()
    {
        base.Execute();
        // Taking a turn back starts another one: it must not be given again there.
        PocketRewardVariables.Instance.awardPocketRewardsPlus1Shot.Value = false;
    }
}
