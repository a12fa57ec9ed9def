namespace Rackmoor;

public class BallVariable : Variable<Ball?>;

public class RegisterBallVariable : RegisterComponentVariable<Ball, BallVariable>;

public class BallVariables : ArrayVariable<Ball>;

public class RegisterBallsVariable : RegisterArrayVariable<Ball, BallVariables>;

public class BallVariablesArrayVariable : ArrayVariable<BallVariables>
{
    protected override void OnEnable()
    {
        base.OnEnable();
        Clear();
    }
}
