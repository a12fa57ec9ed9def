/*
 * Checks the two sources that let plain objects follow the game: ApplicationEvents for pause,
 * focus and quitting, and SceneComponentEvents for the frame loop. Both are fetched after Open,
 * and their handlers log into the calls list, whose order is compared.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class FrameEventsTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> calls = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void PlainObjectsHearOfFocusPauseChangesAndTheEnd()
    {
        game.Open();
        var events = ApplicationEvents.Instance!;
        events.Paused += paused => calls.Add(paused ? "paused" : "resumed");
        events.Focused += hasFocus => calls.Add(hasFocus ? "focused" : "unfocused");
        events.Quitting += () => calls.Add($"quitting {ApplicationEvents.IsQuitting}");

        // The first report is passed on even though it says "not paused"; the equal second one is
        // swallowed.
        game.SetPaused(false);
        game.SetPaused(false);
        game.SetFocus(false);
        game.SetPaused(true);
        game.SetFocus(true);
        // The restart raises Quitting while IsQuitting is true; afterwards the flag must be false
        // again.
        game.Restart();

        Assert.Equal(["resumed", "unfocused", "paused", "focused", "quitting True"], calls);
        Assert.False(ApplicationEvents.IsQuitting);
    }

    [Fact]
    public void EveryFrameCallsEachListenerAlsoWhenOneJoinsLeavesOrFails()
    {
        game.Open();
        var loop = SceneComponentEvents.Instance!;
        var late = new Listener(() => calls.Add("late"));
        // Declared before it is assigned, since the lambda has to name the listener it removes.
        Listener? once = null;
        once = new(() =>
        {
            calls.Add("once");
            loop.UnsubscribeToUpdateLoop(once!);
            // A listener that joins during a frame is still called in that frame, after the
            // others.
            loop.SubscribeToUpdateLoop(late);
        });
        var always = new Listener(() => calls.Add("always"));
        loop.SubscribeToUpdateLoop(once);
        loop.SubscribeToUpdateLoop(new Listener(() => throw new InvalidOperationException("tired")));
        loop.SubscribeToUpdateLoop(always);
        // Subscribing twice means two calls per frame; the single unsubscribe below takes away one
        // of them.
        loop.SubscribeToUpdateLoop(always);

        game.Step();
        Assert.Equal(["once", "always", "always", "late"], calls);
        game.ExpectError("tired");

        calls.Clear();
        loop.UnsubscribeToUpdateLoop(always);
        game.Step();
        Assert.Equal(["always", "late"], calls);
        game.ExpectError("tired");
    }

    private sealed class Listener(Action update) : IOnUpdate
    {
        public void OnUpdate() => update();
    }
}
