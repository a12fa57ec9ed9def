namespace Korvelin.Core;

public class BoolVariableHistoryElement(BoolVariable target) : HistoryElement<BoolVariableMemento, BoolVariable>(target)
{
    protected override BoolVariableMemento Capture() => new(Target);
}

public class BoolVariableMemento(BoolVariable target) : VariableMemento<BoolVariable, bool>(target);
