namespace Rackmoor;

/// <summary>The four boosters of a match, and what each of them does.</summary>
public sealed class Boosters
{
    private static readonly PerGame<Boosters> instance = new(() => Application.Assets.LoadAll(new Boosters()));

    public readonly ConsumableProductCommand undo;
    public readonly ConsumableProductCommand reposition;
    public readonly ConsumableProductCommand aimBoost;
    public readonly ConsumableProductCommand extraShots;

    // For the next turn if a pocket held them, and once more for a turn that is taken back.
    public readonly ConditionalCommand givenReposition;
    public readonly ConditionalCommand givenAimBoost;

    private Boosters()
    {
        var variables = MatchVariables.Instance;
        var tooDear = new NotEnoughCoinsCommand();
        undo = new UndoConsumableProductCommand(variables.undoDefinition) { successCommand = new RedoTurnCommand(), failureCommand = tooDear };
        reposition = new(variables.repositionDefinition) { successCommand = new MoveCueBall(), failureCommand = tooDear };
        aimBoost = new(variables.aimBoostDefinition) { successCommand = new AimBoostCommand(), failureCommand = tooDear };
        extraShots = new ExtraShotsConsumableProductCommand(variables.extraShotsDefinition) { successCommand = new GiveExtraShotsCommand(), failureCommand = tooDear };
        givenReposition = new(variables.awardPocketRewardsMoveCueBall, new GivePocketRewardCommand(variables.repositionDefinition, reposition.successCommand));
        givenAimBoost = new(variables.awardPocketRewardsAimBoost, new GivePocketRewardCommand(variables.aimBoostDefinition, aimBoost.successCommand));
    }

    public static Boosters Instance => instance.Value;
}
