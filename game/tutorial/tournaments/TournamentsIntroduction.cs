using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The popup that tells what tournaments are: the five contests, a sign and a line for each.</summary>
public static class TournamentsIntroduction
{
    public static SceneNode Compose()
    {
        var popup = new FTUEPopup { tracker = FTUETracker.FtueTournamentsTracker };
        (TournamentData Type, LocalizedKey Text)[] contests =
        [
            (TournamentData.LevelRace, LocalizationKeys.TOURNAMENTS_INTRODUCTION_POPUP_LEVEL_RACE_TEXT),
            (TournamentData.PoolKing, LocalizationKeys.TOURNAMENTS_INTRODUCTION_POPUP_POOL_KING_TEXT),
            (TournamentData.StarRush, LocalizationKeys.TOURNAMENTS_INTRODUCTION_POPUP_STAR_RUSH_TEXT),
            (TournamentData.ProPotters, LocalizationKeys.TOURNAMENTS_INTRODUCTION_POPUP_PRO_POTTER_TEXT),
            (TournamentData.PocketGoodies, LocalizationKeys.TOURNAMENTS_INTRODUCTION_POPUP_POCKET_GOODIES_TEXT),
        ];
        var panel = Panel.Create(
            LocalizationKeys.TOURNAMENTS_INTRODUCTION_POPUP_TITLE,
            null,
            Place.Centre(900, 700, 0, -16),
            new SceneNode("Subtitle", Place.At(0.5f, 1, 800, 42, 0, -48)) { new Label { Style = TextStyles.Body with { Size = 30 }, MinSize = 18 }, new GTX_LocalizedKey(LocalizationKeys.TOURNAMENTS_INTRODUCTION_POPUP_SUBTITLE) },
            new SceneNode("Contests", Place.Fill(44, 0, 44, 108)) { contests.Select((contest, i) => TournamentRow.Create(i, contest.Type.buttonColor, contest.Type.icon, CreateWords(), new GTX_LocalizedKey(contest.Text))) },
            GameButton.Create(LocalizationKeys.TOURNAMENTS_INTRODUCTION_POPUP_LETS_GO_BUTTON, ButtonColor.Green, popup.NextStep, Place.At(0.5f, 0, 330, 96, 0, 30)));
        return LessonLook.Compose(
            popup,
            StateIdentifier.TournamentsIntroductionPopupState,
            new SceneNode("Step", Place.Fill()) { new FTUEPopupStep(), new CanvasGroup(), Dimmer.Create(), panel });
    }

    private static Label CreateWords() => new() { Style = TextStyles.Speech, Align = TextAlign.Left, MinSize = 18 };
}
