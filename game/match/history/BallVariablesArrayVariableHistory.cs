namespace Rackmoor;

public class BallVariablesArrayVariableHistoryElement(BallVariablesArrayVariable target)
    : HistoryElement<BallVariablesArrayVariableMemento, BallVariablesArrayVariable>(target)
{
    protected override BallVariablesArrayVariableMemento Capture() => new(Target);
}

/// <summary>Which lists there were, and what was in each of them.</summary>
public class BallVariablesArrayVariableMemento(BallVariablesArrayVariable target) : Memento<BallVariablesArrayVariable>(target)
{
    public BallVariables[] Values { get; } = [.. target.Values];

    public BallVariablesMemento[] BallVariablesMementos { get; } = [.. target.Values.Select(balls => new BallVariablesMemento(balls))];

    public override void LoadToTarget()
    {
        Target.SetValues([.. Values]);
        Array.ForEach(BallVariablesMementos, memento => memento.LoadToTarget());
    }
}
