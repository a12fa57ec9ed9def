namespace Rackmoor;

public class BallVariablesHistoryElement(BallVariables target) : HistoryElement<BallVariablesMemento, BallVariables>(target)
{
    protected override BallVariablesMemento Capture() => new(Target);
}

/// <summary>Which balls were listed, and where each of them was.</summary>
public class BallVariablesMemento(BallVariables target) : Memento<BallVariables>(target)
{
    public Ball[] Values { get; } = [.. target.Values];

    public BallMemento[] BallMementos { get; } = [.. target.Values.Select(ball => new BallMemento(ball))];

    public override void LoadToTarget()
    {
        Target.SetValues([.. Values]);
        Array.ForEach(BallMementos, memento => memento.LoadToTarget());
    }
}
