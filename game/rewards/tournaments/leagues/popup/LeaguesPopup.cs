/*
 * Plays the change of league from the last tournament's result. OnStart turns the old and the new
 * league into indexes, and AnimateEntrance sets the starting picture and then queues one sequence:
 * slide, unlocking if the player rises, and at last the button. The indexes serve both for
 * leagueBadges and for the row's shift, so the badges must stand in the order of the leagues.
 */
namespace Rackmoor;

/// <summary>Shows how the player goes up into a better league, or down. His prize comes next.</summary>
public sealed class LeaguesPopup : Popup
{
    private const float Start = 0.4f;
    private const float SlideTime = 0.6f;

    /// <summary>After the slide, when the new badge has landed.</summary>
    private const float Landing = 0.416f;
    private const float ShakeTime = 0.15f;
    private const float ButtonRise = 25;

    public required LeagueBadgeUI[] leagueBadges;

    /// <summary>All badges, which slide through the middle.</summary>
    public required RectTransform scrollRect;
    public required SceneNode okButton;
    public required SceneNode stage;

    /// <summary>Developers open it before any tournament has ended.</summary>
    private static TournamentResult Result => TournamentsService.Instance.LastTournamentResult ?? new(1, LeaguesService.Instance.CurrentLeagueData, HasPlayed: true);

    public static SceneNode Compose() => LeaguesPopupLook.Compose(Result);

    public override void ShowPopup() => ShowPopup(null, 0.4f);

    protected override void OnStart() =>
        AnimateEntrance(LeagueData.Values.IndexOf(Result.League), LeagueData.Values.IndexOf(Result.NextLeague));

    private void AnimateEntrance(int from, int to)
    {
        var group = okButton.GetOrAddComponent<CanvasGroup>();
        group.Alpha = 0;
        // Lowered first; the last tween lifts it by the same 25.
        okButton.Rect.AnchoredPosition -= new System.Numerics.Vector2(0, ButtonRise);
        // Brings the old league's badge to the middle. From Silver (1) to Gold (2) the row starts
        // at -318 and slides to -636.
        scrollRect.AnchoredPosition = new(-from * LeagueBadgeUI.BadgeWidth, scrollRect.AnchoredPosition.Y);
        // Completed at once, so the old badge is already large when the popup appears.
        leagueBadges[from].DOHighlightScale(0).Complete();

        var entrance = new Sequence()
            .Insert(Start, scrollRect.AnchoredMoveToX(-to * LeagueBadgeUI.BadgeWidth, SlideTime).WithEase(Ease.InOutQuad))
            .Insert(Start, leagueBadges[from].DONormalScale(SlideTime))
            .Insert(Start, leagueBadges[to].DOHighlightPlusScale(SlideTime))
            .LinkedTo(this);
        var end = Start + SlideTime;
        // Going down skips sparks, sound and shake, so there the button starts to appear at 1.0
        // seconds.
        if (to > from)
        {
            entrance.Insert(end, leagueBadges[to].PlayUnlockAnimation);
            entrance.Insert(end, () => AudioEvents.UnlockNewLevel.Trigger(1));
            // Moves what follows to 1.0 + 0.416 = 1.416 seconds, when the stage shakes and the
            // button begins to fade in.
            end += Landing;
            entrance.Insert(end, stage.Transform.ShakePosition(ShakeTime, 9, 40));
        }

        entrance.Insert(end, group.FadeTo(1, 0.3f));
        // The target is worked out now, while the button is lowered, so adding the 25 gives back
        // its proper place.
        entrance.Insert(end + 0.2f, okButton.Rect.AnchoredMoveToY(okButton.Rect.AnchoredPosition.Y + ButtonRise, 0.3f).WithEase(Ease.OutQuad));
    }
}
