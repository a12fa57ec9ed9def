namespace Rackmoor;

/// <summary>A page with a command for each value that a variable can have. Each look at the page makes them anew.</summary>
public class ChangeVariableCommandNode<TCommand, TVariable, TValue> : CommandNode
    where TCommand : ChangeVariableCommand<TVariable, TValue>
    where TVariable : Variable<TValue>
{
    /// <summary>Makes the command for a value.</summary>
    public required Func<TValue, TCommand> command;

    public TValue[] values = [];

    public override List<Command> Commands
    {
        get
        {
            commands.Clear();
            commands.AddRange(FindValues().Select(command));
            return commands;
        }
    }

    protected virtual IEnumerable<TValue> FindValues() => values;
}
