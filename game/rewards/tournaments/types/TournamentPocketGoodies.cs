/*
 * Counts the gifts a player gets out of pockets during a match and offers new ones.
 * OnMatchPrepared hooks into the rule of the running match, OnTurnStarted drops gifts that were
 * undone and may start the routine that offers the next, and OnRewarded notes each gift won.
 * LeaveMatch undoes all of this and empties the list, so the base class must have called
 * CountScorePoints before the match is left.
 */
using System.Collections;

namespace Rackmoor;

/// <summary>Who collects the most gifts out of pockets?</summary>
public sealed class TournamentPocketGoodies : TournamentMatchWinningBase, IHasTournamentMatchProgress
{
    /// <summary>For each gift the first turn after it.</summary>
    private readonly List<int> collectedPocketGoodies = [];
    private PocketRewardsRuleOn? currentPocketRewardsRule;
    private Routine? showPocketGoodieResumable;

    private static int CurrentTurn => TurnVariables.Instance.currentTurn.Value;

    public int GetCurrentTournamentMatchScorePoints() => collectedPocketGoodies.Count * (HasCrown ? 2 : 1);

    public override void RegisterListeners()
    {
        base.RegisterListeners();
        Gameplay.OnMatchPreparedEvent += OnMatchPrepared;
    }

    public override void UnregisterListeners()
    {
        Gameplay.OnMatchPreparedEvent -= OnMatchPrepared;
        LeaveMatch();
        base.UnregisterListeners();
    }

    public override void JoinMatch()
    {
        base.JoinMatch();
        // When the tournament is joined in the middle of a match, the prepared event has already
        // passed, so its work is done here.
        if (MatchVariables.Instance.isMatchRunning.Value)
        {
            OnMatchPrepared();
        }
    }

    protected override int CountScorePoints() => GetCurrentTournamentMatchScorePoints();

    protected override void OnMatchEndedEvent()
    {
        LeaveMatch();
        base.OnMatchEndedEvent();
    }

    private void OnMatchPrepared()
    {
        // Leaving first makes a repeated call harmless: the handlers are never attached twice, and
        // the count starts from zero.
        LeaveMatch();
        if (!IsCurrentLevelIneligible && Gameplay.CurrentMatch!.Ruleset.PocketRewardsRule is PocketRewardsRuleOn rule)
        {
            currentPocketRewardsRule = rule;
            rule.OnRewardedEvent += OnRewarded;
            Gameplay.OnMatchTurnStartEvent += OnTurnStarted;
        }
    }

    private void LeaveMatch()
    {
        collectedPocketGoodies.Clear();
        ResumableSurrogate.StopAndClear(ref showPocketGoodieResumable);
        Gameplay.OnMatchTurnStartEvent -= OnTurnStarted;
        currentPocketRewardsRule?.OnRewardedEvent -= OnRewarded;
        currentPocketRewardsRule = null;
    }

    private void OnRewarded(string rewardId)
    {
        if (rewardId == PocketRewardIds.PocketGoodies)
        {
            // A gift won with the shot of turn 4 is noted as 5. If that shot is taken back, the
            // turn is 4 again, and 5 > 4 removes the gift; when turn 5 starts normally, it stays.
            collectedPocketGoodies.Add(CurrentTurn);
        }
    }

    private void OnTurnStarted()
    {
        // A shot that is taken back takes its gift along.
        collectedPocketGoodies.RemoveAll(turn => turn > CurrentTurn);
        // While an award is still waiting in a pocket, no other is offered.
        if (!currentPocketRewardsRule!.PocketRewardAvailable)
        {
            ResumableSurrogate.StopAndStart(ref showPocketGoodieResumable, WaitOneFrameAndTryToShowPocketGoodieEnumerator(currentPocketRewardsRule));
        }
    }

    /// <summary>On the newest level gifts come most often.</summary>
    private static IEnumerator WaitOneFrameAndTryToShowPocketGoodieEnumerator(PocketRewardsRuleOn rule)
    {
        yield return null;
        var settings = TournamentsService.Instance.Settings;
        // On level index 30 of 40 progress is 0.75, so a multiplier of 0.4 gives a chance of 0.3,
        // unless the minimum is higher. The lower bound of 1 avoids a division by zero.
        var progress = Profile.CurrentLevelNumberIndex / (float)Math.Max(1, Profile.MaximumUnlockedLevelIndex);
        // The state is read after the wait, as the match may have ended in that frame. Without a
        // target pocket nothing is offered this turn.
        if (Gameplay.CurrentMatchState == MatchState.Ongoing
            && Application.Random.Unit() <= Math.Max(settings.PocketGoodiesMinimumChance, progress * settings.PocketGoodiesMaximumChanceMultiplier)
            && Gameplay.TargetPocket.GetTargetPocket() is { } pocket)
        {
            rule.SelectAward(PocketRewardIds.PocketGoodies, pocket);
        }
    }
}
