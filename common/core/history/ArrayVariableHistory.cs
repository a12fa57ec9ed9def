namespace Korvelin.Core;

public class ArrayVariableHistoryElement<T>(ArrayVariable<T> target) : HistoryElement<ArrayVariableMemento<T>, ArrayVariable<T>>(target)
{
    protected override ArrayVariableMemento<T> Capture() => new(Target);
}

public class ArrayVariableMemento<T>(ArrayVariable<T> target) : Memento<ArrayVariable<T>>(target)
{
    public T[] Values { get; set; } = [.. target.Values];

    public override void LoadToTarget() => Target.SetValues(Values);
}
