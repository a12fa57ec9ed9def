namespace Rackmoor;

public class PocketVariablesHistoryElement(PocketVariables target) : HistoryElement<PocketVariablesMemento, PocketVariables>(target)
{
    protected override PocketVariablesMemento Capture() => new(Target);
}

/// <summary>Which pockets the table had.</summary>
public class PocketVariablesMemento(PocketVariables target) : Memento<PocketVariables>(target)
{
    public VisualPocket[] Values { get; } = [.. target.Values];

    public override void LoadToTarget() => Target.SetValues([.. Values]);
}
