/*
 * Checks commands in a headless game: a button that runs one through CommandButton, and hotkeys
 * read from a text. Input takes effect when the game steps, so a hotkey is asked only after a
 * step.
 */
using Korvelin.Core;
using Rackmoor.Scenes;

namespace Tests.Common.Core;

public sealed class CommandTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private int executed;

    public void Dispose() => game.Dispose();

    [Fact]
    public void AButtonRunsItsCommandAndReportsAMissingOne()
    {
        var command = new DebuggableActionCommand { name = "Give coins" };
        command.SetAction(() => executed++);
        var button = new Button();
        var commandButton = new CommandButton();
        game.Show(new SceneNode("button") { button, commandButton });

        // The click comes before Initialize, so it must report an error and leave the counter
        // alone; executed is 1 after the second click.
        button.Click();
        game.ExpectError("Command doesn't have a scriptable object to call during OnPress");

        commandButton.Initialize(command);
        button.Click();
        Assert.Equal(1, executed);
        Assert.Equal("Give coins", command.Description);
    }

    /// <summary>
    /// "%#d" needs both of its modifiers, so Control alone fails. "&amp;F5" still triggers with an
    /// extra Shift held. "escape" and the empty text give a hotkey that does not trigger.
    /// </summary>
    [Theory]
    [InlineData("%#d", new[] { KeyCode.LeftMeta, KeyCode.RightShift }, KeyCode.D, true)]
    [InlineData("%#d", new[] { KeyCode.LeftControl }, KeyCode.D, false)]
    [InlineData("&F5", new[] { KeyCode.AltGr, KeyCode.LeftShift }, KeyCode.F5, true)]
    [InlineData("4", new KeyCode[0], KeyCode.D, false)]
    [InlineData("escape", new KeyCode[0], KeyCode.Escape, false)]
    [InlineData("", new KeyCode[0], KeyCode.D, false)]
    public void AShortcutNeedsItsModifiersAndAllowsMore(string text, KeyCode[] held, KeyCode pressed, bool triggers)
    {
        game.Open();
        var command = new DebuggableActionCommand();
        command.SetHotKey(text);
        foreach (var key in held)
        {
            // The keys are pressed and not released, so they are still held when the last key is
            // tapped.
            Application.Input.Feed(new(InputKind.KeyDown, Key: key));
        }

        game.Step();
        // Modifiers alone must not trigger the command.
        Assert.False(command.HotKey.Triggered());

        Player.Tap(pressed);
        game.Step();
        Assert.Equal(triggers, command.HotKey.Triggered());
    }
}
