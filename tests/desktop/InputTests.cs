using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Tests.Desktop;

/// <summary>Pushes events into the window library, as the system does.</summary>
[Collection(GameTests.Name)]
public sealed partial class InputTests(GameThread thread)
{
    [Fact]
    public void EveryEventArrivesInOrderAndTheWindowKeepsItsOwnKeys() => thread.Run(game =>
    {
        using var events = new WindowEvents();
        for (var i = 0; i < 2; i++)
        {
            Push(new() { Kind = SdlEventKind.ButtonDown, Button = 1, PointerX = 10, PointerY = 20 });
            Push(new() { Kind = SdlEventKind.ButtonUp, Button = 1, PointerX = 10, PointerY = 20 });
        }

        Push(new() { Kind = SdlEventKind.Wheel, WheelY = -1.5f });
        const int LeftAlt = 226, Enter = 40, A = 4;
        foreach (var key in (int[])[A, LeftAlt, Enter])
        {
            Push(new() { Kind = SdlEventKind.KeyDown, ScanCode = key });
        }

        Push(new() { Kind = SdlEventKind.Window, WindowChange = SdlWindowChange.PointerLeft });
        game.Step();
        var place = new Vector2(10.5f, 200 - 20.5f);
        Assert.Equal(
            [
                (InputKind.PointerDown, place, KeyCode.None), (InputKind.PointerUp, place, KeyCode.None),
                (InputKind.PointerDown, place, KeyCode.None), (InputKind.PointerUp, place, KeyCode.None),
                (InputKind.Wheel, new(0, -1.5f), KeyCode.None),
                (InputKind.KeyDown, default, KeyCode.A), (InputKind.KeyDown, default, KeyCode.LeftAlt),
                (InputKind.PointerLeave, default, KeyCode.None),
            ],
            Application.Input.Events.Select(e => (e.Kind, e.Position, e.Key)));
        Assert.True(events.WantsOtherMode);
    });

    [Fact]
    public void KeysFinishAWordThatAnInputMethodHasBegun() => thread.Run(game =>
    {
        using var events = new WindowEvents();
        const int Enter = 40;
        Push(new() { Kind = SdlEventKind.Draft }, "王");
        Push(new() { Kind = SdlEventKind.KeyDown, ScanCode = Enter });
        Push(new() { Kind = SdlEventKind.Text }, "王芳");
        Push(new() { Kind = SdlEventKind.Draft });
        game.Step();
        Assert.Equal(["王", "", "", ""], Application.Input.Events.Select(e => e.Draft));
        Assert.Equal("王芳", Application.Input.Text);

        Push(new() { Kind = SdlEventKind.KeyDown, ScanCode = Enter });
        game.Step();
        Assert.True(Application.Input.WentDown(KeyCode.Return));
    });

    private static unsafe void Push(SdlEvent happened, string text = "")
    {
        // The library's own events are larger than what we read of them.
        var room = stackalloc byte[64];
        *(SdlEvent*)room = happened;
        if (text.Length > 0)
        {
            Encoding.UTF8.GetBytes(text, new Span<byte>(room + SdlEvent.TextOffset, 32));
        }

        _ = PushEvent(room);
    }

    [LibraryImport("libSDL2-2.0.so.0", EntryPoint = "SDL_PushEvent")]
    private static unsafe partial int PushEvent(byte* happened);
}
