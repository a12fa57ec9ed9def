/*
 * Puts the goal display that the current ruleset names into its container, on waking and whenever
 * the ruleset changes. A null ruleset, or one without a blueprint, leaves the present display
 * standing.
 */
namespace Rackmoor;

/// <summary>Holds the display of the goal that fits the level's rules.</summary>
public sealed class GameStats : SceneComponent
{
    public required SceneNode potHUDContainer;

    private readonly IReadOnlyVariable<Ruleset?> rulesetVariable = MatchVariables.Instance.currentRuleset;
    private readonly PotHudVariable currentPotHud = HudVariables.Instance.currentPotHud;

    protected override void OnWake()
    {
        this.Follow(rulesetVariable, RulesetVariableSet);
        RulesetVariableSet(rulesetVariable.Value);
    }

    private void RulesetVariableSet(Ruleset? ruleset)
    {
        if (ruleset?.HUDRule.PotHUDBlueprint is { } potBlueprint)
        {
            SetupHUD(potBlueprint);
        }
    }

    private void SetupHUD(Blueprint potBlueprint)
    {
        // Must come before Create: the new display registers in this same variable, and could
        // otherwise be the one destroyed.
        currentPotHud.Value?.Node.Destroy();
        potBlueprint.Create(potHUDContainer);
    }
}
