/*
 * Shares a float; NaN assigned over NaN is no change, because the default comparer finds them
 * equal.
 */
namespace Korvelin.Core;

public class FloatVariable : Variable<float>
{
    public override IHistoryElement GetHistoryElement() => historyElement ??= new FloatVariableHistoryElement(this);
}
