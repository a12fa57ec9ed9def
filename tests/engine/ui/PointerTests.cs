/*
 * Checks how raw pointer input becomes presses, clicks, drags and control states. Player queues
 * the input and game.Step hands it out, so several actions before one step share a frame. Ear
 * components write what they are told into the one list heard, and Taken returns that list and
 * empties it. The constructor shows the EventSystem that the tests depend on.
 */
using System.Numerics;
using Rackmoor.Scenes;

namespace Tests.Engine.Ui;

public sealed class PointerTests : IDisposable
{
    private static readonly Vector2 Middle = new(800, 450);

    private readonly HeadlessGame game = new();
    /// <summary>
    /// Shared by the ears of a test, so the order between different objects is kept as well.
    /// </summary>
    private readonly List<string> heard = [];

    public PointerTests() => game.Show(new SceneNode("EventSystem") { new EventSystem() });

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheTopmostGraphicIsHit()
    {
        var below = Area("below");
        var above = Area("above");
        var screen = Screen(new SceneNode("group", Place.Fill()) { below, new SceneNode("clip", Place.At(0, 0, 900, 900)) { above } });
        Assert.Equal("above", Clicked());

        // With the upper area no longer a target, the click must fall through to the one below.
        above.GetComponent<NonDrawingGraphic>()!.IsHitTarget = false;
        Assert.Equal("below", Clicked());
        above.GetComponent<NonDrawingGraphic>()!.IsHitTarget = true;

        above.Parent!.Add(new CanvasGroup { BlocksInput = false });
        Assert.Equal("below", Clicked());
        above.Parent.GetComponent<CanvasGroup>()!.Enabled = false;

        above.Rect.SizeDelta = new(900, 0);
        // The upper area is now wider than its parent, which ends at 700, short of the click at
        // 800. It is still hit until the mask cuts it off there.
        above.Parent.Rect.SizeDelta = new(700, 900);
        Assert.Equal("above", Clicked());
        above.Parent.Add(new RectMask());
        Assert.Equal("below", Clicked());
        // Brings the click back inside the mask, so that only the sorting can explain the next
        // result.
        above.Parent.Rect.SizeDelta = new(900, 900);

        // One that sorts itself leaves the order of the tree.
        below.Add(new Canvas { OverrideSorting = true, SortingOrder = 1 });
        Assert.Equal("below", Clicked());
        below.GetComponent<Canvas>()!.IsHitTarget = false;
        Assert.Equal("above", Clicked());

        screen.IsActive = false;
        Assert.Equal("", Clicked());
    }

    [Fact]
    public void AnOverlayLiesOverCamerasAndThesePutCanvasAndWorldInSortingOrder()
    {
        var ball = new SceneNode("ball") { new Ear(heard) };
        var camera = new Camera();
        // Claims the ball at any pixel, starting with order -1, so the sorting order alone decides
        // between it and the canvas.
        var caster = new FoundAnywhere(ball);
        game.Show(new SceneNode("Camera") { camera, caster, ball });
        var hud = Screen(Area("hud"));
        hud.GetComponent<Canvas>()!.Mode = CanvasMode.Camera;
        hud.GetComponent<Canvas>()!.Camera = camera;
        Assert.Equal("hud", Clicked());

        caster.Order = 1;
        Assert.Equal("ball", Clicked());

        caster.Enabled = false;
        Assert.Equal("hud", Clicked());
        caster.Enabled = true;

        hud.GetComponent<Canvas>()!.SortingOrder = 2;
        Screen(Area("popup"));
        // The popup stays an overlay and wins over the camera's canvas, although that one was just
        // given order 2.
        Assert.Equal("popup", Clicked());
    }

