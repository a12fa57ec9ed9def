/*
 * Waking subscribes OnPress to the button, and each click reads the command afresh, so Initialize
 * may replace it before or after waking.
 */
namespace Korvelin.Core;

/// <summary>Runs its command when the button beside it is clicked.</summary>
public class CommandButton : SceneComponent
{
    public Command? command;

    public virtual void Initialize(Command newCommand) => command = newCommand;

    public virtual void OnPress()
    {
        if (command.Exists())
        {
            command.Execute();
        }
        else
        {
            Application.Log.Error("Command doesn't have a scriptable object to call during OnPress", this);
        }
    }

    protected override void OnWake()
    {
        // Without a button nothing is subscribed and no error is logged; OnPress then needs a
        // direct call.
        if (GetComponent<Button>() is { } button)
        {
            button.Clicked += OnPress;
        }
    }
}
