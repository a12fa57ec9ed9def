namespace Rackmoor;

/// <summary>The course of a match.</summary>
public sealed class MatchVariables
{
    private static readonly PerGame<MatchVariables> instance = new(() => Application.Assets.LoadAll(new MatchVariables()));

    public static MatchVariables Instance => instance.Value;

    public readonly RulesetVariable currentRuleset = new();
    public readonly BoolVariable isMatchRunning = new();
    public readonly BoolVariable isLostGame = new();

    [WrittenByOthers]
    public readonly BlockGameplayInputVariable blockGameplayInput = new();

    /// <summary>One lesson at a time.</summary>
    [WrittenByOthers]
    public readonly BoolVariable isShowingFTUEVariable = new();

    /// <summary>The match has woken; its level is still loading.</summary>
    public readonly ScriptableEvent onMatchStart = new();

    /// <summary>The rules are chosen, and may still be replaced.</summary>
    public readonly ScriptableEvent onRulesSetted = new();

    /// <summary>The level's balls and rules are set up and the first turn is prepared: the player can shoot.</summary>
    public readonly ScriptableEvent onFirstTurnReady = new();

    /// <summary>The player starts the level again, or is asked whether he wants to.</summary>
    [WrittenByOthers]
    public readonly BoolVariable isReplay = new();
}