    [Fact]
    public void AClickNeedsPressAndReleaseOnTheSameObjectWhateverTheFrameRateIs()
    {
        var button = new Button();
        Screen(new SceneNode("button", Place.Centre(200, 100)) { button, new NonDrawingGraphic(), new SceneNode("label", Place.Fill()) { new NonDrawingGraphic() } });
        var clicks = 0;
        button.Clicked += () => clicks++;

        Player.Click(Middle);
        Player.Click(Middle);
        game.Step();
        // Both clicks were queued before a single frame, and neither may be lost.
        Assert.Equal(2, clicks);

        Player.Press(Middle);
        game.Step();
        Assert.Equal(ControlState.Pressed, button.State);
        // Still on the button, which reaches 100 to each side. With nothing to drag here, even
        // this long way remains a click.
        Player.Move(Middle + new Vector2(90, 0));
        Player.Release(Middle + new Vector2(90, 0));
        game.Step();
        Assert.Equal(3, clicks);

        // Pressed on the button and released beside it, then the other way round: neither is a
        // click.
        Player.Press(Middle);
        Player.Release(Middle + new Vector2(300, 0));
        game.Step();
        Player.Press(Middle + new Vector2(300, 0));
        Player.Release(Middle);
        game.Step();
        Assert.Equal(3, clicks);
        Assert.Equal(ControlState.Highlighted, button.State);
    }

    [Fact]
    public void ADragIsNoClickAndGoesToTheNearestObjectThatCanBeDragged()
    {
        var button = Area("button");
        Screen(new SceneNode("list", Place.Fill()) { new DraggedEar(heard), button });

        Player.Press(Middle);
        game.Step();
        Player.Move(Middle + new Vector2(3, 0));
        game.Step();
        // Three pixels are not yet a drag.
        Assert.Equal("button down", Taken());

        Player.Move(Middle + new Vector2(10, 0));
        Player.Move(Middle + new Vector2(20, 0));
        game.Step(2);
        // The two moves come as one drag, counted from the last frame: 20 - 3 = 17. The button
        // hears its up as the drag begins, so no click can follow, and the second frame without
        // movement adds nothing.
        Assert.Equal("list begin, button up, list drag 17", Taken());

        Player.Release(Middle + new Vector2(20, 0));
        game.Step();
        Assert.Equal("list end", Taken());

        // All of it within one slow frame.
        Player.Press(Middle);
        Player.Move(Middle + new Vector2(0, 50));
        Player.Release(Middle + new Vector2(0, 60));
        game.Step();
        // The way of the release counts too: 60 in one drag, with begin and end still in order.
        Assert.Equal("button down, list begin, button up, list drag 60, list end", Taken());
    }

    [Fact]
    public void APressIsNotMeantForWhatAppearsUnderItOrComesBack()
    {
        var popup = Area("popup");
        popup.IsActive = false;
        var screen = Screen(Area("below"));
        screen.Add(popup);

        Player.Press(Middle);
        game.Step();
        popup.IsActive = true;
        game.Step();
        Player.Release(Middle);
        game.Step();
        // The release goes to the object that was pressed, and there is no click, because the
        // popup now lies under the pointer.
        Assert.Equal("below down, below up", Taken());

        Player.Press(Middle);
        game.Step();
        // Hiding the pressed popup ends its press for good, even though it is back before the
        // release.
        popup.IsActive = false;
        game.Step();
        popup.IsActive = true;
        Player.Release(Middle);
        game.Step();
        Assert.DoesNotContain("click", Taken());
    }

    [Fact]
    public void SwitchedOffOrAfterALoadingPauseNothingIsClicked()
    {
        Screen(Area("button"));
        var events = EventSystem.Current!;
        Player.Press(Middle);
        game.Step();
        Taken();

        events.Enabled = false;
        // Switching off ends the held press at once, without a frame.
        Assert.Equal("button up", Taken());
        Player.Click(Middle);
        game.Step();
        events.Enabled = true;
        // The click made meanwhile is dropped and not kept for later.
        Assert.Equal("", Taken());

        Player.Press(Middle);
        game.Step();
        Application.Input.DropPending();
        Player.Release(Middle);
        Player.Click(Middle);
        game.Step();
        // Dropping the input lets go of the held button. The release and the click queued after it
        // in the same frame count for nothing; the next frame's click does.
        Assert.Equal("button down, button up", Taken());
        Player.Click(Middle);
        game.Step();
        Assert.Equal("button down, button up, button click", Taken());
    }

