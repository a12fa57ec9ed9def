namespace Korvelin.Core;

public class LongVariableHistoryElement(LongVariable target) : HistoryElement<LongVariableMemento, LongVariable>(target)
{
    protected override LongVariableMemento Capture() => new(Target);
}

public class LongVariableMemento(LongVariable target) : VariableMemento<LongVariable, long>(target);
