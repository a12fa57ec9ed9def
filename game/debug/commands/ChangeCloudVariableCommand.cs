namespace Rackmoor;

/// <summary>Gives a variable a value that the player's copy on the server must have too.</summary>
public class ChangeCloudVariableCommand<TVariable, TValue> : ChangeVariableCommand<TVariable, TValue>
    where TVariable : Variable<TValue>
{
    public required GameSession gameSession;

    public override void Execute()
    {
        base.Execute();
        gameSession.Sync(SyncReason.ChangeCloudVariableCommand, true);
    }
}

public class ChangeCloudBoolCommand : ChangeCloudVariableCommand<BoolVariable, bool>;