    [Fact]
    public void AGroupSwitchesItsControlsOffAndGivesEachItsOwnStateBack()
    {
        var group = new CanvasGroup();
        var (on, off) = (new Button(), new Button { Interactable = false });
        var screen = Screen(new SceneNode("panel", Place.Fill()) { group, new SceneNode("on", Place.Fill()) { on, new NonDrawingGraphic() }, new SceneNode("off", Place.At(0, 0, 9, 9)) { off } });
        var clicks = 0;
        on.Clicked += () => clicks++;

        group.Interactable = false;
        Player.Click(Middle);
        game.Step();
        Assert.Equal((ControlState.Disabled, ControlState.Disabled, 0), (on.State, off.State, clicks));

        on.Node.SetParent(screen);
        // The pointer still rests on the button, so leaving the group gives Highlighted, not
        // Normal, and does so without a frame.
        Assert.Equal(ControlState.Highlighted, on.State);
        on.Node.SetParent(group.Node);
        Assert.Equal(ControlState.Disabled, on.State);

        group.Interactable = true;
        // The group only adds its own ban: the second button was switched off by itself and stays
        // so.
        Assert.Equal((ControlState.Highlighted, ControlState.Disabled), (on.State, off.State));
    }

    [Fact]
    public void APointerThatLeftTheWindowIsOverNothing()
    {
        var button = new Button();
        Screen(new SceneNode("button", Place.Fill()) { button, new NonDrawingGraphic() });
        Player.Move(Middle);
        game.Step();
        Assert.Equal(ControlState.Highlighted, button.State);

        // No move follows, so without this event the button would stay highlighted at the last
        // position.
        Application.Input.Feed(new(InputKind.PointerLeave));
        game.Step();
        Assert.Equal(ControlState.Normal, button.State);
    }

    [Fact]
    public void WhatThePointerComesOverCanSwitchItOff()
    {
        var button = new Button();
        Screen(new SceneNode("button", Place.Fill()) { button, new NonDrawingGraphic() });
        button.StateChanged += () =>
        {
            // Written before the switch, since switching off changes the state again and calls
            // this handler a second time.
            heard.Add($"{button.State}");
            EventSystem.Current?.Enabled = false;
        };
        Player.Move(Middle);
        game.Step();

        Assert.Equal("Highlighted, Normal", Taken());
    }

    private SceneNode Screen(SceneNode content) => new SceneNode("screen", Place.Fill()) { new Canvas(), content }.Enter();

    private SceneNode Area(string name) => new(name, Place.Fill()) { new NonDrawingGraphic(), new Ear(heard) };

    /// <summary>Clicks into the middle and names who heard it.</summary>
    private string Clicked()
    {
        Player.Click(Middle);
        game.Step();
        // Keeps the name before the space, so names used here must not contain one. Downs and ups
        // are thrown away, and no click gives an empty string.
        return string.Join(", ", Taken().Split(", ").Where(call => call.EndsWith("click", StringComparison.Ordinal)).Select(call => call.Split(' ')[0]));
    }

    private string Taken()
    {
        var taken = string.Join(", ", heard);
        heard.Clear();
        return taken;
    }

    private class Ear(List<string> heard) : SceneComponent, IPointerDown, IPointerUp, IPointerClick
    {
        public void OnPointerDown(PointerEvent pointer) => Say("down");

        public void OnPointerUp(PointerEvent pointer) => Say("up");

        public void OnPointerClick(PointerEvent pointer) => Say("click");

        protected void Say(string what) => heard.Add($"{Node.name} {what}");
    }

    private sealed class DraggedEar(List<string> heard) : Ear(heard), IBeginDrag, IDrag, IEndDrag
    {
        public void OnBeginDrag(PointerEvent pointer) => Say("begin");

        public void OnDrag(PointerEvent pointer) => Say($"drag {pointer.Movement.Length()}");

        public void OnEndDrag(PointerEvent pointer) => Say("end");
    }

    /// <summary>
    /// Order is read at each cast, so a test can move the found object in front of a canvas or
    /// behind it between clicks.
    /// </summary>
    private sealed class FoundAnywhere(SceneNode found) : PointerCaster
    {
        public int Order { get; set; } = -1;

        protected override PointerHit? Cast(Vector2 pixel) => new(found, SortingOrder: Order);
    }
}
