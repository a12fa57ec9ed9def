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

    private static BoosterVariables Booster => BoosterVariables.Instance;

    private Boosters()
    {
        var tooDear = new NotEnoughCoinsCommand();
        undo = new UndoConsumableProductCommand(Booster.undoDefinition) { successCommand = new RedoTurnCommand(), failureCommand = tooDear };
        reposition = new ActiveConsumableProductCommand(Booster.repositionDefinition, Booster.isMoveCueBallActive) { successCommand = new MoveCueBall(), failureCommand = tooDear };
        aimBoost = new(Booster.aimBoostDefinition) { successCommand = new AimBoostCommand(), failureCommand = tooDear };
        extraShots = new ExtraShotsConsumableProductCommand(Booster.extraShotsDefinition) { successCommand = new GiveExtraShotsCommand(), failureCommand = tooDear };
        givenReposition = new(PocketRewardVariables.Instance.awardPocketRewardsMoveCueBall, new GivePocketRewardCommand(Booster.repositionDefinition, reposition.successCommand));
        givenAimBoost = new(PocketRewardVariables.Instance.awardPocketRewardsAimBoost, new GivePocketRewardCommand(Booster.aimBoostDefinition, aimBoost.successCommand));
    }

    public static Boosters Instance => instance.Value;
}
