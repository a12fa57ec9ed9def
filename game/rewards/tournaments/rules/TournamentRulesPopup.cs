/*
 * Builds the card that explains the current tournament. Compose pairs the type's own rules with
 * their signs, appends the two rules that hold for every type, and sizes the panel to the number
 * of rows. Zip stops at the shorter list, so a rule without a sign gets no row.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>What counts in the tournament, who goes up, and who the others are.</summary>
public sealed class TournamentRulesPopup : Popup
{
    private const float HeadHeight = 132;
    private const float FootHeight = 188;

    public static SceneNode Compose()
    {
        var popup = new TournamentRulesPopup();
        // Before any tournament those of the first.
        var type = TournamentsService.Instance.CurrentTournament?.Data ?? TournamentData.Values.Items[0];
        // The rows borrow the button colours of the tournaments and start over when there are more
        // rows than colours.
        var colors = TournamentData.Values.Items.Select(tournament => tournament.buttonColor).ToArray();
        (LocalizedKey Text, Picture Sign)[] rules =
        [
            .. type.rulesLocalizedKeys.Zip(type.ruleSigns),
            (LocalizationKeys.TOURNAMENTS_RULE_LEAGUES, Icons.Rise),
            (LocalizationKeys.TOURNAMENTS_RULE_ROBOTS, Icons.Robot),
        ];
        // With three rules of its own a type has five rows, and the panel is 132 + 78 * 5 + 188 =
        // 710 high.
        return PopupScreen.Create(popup, Panel.Create(
            type.nameLocalizedKey,
            null,
            Place.Centre(960, HeadHeight + TournamentRow.Step * rules.Length + FootHeight, 0, -16),
            new SceneNode("Sign", Place.At(0.5f, 1, 84, 84, 0, -38)) { new Image { Picture = type.icon, IsHitTarget = false } },
            new SceneNode("Rules", Place.Fill(44, 0, 44, HeadHeight)) { rules.Select((rule, i) => TournamentRow.Create(i, colors[i % colors.Length], rule.Sign, CreateWords(rule.Text))) },
            GameButton.Create(LocalizationKeys.OK_BUTTON_LABEL, ButtonColor.Green, popup.ClosePopup, Place.At(0.5f, 0, 290, 96, 0, 28))));
    }

    private static Label CreateWords(LocalizedKey rule) =>
        new() { Text = rule.Localize(), Style = TextStyles.Speech with { Size = 28, LineHeight = 1.05f }, Align = TextAlign.Left, Wraps = true, MinSize = 18 };
}
