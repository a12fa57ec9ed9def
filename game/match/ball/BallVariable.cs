/*
 * Variables for one ball, a list of balls or a list of such lists, with the components that
 * register a ball in them.
 */
namespace Rackmoor;

public class BallVariable : Variable<Ball?>;

public class RegisterBallVariable : RegisterComponentVariable<Ball, BallVariable>;

public class BallVariables : ArrayVariable<Ball>
{
    /// <summary>
    /// Made at the first call, then handed out again.
    /// </summary>
    public override IHistoryElement GetHistoryElement() => historyElement ??= new BallVariablesHistoryElement(this);
}

public class RegisterBallsVariable : RegisterArrayVariable<Ball, BallVariables>;

public class BallVariablesArrayVariable : ArrayVariable<BallVariables>
{
    public override IHistoryElement GetHistoryElement() => historyElement ??= new BallVariablesArrayVariableHistoryElement(this);

    protected override void OnEnable()
    {
        // Enabling empties the list, after the base has done its part.
        base.OnEnable();
        Clear();
    }
}
