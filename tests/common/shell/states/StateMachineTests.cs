/*
 * Checks how states open, wait, cover one another and close in a StateMachine that runs inside a
 * headless game. The constructor opens the machine, so a test can build StateIdentifier objects
 * and enter them directly. Make and Listen subscribe to a state's events and write them as text
 * into the shared events list, which a test reads as it is or takes and empties through Taken.
 * Where templates, scenes or keys are involved, the game has to be stepped before the outcome can
 * be checked.
 */
using Korvelin.Core;
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class StateMachineTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> events = [];

    public StateMachineTests() => game.Open(new StateMachine());

    /// <summary>
    /// Names are joined in the order of OpenStates, so a comparison checks the stacking as well as
    /// the membership: "screen popup" has the popup on top.
    /// </summary>
    private static string Open => string.Join(" ", StateMachine.Instance.OpenStates.Select(state => state.name));

    public void Dispose() => game.Dispose();

    [Fact]
    public void APopupOverAScreenIsToldInOrderOnItsWayInAndOut()
    {
        var child = Make("child");
        var popup = Make("popup", children: child);
        var screen = Make("screen");
        screen.Enter();
        events.Clear();
        popup.Enter();
        // The child enters inside its parent's entry. The screen is therefore sent to the
        // background twice, once for the popup and once for the child, and the popup's own
        // "entered" comes last.
        Assert.Equal(
            ["popup will enter", "screen background", "child will enter", "screen background", "popup background", "child entered", "popup entered"],
            Taken());
        Assert.Equal("screen popup child", Open);

        popup.Exit();
        // The child is gone completely before the popup begins to leave. The screen hears
        // "foreground" at both departures, although the popup still covers it at the first.
        Assert.Equal(
            [
                "child will exit", "popup foreground", "screen foreground", "child exited",
                "popup will exit", "screen foreground", "popup exited",
            ],
            Taken());
        Assert.Equal("screen", Open);
    }

    [Fact]
    public void ARootStateClosesTheOthersOnlyOnceItsTemplateIsReady()
    {
        var fetched = new TaskCompletionSource();
        var child = Make("child");
        var popup = Make("popup", children: child);
        var root = Listen(new StateIdentifier { name = "root", Root = true, FetchableAsset = Template("root object", fetched.Task) });
        StateMachine.SubscribeToTransition(popup, root, from => events.Add($"{from.name} gave way to root"));

        // The child leaves with its parent: the list then shrinks by two at once.
        root.Enter();
        child.Enter();
        popup.Enter();
        game.Step();
        // Root is already in the list while its template loads, and the others stay open beside
        // it. The child was entered on its own before the popup, so it keeps its place below its
        // parent.
        Assert.Equal("root child popup", Open);
        events.Clear();
        fetched.SetResult();
        game.Step(2);

        Assert.Equal("root", Open);
        Assert.Equal("root object(Clone)", root.StateSceneNode!.name);
        // Root's arrival must be the last event, after all that is told about the states it
        // closes.
        Assert.Equal("root entered", events[^1]);
        Assert.Contains("popup gave way to root", events);
    }

    [Fact]
    public void AStateLeftWhileItsTemplateLoadsNeverArrives()
    {
        TaskCompletionSource first = new(), second = new();
        // Each entry takes its own task from the queue, so the abandoned first load can be
        // completed while the second is still pending.
        var fetches = new Queue<Task>([first.Task, second.Task]);
        var state = Listen(new StateIdentifier { name = "slow", FetchableAsset = new(new("slow object", () => new("")), () => fetches.Dequeue()) });
        state.Enter();
        state.Exit();
        state.Enter();
        // The state is open again by now, so being open is not enough to accept this template: it
        // belongs to the entry that was left.
        first.SetResult();
        game.Step(2);
        Assert.DoesNotContain("slow entered", events);
        Assert.Null(Application.Scenes.FindNode("slow object(Clone)"));

        second.SetResult();
        game.Step(2);
        Assert.Single(events, "slow entered");
        Assert.NotNull(Application.Scenes.FindNode("slow object(Clone)"));

        state.Exit();
        game.Step();
        Assert.Null(Application.Scenes.FindNode("slow object(Clone)"));
    }

    [Fact]
    public void AStateWhoseTemplateFailsLeavesNoTrace()
    {
        // The task has already failed when it is handed over, so a single step is enough for the
        // error to surface.
        var state = new StateIdentifier { name = "broken", FetchableAsset = Template("never", Task.FromException(new IOException("no connection"))) };
        state.Enter();
        game.Step();

        game.ExpectError("no connection");
        Assert.False(state.IsOpen());
        Assert.False(StateMachine.HasStateOnHistory("broken"));
    }

    [Fact]
    public void WaitingStatesEnterOneAfterAnotherInTheOrderOfTheList()
    {
        var blocker = Make("blocker");
        // The names are borrowed from the registered states, because waiting states enter by the
        // place of their name in StateIdentifier.Values. WinState comes before the last item, so
        // it must enter first although it asks second.
        var late = StateIdentifier.Values.Items[^1];
        var requirements = new StateRequirementData { parentStates = [blocker], parentStatesCheck = ParentStatesRequirements.NoneOfTheStatesAreOpen };
        StateIdentifier Waiting(string name) => Listen(new() { name = name, requirements = requirements });
        var (second, first, gone) = (Waiting(late.name), Waiting(StateIdentifier.WinState.name), Waiting("gone"));
        blocker.Enter();
        second.Enter();
        first.Enter();
        // A state that is exited while it waits loses its turn, so "gone" must not turn up when
        // the blocker leaves.
        gone.Enter();
        gone.Exit();
        Assert.Equal("blocker", Open);

        blocker.Exit();
        Assert.Equal($"{first.name} {second.name}", Open);
        // Counting catches a state that is let in twice, which the list of names alone might not
        // show. "will enter" does not end with "entered", so an entry counts once.
        Assert.Equal(2, events.Count(e => e.EndsWith("entered", StringComparison.Ordinal) && !e.StartsWith("blocker", StringComparison.Ordinal)));
    }

    /// <summary>
    /// The last-open check needs b or c on top: "a x b" ends in b and passes, "a b x" ends in x and
    /// fails. The check for all needs a and b in any order, so "b a x" passes.
    /// </summary>
    [Theory]
    [InlineData(ParentStatesRequirements.IsLastOpenStateEqualsToAny, "a", false)]
    [InlineData(ParentStatesRequirements.IsLastOpenStateEqualsToAny, "a x b", true)]
    [InlineData(ParentStatesRequirements.IsLastOpenStateEqualsToAny, "a b x", false)]
    [InlineData(ParentStatesRequirements.IsAllOfRequiredStatesOpen, "a x", false)]
    [InlineData(ParentStatesRequirements.IsAllOfRequiredStatesOpen, "b a x", true)]
    [InlineData(ParentStatesRequirements.NoneOfTheStatesAreOpen, "x", true)]
    [InlineData(ParentStatesRequirements.NoneOfTheStatesAreOpen, "x b", false)]
    public void AStateMayAskForOthers(ParentStatesRequirements check, string open, bool mayEnter)
    {
        foreach (var name in open.Split(' '))
        {
            new StateIdentifier { name = name }.Enter();
        }

        // The last one open must be b here, so that a alone shows the difference.
        var parents = check == ParentStatesRequirements.IsLastOpenStateEqualsToAny ? "b c" : "a b";
        // These are new objects that share only their names with the open states, so the cases
        // that expect true rely on matching by name.
        StateIdentifier[] required = [.. parents.Split(' ').Select(name => new StateIdentifier { name = name })];
        var state = new StateIdentifier { name = "new", requirements = new() { parentStates = required, parentStatesCheck = check } };
        Assert.Equal(mayEnter, state.MayEnter());
    }

    [Fact]
    public void UncoveringAScreenRestoresOnlyWhatWasSwitchedOffByCoveringIt()
    {
        // One button is operable from the start, one is off before the screen is covered, and one
        // is switched off while it is covered. Only the first may work again at the end.
        Button free = new(), switchedOff = new() { Interactable = false }, later = new();
        var screen = Make("screen");
        var node = new SceneNode("screen object") { new SceneNode("free") { free }, new SceneNode("off") { switchedOff }, new SceneNode("later") { later } }.Enter();
        screen.SetStateSceneNode(node);
        screen.Enter();
        var (popup, popupAbove) = (Make("popup"), Make("popup above"));
        popup.Enter();
        popupAbove.Enter();
        later.Interactable = false;
        Assert.False(free.IsOperable);

        // One popup still covers the screen, so its controls must stay blocked until the last
        // cover is gone.
        popupAbove.Exit();
        Assert.False(free.IsOperable);

        popup.Exit();
        Assert.True(free.IsOperable);
        Assert.False(switchedOff.IsOperable);
        Assert.False(later.IsOperable);
    }

    [Fact]
    public void AFullscreenStateHidesTheManagedOnesBelow()
    {
        var below = new StateIdentifier { name = "below", ManagedActiveState = true };
        var node = SceneNode.Create("below object");
        below.SetStateSceneNode(node);
        below.Enter();
        var above = new StateIdentifier { name = "above", Fullscreen = true };
        above.Enter();
        Assert.False(node.IsActive);
        above.Exit();
        Assert.True(node.IsActive);

        // Without anything above it, a managed state still switches its node: off when it exits,
        // on again when it enters.
        below.Exit();
        Assert.False(node.IsActive);
        below.Enter();
        Assert.True(node.IsActive);
    }

    /// <summary>A popup that is gone would otherwise leave its state open for ever.</summary>
    [Fact]
    public void AnExitIsOnlyHeldUpWhileSomebodySeesToIt()
    {
        var state = Make("state");
        var exits = 0;
        // It only counts and does not close the state, so the first Exit leaves the state open.
        // Once it is unregistered, Exit closes the state directly and the count stays at 1.
        void SeeToIt() => exits++;
        state.RegisterCustomExitBehaviour(SeeToIt);
        state.Enter();
        state.Exit();
        Assert.Equal((1, true), (exits, state.IsOpen()));

        state.UnregisterCustomExitBehaviour(SeeToIt);
        state.Exit();
        Assert.Equal((1, false), (exits, state.IsOpen()));
    }

    [Fact]
    public void EscReachesTheTopStateAlone()
    {
        var (screen, popup) = (Make("screen"), new StateIdentifier { name = "popup", exitOnEscape = true });
        Listen(popup);
        screen.Enter();
        popup.Enter();
        var closing = 0;
        // The callback does not close the popup, which is why IsOpen is still true after Escape,
        // even though "popup exited" has been told.
        popup.RegisterCustomExitBehaviour(() => closing++);
        events.Clear();

        Press(KeyCode.Escape);
        Assert.Equal(["popup escape", "popup exited"], Taken());
        Assert.Equal((1, true), (closing, popup.IsOpen()));

        // Bypasses the callback, which would otherwise keep the popup open and in front of the
        // screen.
        popup.Exit(ignoreCustomExitCallback: true);
        events.Clear();
        // The screen does not set exitOnEscape, so it hears the key now that it is on top, but
        // stays open.
        Press(KeyCode.Escape);
        Assert.Equal(["screen escape"], Taken());
        Assert.True(screen.IsOpen());
    }

    [Fact]
    public void AListenerThatFailsOrLeavesKeepsNothingFromTheOthers()
    {
        var state = new StateIdentifier { name = "state" };
        // Once removes itself while the listeners are being called, and the next listener throws.
        // Neither may keep the general listener from being told.
        StateMachine.SubscribeToStateEntered(state, Once);
        StateMachine.SubscribeToStateEntered(state, _ => throw new InvalidOperationException("bad listener"));
        StateMachine.SubscribeToAnyStateEnter(entered => events.Add($"heard of {entered.name}"));
        state.Enter();

        game.ExpectError("bad listener");
        Assert.Equal(["once", "heard of state"], events);

        void Once(StateIdentifier entered)
        {
            events.Add("once");
            StateMachine.UnsubscribeToStateEnter(state, Once);
        }
    }

    [Fact]
    public void AnotherSceneFindsNothingOpenAndLetsInWhatWaitedForIt()
    {
        var managed = new StateIdentifier { name = "managed", ManagedActiveState = true };
        SceneNode? newObject = null;
        Application.Scenes.Register(new("Next", () => [newObject = new SceneNode("new") { new RegisterNonFetchableStateIdentifier(managed), new EnterStateIdentifier(managed) }]));
        var (fading, child) = (Make("fading"), Make("child"));
        // This empty behaviour would hold up an ordinary Exit. The change of scene has to close
        // the state regardless.
        fading.RegisterCustomExitBehaviour(() => { });
        managed.Enter();
        fading.Enter();
        child.Enter();
        Make("parent", children: child).Enter();
        var waiting = Listen(new() { name = "waiting", requirements = new() { sceneReference = new("Next"), sceneNeedToBeActive = true } });
        waiting.Enter();
        Assert.True(waiting.IsQueued());

        Application.Scenes.Load("Next");
        game.Step(2);

        // Nothing that was open in the old scene is left. The waiting state comes in first, and
        // managed follows because the new scene enters it again through its own component.
        Assert.Equal("waiting managed", Open);
        Assert.Single(events, "waiting entered");
        Assert.True(newObject!.IsActive);
    }

    [Fact]
    public void EveryNamedStateExists()
    {
        // GetValue(null) reads static properties, so a state is looked up by the property that
        // names it. The count then ties both sides together: a state added only as a property or
        // only to Values breaks the test.
        var named = typeof(StateIdentifier).GetProperties().Where(property => property.PropertyType == typeof(StateIdentifier)).ToArray();
        Assert.All(named, property => Assert.Equal(property.Name, ((StateIdentifier?)property.GetValue(null))?.name));
        Assert.Equal(named.Length, StateIdentifier.Values.Items.Distinct().Count());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void StatesFollowASharedValue(bool invert)
    {
        // The variable starts at the value that means closed. With invert set it starts at true,
        // false opens the state and true closes it again.
        var variable = DataAsset.Load(new BoolVariable { initialValue = invert });
        var state = Make("state");
        new SceneNode("switch") { new ChangeStateWithBoolVariable(variable, state) { invert = invert } }.Enter();
        variable.Value = !invert;
        Assert.True(state.IsOpen());
        variable.Value = invert;
        Assert.False(state.IsOpen());
    }

    /// <summary>
    /// Hands out the same task at each fetch, so a test that enters a state twice and needs
    /// separate loads builds its own template.
    /// </summary>
    private static StateTemplate Template(string name, Task fetched) => new(new(name, () => new("")), () => fetched);

    private StateIdentifier Make(string name, params StateIdentifier[] children) => Listen(new() { name = name, ChildStates = children });

    /// <summary>
    /// Returns the state it was given, so that a test can subscribe where it creates the state.
    /// Events told before this call are not recorded.
    /// </summary>
    private StateIdentifier Listen(StateIdentifier state)
    {
        (StateEventType, string)[] names =
        [
            (StateEventType.OnWillEnter, "will enter"), (StateEventType.OnEntered, "entered"), (StateEventType.OnWillExit, "will exit"),
            (StateEventType.OnExited, "exited"), (StateEventType.OnEnteredForeground, "foreground"),
            (StateEventType.OnEnteredBackground, "background"), (StateEventType.OnUserPressedEscape, "escape"),
        ];
        foreach (var (type, text) in names)
        {
            StateMachine.SubscribeToStateEvent(state, type, _ => events.Add($"{state.name} {text}"));
        }

        return state;
    }

    private void Press(KeyCode key)
    {
        Rackmoor.Scenes.Player.Tap(key);
        game.Step();
    }

    private string[] Taken()
    {
        // The copy comes first, because clearing would also empty a list that was merely passed
        // on. A call thus gives what happened since the events were last cleared.
        string[] taken = [.. events];
        events.Clear();
        return taken;
    }
}
