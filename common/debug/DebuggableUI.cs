using System.Collections;

namespace Korvelin.DebugTools;

/// <summary>A long press on this object opens its page of the debug menu.</summary>
public sealed class DebuggableUI : SceneComponent, IPointerDown, IPointerUp
{
    private const float PressTime = 1.5f;

    private CommandNode? commandNode;
    private RunningRoutine? waitAndShowActionsRoutine;

    public void SetCommandNode(CommandNode node) => commandNode = node;

    public void OnPointerDown(PointerEvent pointer) => waitAndShowActionsRoutine = StartRoutine(WaitAndShowActions());

    public void OnPointerUp(PointerEvent pointer) => StopRoutine(waitAndShowActionsRoutine);

    private IEnumerator WaitAndShowActions()
    {
        yield return new WaitForSeconds(PressTime);
        if (commandNode is not null && DebugMenu.Instance is { IsActiveAndEnabled: true } menu)
        {
            // The press is answered: letting go must not click the object too.
            EventSystem.Current?.CancelPresses();
            menu.ContextualOpen(commandNode);
        }
    }
}
