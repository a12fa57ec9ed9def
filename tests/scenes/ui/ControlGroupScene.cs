namespace Rackmoor.Scenes;

/// <summary>A switch locks a panel: its buttons go grey, and each gets its own state back.</summary>
public sealed class ControlGroupScene : TestScene
{
    protected override void Build()
    {
        var group = new CanvasGroup();
        var clicks = 0;
        var open = GameButton.Create("OPEN", ButtonColor.Green, () => clicks++, Place.Centre(200, 80, 0, 60));
        var sold = GameButton.Create("SOLD OUT", ButtonColor.Orange, place: Place.Centre(200, 80, 0, -60));
        sold.GetComponent<Button>()!.Interactable = false;
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        var panel = Add(Panel.Create("SHOP", null, Place.Centre(500, 400), open, sold));
        panel.Add(group);
        var unlocked = Add(KVSwitch.Create(true, isOn => group.Interactable = isOn, Place.Centre(88, 44, 0, -260)));

        Do("lock the panel", () => Player.Click(unlocked));
        Do("click a button", () => Player.Click(open));
        Check("it is off and does nothing", () => clicks == 0 && StateOf(open) == ControlState.Disabled);
        Do("unlock the panel", () => Player.Click(unlocked));
        Check("the other button stays off", () => StateOf(open) == ControlState.Normal && StateOf(sold) == ControlState.Disabled);
        Do("click the button again", () => Player.Click(open));
        Check("it was clicked", () => clicks == 1);
    }

    private static ControlState StateOf(SceneNode button) => button.GetComponent<Button>()!.State;
}
