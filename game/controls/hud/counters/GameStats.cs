namespace Rackmoor;

/// <summary>Holds the display of the goal that fits the level's rules.</summary>
public sealed class GameStats : SceneComponent
{
    public required SceneNode potHUDContainer;

    private readonly IReadOnlyVariable<Ruleset?> rulesetVariable = MatchVariables.Instance.currentRuleset;
    private readonly PotHudVariable currentPotHud = HudVariables.Instance.currentPotHud;

    protected override void OnWake()
    {
        rulesetVariable.OnValueSet += RulesetVariableSet;
        RulesetVariableSet(rulesetVariable.Value);
    }

    protected override void OnDestroy() => rulesetVariable.OnValueSet -= RulesetVariableSet;

    private void RulesetVariableSet(Ruleset? ruleset)
    {
        if (ruleset?.HUDRule.PotHUDBlueprint is { } potBlueprint)
        {
            SetupHUD(potBlueprint);
        }
    }

    private void SetupHUD(Blueprint potBlueprint)
    {
        currentPotHud.Value?.Node.Destroy();
        potBlueprint.Create(potHUDContainer);
    }
}
