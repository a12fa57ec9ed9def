/*
 * Builds one list row for a page or a command. Both kinds start from the same base of background,
 * button, look and text, and then get an arrow, a switch or a hot key at the side. The button
 * component receives its label before Initialize, which writes the description into it.
 */
namespace Rackmoor;

/// <summary>The rows of the debug menu's list.</summary>
internal static class DebugMenuRows
{
    private const float Height = 38;
    private const float Margin = 18;

    public static SceneNode CreateNode(CommandNodeVariable currentNode, CommandNode node, bool isBack = false)
    {
        var text = Write(DebugLook.Text with { Color = DebugLook.Page });
        var button = new CommandNodeButton { currentNode = currentNode, textComponent = text };
        var arrow = new Image { Picture = isBack ? Glyphs.Back : Glyphs.Forward, Color = DebugLook.Page, IsHitTarget = false };
        // A back row has its arrow on the left, so its text starts at 18 + 22 = 40; otherwise it
        // starts at 18.
        var row = Create("Node", text, isBack ? Margin + 22 : Margin, Margin + 20);
        row.Add(new SceneNode("Arrow", Place.At(isBack ? 0 : 1, 0.5f, 16, 16, isBack ? Margin - 2 : -Margin)) { arrow });
        row.Add(button);
        button.Initialize(node);
        return row;
    }

    public static SceneNode CreateCommand(Command command)
    {
        var text = Write(DebugLook.Text);
        // Stays null for commands of another type and for keys that aren't a valid shortcut, and
        // then no key is written.
        var hotKey = (command as DebuggableActionCommand)?.HotKey is { IsValidShortcut: true } key ? key : null;
        // A switch or a key needs room on the right: the text then ends 88 before the edge instead
        // of 18.
        var row = Create("Command", text, Margin, command is ToggleCommand || hotKey is not null ? Margin + 70 : Margin);
        var button = command is ToggleCommand ? AddSwitch(row, text) : new CommandTextButton { textComponent = text };
        row.Add(button);
        button.Initialize(command);
        if (hotKey is not null)
        {
            var keys = $"{(hotKey.Ctrl ? "Ctrl+" : "")}{(hotKey.Shift ? "Shift+" : "")}{(hotKey.Alt ? "Alt+" : "")}{hotKey.KeyCode}";
            row.Add(new SceneNode("Key", Place.Fill(right: Margin)) { new Label { Text = keys, Style = DebugLook.Small with { Color = DebugLook.Hint }, Align = TextAlign.Right, IsHitTarget = false } });
        }

        return row;
    }

    private static ToggleCommandButton AddSwitch(SceneNode row, Label text)
    {
        var toggle = KVSwitch.Create(false, place: Place.At(1, 0.5f, 48, 24, -Margin));
        // Lets presses through to the row's button, so the switch only shows the state and can't
        // change it by itself.
        toggle.Add(new CanvasGroup { BlocksInput = false });
        row.Add(toggle);
        return new() { textComponent = text, toggle = toggle.GetComponent<KVSwitch>()! };
    }

    /// <summary>
    /// Descriptions are shown literally, as markup is off. Long ones may shrink to size 15 and end
    /// in an ellipsis.
    /// </summary>
    private static Label Write(TextStyle style) => new() { Style = style, HasMarkup = false, Align = TextAlign.Left, MinSize = 15, Overflow = TextOverflow.Ellipsis, IsHitTarget = false };

    private static SceneNode Create(string name, Label text, float left, float right) => new(name, Place.Top(Height))
    {
        new RawImage(),
        new Button(),
        new DebugRowLook(),
        new SceneNode("Text", Place.Fill(left, 0, right)) { text },
    };
}
