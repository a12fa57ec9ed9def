namespace Rackmoor;

/// <summary>The level gives balls a place in the order. Balls that share one form a group, potted in any order.</summary>
public sealed class BallSequenceByEditor : BallSequenceRule
{
    private BallVariables[] Groups => Variables.ballSequencesValues.Values;

    private BallVariables? CurrentGroup => Groups.ElementAtOrDefault(Variables.currentSequenceIndex.Value);

    public override void SetupSequence(List<Ball> balls)
    {
        Variables.currentSequenceIndex.Value = 0;
        Variables.ballSequencesValues.SetValues(
        [
            .. balls
                .Where(ball => ball.GetComponent<BallSequencer>() is { UseBallSequence: true })
                .GroupBy(ball => ball.GetComponent<BallSequencer>()!.Sequence)
                .OrderBy(group => group.Key)
                .Select(group => new BallVariables { name = $"Sequence {group.Key}", values = [.. group] }),
        ]);
        Variables.currentBallSequence.SetValues([.. Groups.SelectMany(group => group.Values)]);
        Variables.matchTotalTargetBalls.Value = Variables.currentBallSequence.Values.Length;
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
            Variables.currentSequenceIndex.Value++;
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

    private void ProcessTurnTargets() => Variables.currentTargetBalls.SetValues([.. CurrentGroup?.Values.Where(ball => ball.IsInPlay()) ?? []]);
}
