using Korvelin.Configuration;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How a tournament ends. The player sees it on the leaderboard; when he closes that, he gets what he has won.</summary>
public sealed partial class TournamentsService
{
    private Tournament? finished;

    public event Action<Tournament>? OnCurrentTournamentFinished;

    /// <summary>Null before one has ended in this run of the game.</summary>
    public TournamentResult? LastTournamentResult { get; private set; }

    public bool CanReceiveReward(int position) => ConfigurationService.Get<TournamentRewards>().ContainsKey(position);

    public string GetTournamentRewardID(int position, LeagueData league) =>
        string.Format(ConfigurationService.Get<TournamentRewards>()[position].RewardName, league.name.ToLowerInvariant());

    /// <summary>The box that a place brings; null for one that brings nothing. It looks the same in all leagues.</summary>
    public Sprite? GetTournamentRewardBoxVisual(int position) =>
        CanReceiveReward(position) ? RewardService.Instance.productVisuals.GetVisualForProductByID(ConfigurationService.Get<TournamentRewards>()[position].RewardName)?.Sprite : null;

    /// <summary>What a place brings; null for one that brings nothing.</summary>
    public RewardData? FindReward(int position, LeagueData league)
    {
        if (!CanReceiveReward(position))
        {
            return null;
        }

        var reward = new RewardData(TransactionsContextKeys.TOURNAMENT, GetTournamentRewardID(position, league));
        return MysteryBoxesService.Instance.TryGetMysteryBoxRewardDataByBoxID(reward.RewardName, reward) ? reward : null;
    }

    private void FinishCurrentTournament(Tournament tournament)
    {
        finished = tournament;
        Listen(null);
        LastTournamentResult = new(tournament.LocalPlayer.Position, LeaguesService.Instance.CurrentLeagueData, tournament.LocalPlayer.Score > 0);
        OnCurrentTournamentFinished?.Invoke(tournament);
        StateIdentifier.TournamentPopupState.Enter();
    }

    private void OnTournamentPopupClosed(StateIdentifier state)
    {
        if (finished is { } tournament && tournament == CurrentTournament)
        {
            HandleTournamentOutcome(tournament, LastTournamentResult!);
        }
    }

    /// <summary>All of it is saved together: no prize is lost, and nobody moves twice.</summary>
    internal void HandleTournamentOutcome(Tournament tournament, TournamentResult result)
    {
        TournamentLeaderboardsImplementation.Queue(tournament, result.League.vandrelLeagueId, result.Position, result.Promoted, result.Demoted);
        var reward = FindReward(result.Position, result.League);
        if (reward?.OpenBoxAnimationSettings is { } opening)
        {
            opening.SetTitleAndSubtitle(tournament.Name, LocalizationKeys.TOURNAMENTS_BOX_REWARD.FormatLocalized(result.Position));
            opening.boxSprite = GetTournamentRewardBoxVisual(result.Position);
        }

        if (result.Promoted || result.Demoted)
        {
            // Before the prize, whose chest would open at once.
            StateIdentifier.LeaguesPopupState.Enter();
        }

        PlayerDataService.Instance.SaveTogether(() =>
        {
            LeaguesService.Instance.OnTournamentOutcome(result);
            reward?.AddToPlayerAsBox();
            UpdateDifficultyTier(result.Position);

            // Perhaps none can follow it: it must be gone all the same.
            PersistentData.SetCurrentTournament(null);
            ScheduleNewTournament();
        });
    }

    /// <summary>Who does well gets better robots.</summary>
    private void UpdateDifficultyTier(int position)
    {
        var change = (position < Settings.TopPositionForIncreaseDifficultyTier ? 1 : 0)
            + (position == 1 ? 1 : 0)
            - (position > Settings.TotalFakeParticipants + 1 - Settings.BottomPositionForDecreaseDifficultyTier ? 1 : 0);
        PersistentData.SetBotDifficultyTier(PersistentData.BotDifficultyTier + change);
    }
}
