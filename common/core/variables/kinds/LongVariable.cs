/*
 * Shares a long and keeps one undo element for all who ask.
 */
namespace Korvelin.Core;

public class LongVariable : Variable<long>
{
    public override IHistoryElement GetHistoryElement() => historyElement ??= new LongVariableHistoryElement(this);
}
