using Korvelin.Localization;

namespace Rackmoor;

/// <summary>What counts in the tournament, who goes up, and who the others are.</summary>
public sealed class TournamentRulesPopup : Popup
{
    private const float RuleHeight = 72;
    private const float HeadHeight = 176;

    public static SceneNode Compose()
    {
        var popup = new TournamentRulesPopup();
        // Before any tournament those of the first.
        var type = TournamentsService.Instance.CurrentTournament?.Data ?? TournamentData.Values.Items[0];
        LocalizedKey[] rules = [.. type.rulesLocalizedKeys, LocalizationKeys.TOURNAMENTS_RULE_LEAGUES, LocalizationKeys.TOURNAMENTS_RULE_ROBOTS];
        var rulesContainer = new SceneNode("Rules", Place.Fill(50, 0, 50, HeadHeight))
        {
            rules.Select((rule, i) => new SceneNode("Rule", Place.Top(RuleHeight, -i * RuleHeight)) { new Label { Text = $"- {rule.Localize()}", Style = TextStyles.Speech with { Size = 27 }, Align = TextAlign.Left, Wraps = true, MinSize = 18 } }),
        };
        return PopupScreen.Create(popup, Panel.Create(
            type.nameLocalizedKey,
            popup.ClosePopup,
            Place.Centre(820, HeadHeight + RuleHeight * rules.Length + 70),
            new SceneNode("Sign", Place.At(0.5f, 1, 116, 116, 0, -44)) { new Image { Picture = type.icon, IsHitTarget = false } },
            rulesContainer));
    }
}
