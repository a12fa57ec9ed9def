namespace Korvelin.Core;

/// <summary>A snapshot of a variable's value. Loading assigns it, so everyone who listens hears of it.</summary>
public abstract class VariableMemento<TVariable, TValue>(TVariable target) : Memento<TVariable>(target)
    where TVariable : Variable<TValue>
{
    public TValue Value { get; set; } = target.Value;

    public override void LoadToTarget() => Target.Value = Value;
}
