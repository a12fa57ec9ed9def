namespace Rackmoor;

/// <summary>The four boosters of a match, and what each of them does.</summary>
public sealed class Boosters
{
    private static readonly PerGame<Boosters> instance = new(() => Application.Assets.LoadAll(new Boosters()));

    public readonly ConsumableProductCommand undo;
    public readonly ConsumableProductCommand reposition;
    public readonly ConsumableProductCommand aimBoost;
    public readonly ConsumableProductCommand extraShots;

    // When their turn is taken back the player gets them again, as he does what he won in a pocket.
    public readonly ConditionalCommand repositionAgain;
    public readonly ConditionalCommand aimBoostAgain;

    private Boosters()
    {
        var variables = MatchVariables.Instance;
        var tooDear = new NotEnoughCoinsCommand();
        undo = new UndoConsumableProductCommand(variables.undoDefinition) { successCommand = new RedoTurnCommand(), failureCommand = tooDear };
        reposition = new(variables.repositionDefinition) { successCommand = new MoveCueBall(), failureCommand = tooDear };
        aimBoost = new(variables.aimBoostDefinition) { successCommand = new AimBoostCommand(), failureCommand = tooDear };
        extraShots = new ExtraShotsConsumableProductCommand(variables.extraShotsDefinition) { successCommand = new GiveExtraShotsCommand(), failureCommand = tooDear };
        repositionAgain = new(variables.awardPocketRewardsMoveCueBall, reposition.successCommand);
        aimBoostAgain = new(variables.awardPocketRewardsAimBoost, aimBoost.successCommand);
    }

    public static Boosters Instance => instance.Value;
}
