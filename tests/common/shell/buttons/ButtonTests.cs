/*
 * Checks buttons, toggles and switches, the features attached to them, and a layout for one or two
 * buttons. The constructor opens the input, state and popup services. Each test builds a small
 * tree of nodes, enters it, acts on it by a direct call or by simulated pointer input, and checks
 * the states, callbacks, colours or positions that follow.
 */
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Common.Shell;

public sealed class ButtonTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public ButtonTests() => game.Open(new EventSystemBootstrap(), new StateMachine(), new PopupCacheService());

    public void Dispose() => game.Dispose();

    [Fact]
    public void AFeatureOnAButtonRunsOnceAClickUntilItIsDestroyed()
    {
        var state = new StateIdentifier { name = "state" };
        var open = new OpenStateOnClickButton(state);
        var node = GameButton.Create("OPEN", ButtonColor.Green);
        node.Add(open);
        node.Add(new CloseStateIdentifierButton(new() { name = "other" }));
        node.Enter();
        var button = node.GetComponent<Button>()!;
        button.Click();
        Assert.True(state.IsOpen());

        state.Exit();
        // Just the feature is destroyed, and the button stays. The step lets the removal take
        // effect before the next click.
        open.Destroy();
        game.Step();
        button.Click();
        Assert.False(state.IsOpen());
    }

    [Fact]
    public void AnInvisibleAreaTakesTapsOnlyWhileItIsOn()
    {
        var (taps, clicksBehind) = (0, 0);
        var area = new NonDrawingButton();
        area.onClicked += _ => taps++;
        var behind = new Button();
        behind.Clicked += () => clicksBehind++;
        new SceneNode("Screen", Place.Fill())
        {
            new Canvas(),
            new SceneNode("Behind", Place.Fill()) { new NonDrawingGraphic(), behind },
            new SceneNode("Area", Place.Fill()) { new NonDrawingGraphic(), area },
        }.Enter();

        Tap();
        area.SetEnabled(false);
        Tap();
        // The area comes after the other button in the tree and lies over it, so it takes the
        // first tap. Once disabled it must let the second through.
        Assert.Equal((1, 1), (taps, clicksBehind));

        void Tap()
        {
            Player.Click(Application.Screen.Size / 2);
            game.Step();
        }
    }

    [Fact]
    public void ATintedButtonShowsItsStateOnAllItsGraphics()
    {
        RawImage face = new(), icon = new();
        var button = new KVTintTransitionButton { Graphics = [face, icon], disabledColor = new(0.4f, 0.4f, 0.4f, 0.3f), colorMultiplier = 0.5f };
        new SceneNode("Button", Place.Fill()) { face, button, new SceneNode("Icon") { icon } }.Enter();
        // The colour multiplier of 0.5 applies to alpha as well as to the three colours.
        Assert.Equal(new Color(0.5f, 0.5f, 0.5f, 0.5f), icon.Color);

        // With game time stopped, the colour change must still be done after 0.2 seconds.
        Application.Time.TimeScale = 0;
        button.Interactable = false;
        game.Pass(0.2);
        // Each colour is 0.4 times 0.5, which is 0.2. Alpha stays at 0.5, so the 0.3 in
        // disabledColor has no effect on it.
        Assert.Equal(new Color(0.2f, 0.2f, 0.2f, 0.5f), face.Color);
        Assert.Equal(face.Color, icon.Color);

        // The destroyed icon is still listed in Graphics. The button has to report it and go on
        // tinting the face.
        icon.Destroy();
        game.Step();
        button.Interactable = true;
        game.ExpectError("Button: Graphic Reference is null");
        game.Pass(0.2);
        Assert.Equal(new Color(0.5f, 0.5f, 0.5f, 0.5f), face.Color);
    }

    [Fact]
    public void AToggleShowsTheObjectOfItsState()
    {
        SceneNode on = new("on"), off = new("off");
        var toggle = new KVToggle { objectOn = on, objectOff = off };
        new SceneNode("Toggle") { new Toggle(), toggle, on, off }.Enter();
        Assert.Equal((false, true), (on.IsActive, off.IsActive));
        toggle.Toggle.IsOn = true;
        Assert.Equal((true, false), (on.IsActive, off.IsActive));
        // Setting the value without notifying still has to swap the two objects.
        toggle.SetIsOnWithoutNotify(false);
        Assert.Equal((false, true), (on.IsActive, off.IsActive));
    }

    [Fact]
    public void ASwitchIsThrownByTheLeftButtonAndTellsOnlyOfChanges()
    {
        var heard = new List<bool>();
        var node = KVSwitch.Create(false, heard.Add);
        new SceneNode("Screen", Place.Fill()) { new Canvas(), node }.Enter();
        // The switch is off already, so this assignment changes nothing and must not be reported.
        // Nor may the press of the right button that follows.
        node.GetComponent<KVSwitch>()!.IsOn = false;
        Application.Input.Feed(new(InputKind.PointerDown, Player.CentreOf(node), InputEvent.RightButton));
        Application.Input.Feed(new(InputKind.PointerUp, Player.CentreOf(node), InputEvent.RightButton));
        game.Step();
        Assert.Empty(heard);

        Player.Click(node);
        game.Pass(0.3);
        Assert.Equal([true], heard);
        var (knob, groove) = (node.FindChild("Knob")!.Rect, node.Rect);
        // When on, the knob's centre lies half the groove's height from the right end, so the gap
        // is equal on the three sides around it.
        Assert.Equal(groove.Rect.Height / 2, groove.Rect.Width / 2 - (knob.Position.X - groove.Position.X), 0.01f);
    }

    [Fact]
    public void AButtonAloneStandsInTheMiddle()
    {
        RectTransform guide = Place.Centre(10, 10, 30), first = Place.Centre(100, 50), second = Place.Centre(100, 50);
        var row = new HorizontalLayout { FillWidth = true };
        var group = new OneOrTwoButtonsLayoutGroup { horizontalPositionGuide = guide, horizontalLayoutGroup = row, primaryButton = first, secondaryButton = second };
        new SceneNode("Buttons", Place.Centre(400, 100))
        {
            new SceneNode("Guide", guide),
            new SceneNode("Row", Place.Fill()) { row, new SceneNode("First", first), new SceneNode("Second", second) },
            group,
        }.Enter();
        game.Step();
        // With the second button hidden, the first stands where the guide is, 30 right of the
        // middle.
        Assert.Equal((30, false), (first.Position.X, second.Node.IsActive));

        group.Toggle();
        game.Step();
        // The row is 400 wide and splits into halves of 200, whose middles lie at -100 and 100.
        Assert.Equal((-100, 100), (first.Position.X, second.Position.X));
    }
}
