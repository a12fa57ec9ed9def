using System.Collections;

namespace Rackmoor;

/// <summary>Begins each turn.</summary>
public sealed partial class Match
{
    private bool isTurnWaiting;

    /// <summary>As soon as the match goes on.</summary>
    private bool isTurnDue;

    // The cue ball is on its way back, a reward flies, a turn is being taken back.
    private bool IsBusy => HudVariables.Instance.pocketRewardVisualAnimationRunning.Value || Undo.isRedoTurnActive.Value || Turns.hasPottedCueBall.Value
        || (IsMenuOpen && IsLost);

    private bool IsLost => !Ruleset.TurnRule.HasUnlimitedTurns() && Ruleset.TurnRule.RemainingTurns() <= 0;

    /// <summary>Finds the balls that count in this turn; late ones may enter first.</summary>
    public void UpdateCurrentTargetBalls()
    {
        Ruleset.SpawnerRule.SpawnBalls();
        RefillTargetBalls();
        Ruleset.TargetBallsRule.PrepareTurn();
        Ruleset.SequenceRule.OnPrepareTurn();
    }

    private void PrepareNewTurn()
    {
        if (IsBusy)
        {
            if (!isTurnWaiting)
            {
                isTurnWaiting = true;
                ResumableSurrogate.StartResumable(PrepareWhenFree(), this);
            }

            return;
        }

        variables.isLostGame.ResetVariable();
        Ruleset.MatchAwardsRule.PrepareTurn();
        Ruleset.TurnConditionalCommandRule.OnTurnStart();
        Turns.turnsLeftAwardAmount.Value = Ruleset.MatchAwardsRule.CalculateAwardForRemainingShots(Ruleset.TurnRule.RemainingTurns());
        UpdateCurrentTargetBalls();
        Ruleset.PocketRule.OnMatchPrepareNewTurn();
        Array.ForEach(Ruleset.ScoreShotRules, rule => rule.OnPrepareTurn());
        Ruleset.TurnRule.StartTurn();
        Ruleset.PocketRewardsRule.OnTurnStart(MatchTotalTargetBall - TotalPottedTargetBalls);
        MatchHistory.Instance.SaveMemento();

        Turns.ongoingShot.Value = Service.CurrentMatchState != MatchState.Ongoing;
        Turns.turnPrepared.Value = true;
        if (Service.CurrentMatchState == MatchState.Ongoing)
        {
            Service.TargetPocket.CacheTargetPocketAndTargetBall();
        }

        Service.DispatchOnMatchTurnStartEvent();
        Turns.onTurnReady.Trigger();
    }

    private IEnumerator PrepareWhenFree()
    {
        yield return new WaitWhile(() => IsBusy);
        isTurnWaiting = false;
        PrepareTurnToPlay();
    }

    /// <summary>A player who thinks of leaving gets it when he stays.</summary>
    private void PrepareTurnToPlay()
    {
        if (Service.CurrentMatchState == MatchState.Ongoing)
        {
            PrepareNewTurn();
        }
        else
        {
            isTurnDue = true;
        }
    }
}
