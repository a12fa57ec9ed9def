/*
 * Runs the open leaderboard: the list of rows, the player's pinned row, the prize tooltip and the
 * countdown. OnStart takes one snapshot of the standings and connects the parts; a second snapshot
 * follows when the tournament finishes. OnLateUpdate decides whether the pinned row stands in for
 * the player's row in the list. The public parts are filled from outside, and without a list the
 * popup leaves all this undone.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The leaderboard. It shows the places of the moment at which it opened, or at which the tournament ended.</summary>
public sealed class TournamentPopup : Popup
{
    public LeaderboardList? participantsScrollRect;
    public TournamentParticipantUI? pinnedLocalPlayerUI;
    public TournamentParticipantRewardTooltipUI? rewardTooltipUI;
    public Counter? remainingTime;

    private Routine? climbing;

    private bool IsClimbing => climbing is { IsRunning: true };

    private static TournamentsService Service => TournamentsService.Instance;

    public static SceneNode Compose() => LeaderboardLook.Compose(new TournamentPopup(), Service.CurrentTournament);

    /// <summary>Shows how the player has climbed with his last win. A click ends it, and so does Esc.</summary>
    public void AnimatePlayerSurpassing()
    {
        if (participantsScrollRect is not null)
        {
            // Passes the running climb by reference, so a second call stops it before its own
            // begins and IsClimbing follows the new one.
            ResumableSurrogate.StopAndStart(ref climbing, participantsScrollRect.Climb(), this);
        }
    }

    public override void ClosePopup()
    {
        // Whoever presses Esc while he climbs wants to see where he has come.
        if (!IsClimbing || !StateIdentifier.IsOpen())
        {
            base.ClosePopup();
        }
    }

    protected override void OnStart()
    {
        if (participantsScrollRect is null)
        {
            return;
        }

        UpdateData();
        // The list's rows and the pinned row share one tooltip, so opening it for one closes it
        // for the other.
        participantsScrollRect.OnBoxClicked += rewardTooltipUI!.Toggle;
        pinnedLocalPlayerUI!.OnBoxClicked += rewardTooltipUI.Toggle;
        participantsScrollRect.Scrolled += rewardTooltipUI.Hide;
        Service.OnUpdate += UpdateCountdownText;
        Service.OnCurrentTournamentFinished += OnCurrentTournamentFinished;
        // The service is a shared instance and would go on calling a popup that has ended, so both
        // handlers are taken off again.
        AtEnd(() =>
        {
            Service.OnUpdate -= UpdateCountdownText;
            Service.OnCurrentTournamentFinished -= OnCurrentTournamentFinished;
        });
    }

    protected override void OnLateUpdate()
    {
        if (participantsScrollRect is { } list)
        {
            // OwnSide is negative when the player's row is beyond the upper edge, and 0 needs no
            // pinned row. During a climb 0 is forced, so the player isn't seen twice.
            var side = IsClimbing ? 0 : list.OwnSide;
            pinnedLocalPlayerUI!.Node.IsActive = side != 0;
            if (side < 0)
            {
                pinnedLocalPlayerUI.PinToTop();
            }
            else
            {
                pinnedLocalPlayerUI.PinToBottom();
            }
        }
    }

    private void UpdateData()
    {
        // The list and the pinned row are fed from the same array, so they can't disagree about
        // the player's place.
        var standings = Standing.TakeAll(Service.CurrentTournament!);
        participantsScrollRect!.Show(standings);
        // Comes after Show, because the rows to jump to must exist.
        participantsScrollRect.JumpToOwn();
        pinnedLocalPlayerUI!.SetData(Array.Find(standings, standing => standing.IsOwn)!);
        UpdateCountdownText();
    }

    /// <summary>
    /// A missing tournament fails the pattern as a finished one does, and both show the text for
    /// the end.
    /// </summary>
    private void UpdateCountdownText() => remainingTime!.Text = Service.CurrentTournament is { IsFinished: false }
        ? LocalizationKeys.TOURNAMENTS_COUNTDOWN.FormatLocalized(Service.GetCountDownText()!)
        : LocalizationKeys.TOURNAMENTS_POPUP_TOURNAMENTFINISHED.Localize();

    private void OnCurrentTournamentFinished(Tournament tournament) => UpdateData();
}
