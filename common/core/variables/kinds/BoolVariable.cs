/*
 * Shares a flag whose undo element is made on first request and then reused.
 */
namespace Korvelin.Core;

public class BoolVariable : Variable<bool>
{
    public override IHistoryElement GetHistoryElement() => historyElement ??= new BoolVariableHistoryElement(this);
}
