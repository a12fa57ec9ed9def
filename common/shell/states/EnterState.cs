/*
 * Executing the command enters the state, without waiting until it is open.
 */
namespace Rackmoor;

public class EnterState(StateIdentifier state) : Command
{
    public override void Execute() => state.Enter();
}
