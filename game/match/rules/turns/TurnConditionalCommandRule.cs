namespace Rackmoor;

/// <summary>Runs what was bought or won in one turn when the next one begins or this one ends.</summary>
public abstract class TurnConditionalCommandRuleBase : RuleBase
{
    public List<ConditionalCommand> onTurnStartCommands = [];
    public List<ConditionalCommand> onTurnEndCommands = [];

    public abstract void OnMatchStart();

    public abstract void OnTurnStart();

    public abstract void OnTurnEnd();

    /// <summary>A shot begins: what was switched on for its start is spent.</summary>
    public abstract void ResetCommands();
}

public sealed class TurnConditionalCommandRule : TurnConditionalCommandRuleBase
{
    // Out of turns nothing runs and nothing is spent: what is bought then counts for the turn that follows.
    private static bool IsPaused => MatchState == MatchState.LossOutOfTurns;

    public override void OnMatchStart()
    {
        ResetCommands(onTurnStartCommands);
        ResetCommands(onTurnEndCommands);
    }

    public override void OnTurnStart() => ExecuteCommand(onTurnStartCommands);

    public override void OnTurnEnd() => ExecuteCommand(onTurnEndCommands);

    public override void ResetCommands() => ResetCommands(onTurnStartCommands);

    protected override void OnWake()
    {
        onTurnStartCommands.AddRange(PocketRewardKinds.CreateTurnStartCommands());
        onTurnEndCommands.AddRange(PocketRewardKinds.CreateTurnEndCommands());
    }

    private static void ResetCommands(List<ConditionalCommand> commands)
    {
        if (!IsPaused)
        {
            commands.ForEach(command => command.IsActive = false);
        }
    }

    private static void ExecuteCommand(List<ConditionalCommand> commands)
    {
        foreach (var command in IsPaused ? [] : commands.Where(command => command.IsActive))
        {
            command.ExecuteCommand();
        }
    }
}
