/*
 * Works the debug menu as a player would, with keys, presses and the labels he reads. Open
 * registers objects and taps F2, which brings up the menu; ActionsOn goes to a page from the root
 * and returns the labels there. The small classes at the end carry the attributes under test and
 * write what they did into the shared list done. Input takes effect only when the game steps, so
 * each tap or press is followed by a step before anything is asserted.
 */
using Korvelin.DebugTools;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Common.Debug;

public sealed class DebugMenuTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> done = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void ObjectsBringTheirActionsToThePageOfTheirCategory()
    {
        var (first, second) = (new Lamp(done), new TableLamp(done));
        // The first lamp is registered twice, yet its actions must appear once.
        Open(first, first, second, new Unmarked(done));

        Assert.Equal(["Dim", "Switch"], ActionsOn("Lamps"));
        // The table lamp has a page of its own with the inherited actions too. Its override of
        // Switch doesn't add a second entry.
        Assert.Equal(["Dim", "Switch", "Turn"], ActionsOn("Table lamps"));
        Assert.Equal(["Rest"], ActionsOn(DebuggableClassAttribute.General));

        DebugMenu.UnregisterDebuggableObject(first);
        // A command whose owner is an object goes to the page of that object's class; one whose
        // owner is a text gets a page of that name.
        DebugMenu.AddDynamicCommandNode(second, "Glow", () => done.Add("glows"));
        DebugMenu.AddDynamicCommandNode("Levels", "Skip", () => done.Add("skips"), forceUpdate: true);
        Assert.Empty(ActionsOn("Lamps"));
        Assert.Equal(["Dim", "Glow", "Switch", "Turn"], ActionsOn("Table lamps"));

        // A page of the tree takes them up too, and doesn't collect them.
        Menu.GenerateButtons();
        Assert.Single(ActionsOn("Levels"), "Skip");
        // Only the commands added for this owner go. Turn comes from an attribute and stays, and
        // so does Skip, which belongs to Levels and is run below.
        DebugMenu.RemoveDynamicCommandsFromOwner(second, forceUpdate: true);
        Assert.Equal(["Dim", "Switch", "Turn"], ActionsOn("Table lamps"));

        Assert.True(DebugMenu.ExecuteCommandByName("Skip"));
        Assert.True(DebugMenu.ExecuteCommandByName("Turn"));
        Assert.Equal(["skips", "turned"], done);
    }

    [Fact]
    public void KeysRunActionsUnlessSomebodyTypes()
    {
        var warnings = new List<string>();
        Application.Log.Written += entry => warnings.AddRange(entry.Level == LogLevel.Warning ? [entry.Text] : []);
        Open(new Lamp(done), new TableLamp(done));
        // Both lamps bring Dim with the key L. That is a warning and no more: further down one tap
        // dims both.
        Assert.Equal(["Debuggable Action Dim has the same Hotkey as Dim"], warnings.Distinct());

        // The menu is still open here, so the key must not run anything.
        Player.Tap(KeyCode.L);
        game.Step();
        Assert.Empty(done);

        Menu.SetOpen(false);
        game.Step();
        Player.Tap(KeyCode.L);
        game.Step();
        Assert.Equal(["dimmed", "dimmed"], done);

        // Holding D for three seconds switches the whole menu off, hotkeys included, so the count
        // stays at 2.
        HoldD(3);
        Assert.False(Menu.IsActiveAndEnabled);
        Player.Tap(KeyCode.L);
        game.Step();
        Assert.Equal(2, done.Count);
    }

    [Fact]
    public void AssetsAreFoundByNameAndMissingOnesReported()
    {
        game.OpenWhole();
        // The game runs, but F2 hasn't been pressed and there is no menu yet. The question is
        // answered with false and an error in the log, not with an exception.
        Assert.False(DebugMenu.HasVariable("Open States"));
        game.ExpectError("Debug Menu not found!");

        Open();
        Assert.Empty(DebugMenu.GetListVariableValue<StateIdentifier>("Open States")!);
        DebugMenu.SetVariableValue("Menu", "Hello");
        Assert.Equal("Hello", DebugMenu.GetVariableValue<string>("Menu"));
        // A value of the wrong type comes back as the default, 0, and the log names the variable
        // and the type.
        Assert.Equal(0, DebugMenu.GetVariableValue<int>("Menu"));
        game.ExpectError("Variable with name: Menu cannot be converted to System.Int32.");
        Assert.Null(DebugMenu.GetEvent("Noon"));
        game.ExpectError("Could not find event with name: Noon");
        Assert.False(DebugMenu.ExecuteCommandByName("Fly"));
        game.ExpectError("Command not found: Fly");
    }

    [Fact]
    public void WhatIsDoneOnTheMenuNeverReachesTheGame()
    {
        Open();
        var panel = Player.CentreOf(Menu.openRoot);
        // All three happen in one frame with the menu open. None may show up among the game's
        // events, though Escape still closes the menu.
        Player.Press(panel);
        Player.Scroll(panel, 1);
        Player.Tap(KeyCode.Escape);
        game.Step();
        Assert.DoesNotContain(Application.Input.Events, happened => happened.Kind is InputKind.PointerDown or InputKind.Wheel or InputKind.KeyDown);
        Assert.False(Menu.IsOpen);

        // The press from before is still held. It has to end first, so that the next one, at the
        // same point but with the menu closed, counts as new and gets to the game.
        Player.Release(panel);
        game.Step();
        Player.Press(panel);
        Player.Tap(KeyCode.Escape);
        game.Step();
        Assert.Contains(Application.Input.Events, happened => happened.Kind == InputKind.PointerDown);
        Assert.True(Application.Input.WentBack);
    }

    [Fact]
    public void ALongPressOpensThePageOfAnObject()
    {
        game.OpenWhole();
        var clicks = 0;
        var button = new Button();
        button.Clicked += () => clicks++;
        // Button and Sign share one node, so the same press could be a click or a call for the
        // menu.
        new SceneNode("Stage", Place.Fill()) { new Canvas(), new SceneNode("Sign", Place.At(0, 1, 200, 200)) { new RawImage(), button, new Sign() } }.Enter();
        Open();
        Menu.SetOpen(false);

        // 1.4 seconds are still a click. 1.6 seconds open the page and must not click as well, so
        // the count stays at 1.
        Press(1.4);
        Assert.Equal((false, 1), (Menu.IsOpen, clicks));
        Press(1.6);
        Assert.Equal((true, 1), (Menu.IsOpen, clicks));
        Assert.Equal("Signs", Menu.title.Text);

        void Press(double seconds)
        {
            Player.Press(Player.CentreOf(button.Node));
            game.Pass(seconds);
            Player.Release(Player.CentreOf(button.Node));
            game.Step();
        }
    }

    private static DebugMenuScreen Menu => (DebugMenuScreen)DebugMenu.Instance!;

    private void Open(params object[] objects)
    {
        // Some tests have opened the game themselves, to build a scene or to look at it without a
        // menu; it must not be opened twice.
        if (Application.Scenes.Active is null)
        {
            game.OpenWhole();
        }

        // Objects can be registered before the menu is there; it shows them once it opens.
        Array.ForEach(objects, DebugMenu.RegisterDebuggableObject);
        Player.Tap(KeyCode.F2);
        game.Step();
    }

    private void HoldD(double seconds)
    {
        Application.Input.Feed(new(InputKind.KeyDown, Key: KeyCode.D));
        game.Pass(seconds);
        Application.Input.Feed(new(InputKind.KeyUp, Key: KeyCode.D));
        game.Step();
    }

    /// <summary>As one reads them on that page; none when there is no such page.</summary>
    private static string[] ActionsOn(string page)
    {
        // Links to the pages are on the first page only, so a page left open by an earlier call
        // has to be left before the search.
        Menu.currentNode.Value = Menu.currentNode.InitialValue;
        var link = Menu.content.Node.GetComponentsInChildren<CommandNodeButton>().Find(button => button.textComponent.Text == page);
        link?.OnPress();
        return link is null ? [] : [.. Menu.content.Node.GetComponentsInChildren<CommandTextButton>().Select(button => button.textComponent!.Text).Where(text => !text.StartsWith("Load level", StringComparison.Ordinal))];
    }

    [DebuggableClass("Lamps")]
    private class Lamp(List<string> done)
    {
        [DebuggableAction("Switch")]
        public virtual void Switch() => done.Add("switched");

        /// <summary>
        /// Private on purpose: reflection on a derived class doesn't return private methods of its
        /// base, so the menu finds Dim on a TableLamp only if it looks through the base classes
        /// too.
        /// </summary>
        [DebuggableAction("Dim", "l")]
        private void Dim() => done.Add("dimmed");
    }

    [DebuggableClass("Table lamps")]
    private sealed class TableLamp(List<string> done) : Lamp(done)
    {
        private readonly List<string> done = done;

        public override void Switch() => done.Add("switched at the table");

        /// <summary>
        /// Without a name the action is shown under the method's own, Turn.
        /// </summary>
        [DebuggableAction(null)]
        private void Turn() => done.Add("turned");
    }

    [DebuggableClass("Signs", isUIDebuggable: true)]
    private sealed class Sign : SceneComponent;

    /// <summary>
    /// Has no category, so its action lands on the General page.
    /// </summary>
    private sealed class Unmarked(List<string> done)
    {
        [DebuggableAction("Rest")]
        private void Rest() => done.Add("rests");
    }
}
