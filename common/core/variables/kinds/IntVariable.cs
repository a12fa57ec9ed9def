/*
 * Shares an int; assigning 5 over 5 raises OnValueSet but not OnValueChanged.
 */
namespace Korvelin.Core;

public class IntVariable : Variable<int>
{
    public override IHistoryElement GetHistoryElement() => historyElement ??= new IntVariableHistoryElement(this);
}
