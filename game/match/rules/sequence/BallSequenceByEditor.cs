namespace Rackmoor;

/// <summary>The level gives balls a place in the order. Balls that share one form a group, potted in any order.</summary>
public sealed class BallSequenceByEditor : BallSequenceRule
{
    private BallVariables[] Groups => SequenceVariables.Instance.ballSequencesValues.Values;

    private BallVariables? CurrentGroup => Groups.ElementAtOrDefault(SequenceVariables.Instance.currentSequenceIndex.Value);

    public override void SetupSequence(List<Ball> balls)
    {
        SequenceVariables.Instance.currentSequenceIndex.Value = 0;
        SequenceVariables.Instance.ballSequencesValues.SetValues(
        [
            .. balls
                .Where(ball => ball.GetComponent<BallSequencer>() is { UseBallSequence: true })
                .GroupBy(ball => ball.GetComponent<BallSequencer>()!.Sequence)
                .OrderBy(group => group.Key)
                .Select(group => new BallVariables { name = $"Sequence {group.Key}", values = [.. group] }),
        ]);
        SequenceVariables.Instance.currentBallSequence.SetValues([.. Groups.SelectMany(group => group.Values)]);
        TableVariables.Instance.matchTotalTargetBalls.Value = SequenceVariables.Instance.currentBallSequence.Values.Length;
    }

    public override bool IsBallTarget(Ball ball) => Groups.Length == 0 || CurrentGroup?.Contains(ball) == true;

    public override void OnBallPotted(Ball ball)
    {
        if (CurrentGroup is not { } group || !group.Contains(ball))
        {
            return;
        }

        group.RemoveValue(ball);
        if (group.Values.Length == 0)
        {
            SequenceVariables.Instance.currentSequenceIndex.Value++;
            ProcessTurnTargets();
        }
    }

    public override void OnPrepareTurn()
    {
        ProcessTurnTargets();
        if (CurrentGroup is null)
        {
            GameplayService.Instance.SetCurrentMatchState(MatchState.PrepareWin);
        }
    }

    private void ProcessTurnTargets() => TableVariables.Instance.currentTargetBalls.SetValues([.. CurrentGroup?.Values.Where(ball => ball.IsInPlay()) ?? []]);
}
