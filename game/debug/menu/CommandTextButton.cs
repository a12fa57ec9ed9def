/*
 * Passes the command to the base button and then labels it with the description; without a label
 * or a command it logs an error and writes nothing.
 */
namespace Rackmoor;

/// <summary>Runs a command, and shows its name.</summary>
public class CommandTextButton : CommandButton
{
    public Label? textComponent;

    public override void Initialize(Command newCommand)
    {
        base.Initialize(newCommand);
        if (textComponent is null || !newCommand.Exists())
        {
            Application.Log.Error($"Command Text button {Node.name} with null {(textComponent is null ? "textComponent" : "command")}");
            return;
        }

        textComponent.Text = newCommand.Description;
    }
}
