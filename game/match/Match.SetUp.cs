namespace Rackmoor;

/// <summary>Puts everything in order for the first turn.</summary>
public sealed partial class Match
{
    /// <summary>The order matters: each rule finds in place what the ones before it have set.</summary>
    private void SetupMatch()
    {
        Turns.turnPrepared.Value = false;
        variables.isMatchRunning.Value = true;
        MatchHistory.Instance.ResetMementos();
        MatchOutcome.Clear(CurrentLevel.LevelNumber);
        Service.DispatchOnLevelLoadedEvent();
        Analytics.OnStart();
        variables.isLostGame.ResetVariable();
        Service.ResetMatchState();
        Table.pottedBalls.Clear();
        Table.pottedTargetBalls.Clear();
        CurrentTable.Initialize(this, Table.currentBalls.Values, Table.cueBall.Value, tableProperties!, CurrentLevel.RandomBallPlacement);
        AudioEvents.Rack.Trigger();

        SetupBalls();
        SetupRules();

        AudioEvents.ChangeTurn.Trigger();
        Service.DispatchOnMatchPreparedEvent();
        PrepareNewTurn();
        variables.onFirstTurnReady.Trigger();
        BlackOverlayService.Instance.FadeOut();
        started = true;
    }

    private void SetupBalls()
    {
        Ruleset.SpawnerRule.PrepareSpawns([.. Table.currentBalls.Values]);
        Ruleset.SequenceRule.SetupSequence([.. Table.currentBalls.Values]);
        Ruleset.TargetBallsRule.SetupTargets([.. Table.currentBalls.Values]);
        RefillTargetBalls();
        if (Table.matchTotalTargetBalls.Value == 0)
        {
            // No rule has counted them: all count.
            Table.matchTotalTargetBalls.Value = Table.currentTargetBalls.Values.Length;
        }
    }

    private void SetupRules()
    {
        Ruleset.TurnRule.PrepareTurns();
        Ruleset.MatchAwardsRule.PrepareTurns();
        Ruleset.TurnConditionalCommandRule.OnMatchStart();
        Array.ForEach(Ruleset.ScoreShotRules, rule => rule.OnMatchStart());
        Array.ForEach(Ruleset.BallPottedRules, rule => rule.OnMatchStart());
        Ruleset.ConsumablesRule.Setup();
        ScoringSystem.Instance.SetupMatch();
        Ruleset.DifficultySegmentationRule.OnMatchStart();
        Ruleset.PocketRewardsRule.OnMatchStart();
        Ruleset.FailsCounterRule.OnMatchStart();
    }

    private void RefillTargetBalls() => Table.currentTargetBalls.SetValues([.. Table.currentBalls.Values.Where(ball => ball.Type != BallType.Cue)]);
}
