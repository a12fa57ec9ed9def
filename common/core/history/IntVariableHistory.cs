namespace Korvelin.Core;

public class IntVariableHistoryElement(IntVariable target) : HistoryElement<IntVariableMemento, IntVariable>(target)
{
    protected override IntVariableMemento Capture() => new(Target);
}

public class IntVariableMemento(IntVariable target) : VariableMemento<IntVariable, int>(target);
