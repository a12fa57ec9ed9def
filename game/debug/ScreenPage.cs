/*
 * Builds the debug page for outlines, language, scene restart and logging, with a subpage for the
 * avatar. The caller supplies the collider renderer and the table's settings; the three line
 * commands each write a different flag of that one settings object, so they can be on together.
 */
namespace Rackmoor;

/// <summary>The page for what the player sees.</summary>
internal static class ScreenPage
{
    public static CommandNode Create(StandalonePlayerColliderRenderer outlines, TableEditorSettings table) => new()
    {
        description = "Screen",
        commands =
        [
            new ShowCollidersCommand { name = "Outline what can be met and pressed", renderer = outlines },
            new ShowTableLinesCommand { name = "Outline what cuts the cushions", show = isOn => table.DrawCutterLines = isOn },
            new ShowTableLinesCommand { name = "Show where caught balls are pulled", show = isOn => table.DrawAccelerationLine = isOn },
            new ShowTableLinesCommand { name = "Show the grid of the cushions' lines", show = isOn => table.DrawPhysicsGrid = isOn },
            new ToggleDebugLanguageCommand { name = "German and back" },
            new RestartSceneCommand { name = "Begin this scene again", shouldFade = true },
            new LogCurrentStateCommand { name = "Log the open screens" },
            new LogLastClickedButtonCommand { name = "Log what was clicked last" },
        ],
        nodes =
        [
            new ChangeAvatarCommandNode
            {
                // The animals are created once, when this page is built. The lambda looks up the
                // current avatar's variable only when it is called with a face.
                description = "Avatar",
                command = face => new() { variable = AvatarVariables.Instance.currentAvatar, intendedValue = face },
                values = [.. Animals.CreateAll()],
            },
        ],
    };
}
