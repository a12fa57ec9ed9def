/*
 * Builds the debug page whose commands are given four string variables to write to, or trigger
 * loggers. Texts hands out the same variable instances that Create passes to its commands, so a
 * display reading Texts and the commands share them without knowing each other.
 */
namespace Rackmoor;

/// <summary>The page for what the display of the debug tools keeps up to date.</summary>
internal sealed class LogPage
{
    private readonly StringVariable reports = new() { name = "Reports" };
    private readonly StringVariable score = new() { name = "Score" };
    private readonly StringVariable boosters = new() { name = "Boosters" };
    private readonly StringVariable screens = new() { name = "Open screens" };

    /// <summary>The display shows them.</summary>
    public StringVariable[] Texts => [reports, score, boosters, screens];

    /// <summary>
    /// Each call makes two new events and initializes two new loggers, while the variables stay
    /// those of this instance.
    /// </summary>
    public CommandNode Create()
    {
        // Each event ties a logger to a button: the logger gets it here, and a trigger command
        // further down gets the same instance. With separate instances, pressing the button would
        // not reach the logger.
        ScriptableEvent accuracy = new(), awards = new();
        new AccuracyDebugLogger(accuracy).Initialize();
        new ConfigurationsDebugLogger(awards).Initialize();
        return new()
        {
            description = "Log",
            commands =
            [
                new LogVandrelEventsCommand { name = "The last reports", logString = reports },
                new DebugScoringCommand { name = "What each shot scores", logString = score },
                new DebugWalletCommand { name = "The player's boosters", logString = boosters },
                new ToggleBaseVariableDebugDisplayLog
                {
                    name = "The open screens",
                    logString = screens,
                    sourceString = StateMachine.Instance.openStates,
                    write = static () => string.Join('\n', StateMachine.Instance.OpenStates.Select(state => state.name)),
                },
                new ScriptableEventTriggerCommand { name = "Print how well the player pots", trigger = accuracy },
                new ScriptableEventTriggerCommand { name = "Print what shots score", trigger = awards },
                new ClearDebugTextCommand { name = "Clear what the last action said" },
            ],
        };
    }
}
