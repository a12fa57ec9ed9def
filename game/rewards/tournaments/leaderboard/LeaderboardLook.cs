using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How the leaderboard is composed.</summary>
internal static class LeaderboardLook
{
    private const float HeadHeight = 134;

    public static SceneNode Compose(TournamentPopup popup, Tournament? tournament) =>
        tournament is null ? ComposeLocked(popup) : Compose(popup, tournament.Data, tournament.Name);

    private static SceneNode Compose(TournamentPopup popup, TournamentData type, string name)
    {
        var list = popup.participantsScrollRect = new();
        var pinned = TournamentParticipantUI.Create(Place.Top(TournamentParticipantUI.Height));
        var time = Counter.Create(Icons.Stopwatch, "", place: Place.At(0.5f, 1, 380, 50, 14, -40));
        var tooltip = TournamentParticipantRewardTooltipUI.Create();
        popup.pinnedLocalPlayerUI = pinned.GetComponent<TournamentParticipantUI>();
        popup.remainingTime = time.GetComponent<Counter>();
        popup.rewardTooltipUI = tooltip.GetComponent<TournamentParticipantRewardTooltipUI>();
        var panel = Panel.Create(
            name,
            popup.ClosePopup,
            Place.Centre(1000, 800, 0, -20),
            time,
            new SceneNode("Tip", Place.At(0.5f, 1, 640, 32, 0, -95)) { new Label { Style = TextStyles.Body with { Size = 24 }, MinSize = 15 }, new GTX_LocalizedKey(type.tipLocalizedKey) },
            IconButton.Create(Glyphs.Question, ButtonColor.Blue, StateIdentifier.TournamentRulesPopup.Enter, Place.At(1, 1, 66, 66, -24, -40)),
            new SceneNode("List", Place.Fill(0, 2, 0, HeadHeight)) { new RectMask(), new SceneNode("Rows", Place.Fill(0, -LeaderboardList.Overhang)) { new CanvasGroup(), list } },
            new SceneNode("Pinned", Place.Fill(12, 8, 12, HeadHeight + 4)) { pinned },
            LeagueIcon.Create(Place.At(0, 1, 84, 84, 20, -30)));
        panel.GetComponent<Image>()!.Picture = new PanelFrame(type.buttonColor);
        return PopupScreen.Create(popup, panel, tooltip);
    }

    /// <summary>Says only what opens it.</summary>
    private static SceneNode ComposeLocked(TournamentPopup popup) => PopupScreen.Create(popup, Panel.Create(
        LocalizationKeys.TOURNAMENTS_TITLE,
        popup.ClosePopup,
        Place.Centre(760, 460),
        new SceneNode("Lock", Place.Centre(170, 170, 0, 30)) { new Image { Picture = Icons.Padlock, IsHitTarget = false } },
        new SceneNode("Text", Place.Bottom(80, 40))
        {
            new Label { Text = LocalizationKeys.TOURNAMENTS_LOCKED.FormatLocalized(TournamentsService.Instance.Settings.UnlockLevel), Style = TextStyles.Headline, MinSize = 24 },
        }));
}
