namespace Rackmoor;

/// <summary>What the wallet holds of lives and of all that brings some.</summary>
public sealed class LivesVariables
{
    private static readonly PerGame<LivesVariables> instance = new(() => Application.Assets.LoadAll(new LivesVariables()));

    public static LivesVariables Instance => instance.Value;

    /// <summary>Below zero for a player whose clock was set back.</summary>
    public readonly WalletProductVariable lives = new(ProductIds.Life) { allowNegativeValue = true };

    /// <summary>Each fills the lives once.</summary>
    public readonly WalletProductVariable refills = new(ProductIds.LifeRefill);

    /// <summary>Those that run came out of a box that the player hasn't opened. The hearts don't give them away.</summary>
    [WrittenByOthers]
    public readonly BoolVariable areEndlessLivesInBox = new();

    /// <summary>Time in which lives don't run out, as the store sells it.</summary>
    public readonly ConsumableRuleVariableDefinition infiniteLives6Hours = new(ProductIds.InfiniteLives, "infinite_lives_6h");
}
