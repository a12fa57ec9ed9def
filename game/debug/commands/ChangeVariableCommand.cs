/*
 * Writes a stored value into a variable when run. Subclasses extend Execute, as for cloud
 * variables, or replace it, as for loading levels.
 */
namespace Rackmoor;

/// <summary>Gives a variable a value.</summary>
public class ChangeVariableCommand<TVariable, TValue> : Command
    where TVariable : Variable<TValue>
{
    public required TVariable variable;
    public required TValue intendedValue;

    public TVariable Variable => variable;

    public TValue IntendedValue
    {
        get => intendedValue;
        set => intendedValue = value;
    }

    public override void Execute() => variable.Value = intendedValue;
}
