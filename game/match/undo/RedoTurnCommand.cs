/*
 * Asks the redo system to take the last shot back, if there is one.
 */
namespace Rackmoor;

public sealed class RedoTurnCommand : Command
{
    public override void Execute() => GameplayService.Instance.RedoTurnSystem?.Redo();
}
