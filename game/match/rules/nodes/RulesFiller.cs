/*
 * Fills a scroll list with the descriptions of the current ruleset's rules. Create puts this
 * component on the list's own node; enabling it fills the list, and a change of language fills it
 * again. Height follows from the lines present, so it is up to date only after a fill.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Tells the rules of the match that is played, a line for each.</summary>
public sealed class RulesFiller : SceneComponent
{
    private const float LineHeight = 40;

    private readonly VerticalScrollList scrollList;

    private RulesFiller(VerticalScrollList scrollList) => this.scrollList = scrollList;

    /// <summary>The height of all lines together.</summary>
    public float Height => scrollList.ChildrenCount * LineHeight;

    public static SceneNode Create(RectTransform place)
    {
        var node = VerticalScrollList.Create(place);
        node.Add(new RulesFiller(node.GetComponent<VerticalScrollList>()!));
        return node;
    }

    public void FillRules()
    {
        // Cleared before the ruleset is checked, so that a refill doubles no line and a missing
        // ruleset leaves the list empty.
        scrollList.Clear();
        if (MatchVariables.Instance.currentRuleset.Value is not { } rules)
        {
            return;
        }

        foreach (var rule in new RuleBase[] { rules.TargetBallsRule, rules.SequenceRule, rules.PocketRule, rules.SpawnerRule })
        {
            // A rule with a null or empty description gets no line and adds nothing to Height.
            if (rule.Description is { Length: > 0 } description)
            {
                scrollList.AddObject(new("Rule", Place.Centre(100, LineHeight)) { new Label { Text = description, Style = TextStyles.Body with { Size = 26 }, MinSize = 16 } });
            }
        }
    }

    protected override void OnEnable()
    {
        LocalizationService.LanguageUpdated += OnLanguageChange;
        // Otherwise the service would go on calling this list.
        AtEnd(() => LocalizationService.LanguageUpdated -= OnLanguageChange);
        FillRules();
    }

    private void OnLanguageChange(string language) => FillRules();
}
