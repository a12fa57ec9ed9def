using Korvelin.Localization;

namespace Rackmoor;

/// <summary>
/// Takes one kind of decision in a match. All matches share the game's rules: what a rule keeps has to be put in order
/// when a match is set up.
/// </summary>
public abstract class RuleBase : DataAsset
{
    /// <summary>The key of the words that tell the player of the rule; empty when there is nothing to tell.</summary>
    public string description = "";

    /// <summary>Shows the rule before a level is played; null for a rule that is not listed.</summary>
    public RuleNodeBlueprint? RuleNodeBlueprint { get; init; }

    public virtual string Description => description.Length > 0 ? LocalizationService.GetLocalizedText(description) : "";

    protected static MatchVariables Variables => MatchVariables.Instance;

    protected static MatchState MatchState => GameplayService.Instance.CurrentMatchState;

    /// <summary>Whether levels with these choices get the rule. Some rules are chosen by name instead.</summary>
    public virtual bool IsActive(RulesetIndexer indexer) => true;

    /// <summary>The match is over, or its scene is left. May come more than once.</summary>
    public virtual void OnMatchEnd()
    {
    }
}
