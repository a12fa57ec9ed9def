namespace Korvelin.Core;

public class FloatVariableHistoryElement(FloatVariable target) : HistoryElement<FloatVariableMemento, FloatVariable>(target)
{
    protected override FloatVariableMemento Capture() => new(Target);
}

public class FloatVariableMemento(FloatVariable target) : VariableMemento<FloatVariable, float>(target);
