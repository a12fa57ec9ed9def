using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Says how many turns are left. Belongs beside its text's <see cref="ClipPlayer"/>.</summary>
public sealed class TurnStat : SceneComponent
{
    public required Label turnLabel;
    public LocalizedKey singleTurnLabelFormat = LocalizationKeys.RULES_SHOT_LEFT;
    public LocalizedKey multipleTurnLabelFormat = LocalizationKeys.RULES_SHOTS_LEFT;
    public LocalizedKey unlimitedTurnLabel = LocalizationKeys.RULES_UNLIMITED_SHOTS_LEFT;

    private readonly MatchVariables variables = MatchVariables.Instance;

    private static TurnVariables Turns => TurnVariables.Instance;

    protected override void OnStart()
    {
        this.Follow(Turns.turnsLeftVisualModifier, OnTurnsLeftAnimationItemDeparted);
        this.Follow(Turns.currentTurn, UpdateLabel);
        this.Follow(Turns.extraShots, UpdateLabel);
        this.Follow(Turns.decreasedShotsVariable, UpdateLabel);
        this.Follow(Turns.difficultySegmentationShots, UpdateLabel);
        this.Follow(variables.currentRuleset, CurrentLevelSet);
        LocalizationService.LanguageUpdated += OnLanguageUpdated;
        AtEnd(() => LocalizationService.LanguageUpdated -= OnLanguageUpdated);
        UpdateLabel();
    }

    private void OnTurnsLeftAnimationItemDeparted(int modifier)
    {
        GetComponent<ClipPlayer>()?.Rewind();
        GetComponent<ClipPlayer>()?.Play();
        UpdateLabel();
    }

    private void CurrentLevelSet(Ruleset? ruleset) => UpdateLabel();

    private void OnLanguageUpdated(string language) => UpdateLabel();

    private void UpdateLabel(int changed) => UpdateLabel();

    private void UpdateLabel()
    {
        if (variables.currentRuleset.Value?.TurnRule is not { } rule)
        {
            return;
        }

        var left = Math.Max(rule.RemainingTurns() + Turns.turnsLeftVisualModifier.Value, 0);
        turnLabel.Text = rule.HasUnlimitedTurns()
            ? unlimitedTurnLabel.Localize()
            : (left == 1 ? singleTurnLabelFormat : multipleTurnLabelFormat).FormatLocalized(left);
    }
}
