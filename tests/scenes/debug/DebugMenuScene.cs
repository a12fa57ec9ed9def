using Korvelin.Core;
using Korvelin.DebugTools;

namespace Rackmoor.Scenes;

/// <summary>The developers' menu over an empty floor, with a switch and a page of its own.</summary>
public sealed class DebugMenuScene : TestScene
{
    private static DebugMenuScreen Menu => (DebugMenuScreen)DebugMenu.Instance!;

    private static string[] Rows => [.. Menu.content.Node.GetComponentsInChildren<CommandTextButton>().Select(row => row.textComponent!.Text)];

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("press F2", () => Player.Tap(KeyCode.F2));
        Check("the menu is open, and what is typed goes to the search", () => Menu.IsOpen && Menu.searchCommandInputField.IsEditing);
        Do("add a switch", () =>
        {
            Menu.currentNode.InitialValue.AddCommand(new ToggleCommand { name = "Rain" });
            Menu.currentNode.InitialValue.AddCommand(new SampleCommand { name = "Sample" });
            Menu.GenerateButtons();
        });
        Do("search for it", () => Player.Type("rai"));
        Check("nothing else is left", () => Rows is ["Rain"]);
        Do("click it", () => Player.Click(Find("Rain")));
        Check("it is on, and one can type on", () => ((ToggleCommand)Find("Rain").GetComponent<CommandButton>()!.command!).Active && Menu.searchCommandInputField.IsEditing);
        Do("let a day pass", () => DebugMenu.ExecuteCommandByName("A day on"));
        Check("the report can be read", () => Application.Scenes.FindNode("Log")!.GetComponentInChildren<Label>()!.Text.StartsWith("[Menu]\nIt is ", StringComparison.Ordinal));
        Do("clear the search", () => Menu.searchCommandInputField.Text = "");
        Check("the names are in order", () => Rows.SequenceEqual(Rows.Order(StringComparer.Ordinal)));
        Do("turn the wheel", () => Player.Scroll(Player.CentreOf(Menu.content.Node), -5));
        Do("lay the menu along the other edge", () => Menu.ToggleSide());
        Do("press Esc", () => Player.Tap(KeyCode.Escape));
        Check("the menu is closed", () => !Menu.IsOpen);
        Do("open it again", () => Player.Tap(KeyCode.F2));
    }

    private static SceneNode Find(string caption) =>
        Menu.content.Node.GetComponentsInChildren<CommandTextButton>().Single(row => row.textComponent!.Text == caption).Node;
}
