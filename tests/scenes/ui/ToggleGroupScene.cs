namespace Rackmoor.Scenes;

/// <summary>Tabs: one of them is on at any time.</summary>
public sealed class ToggleGroupScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        var group = new ToggleGroup();
        var tabs = Add(new SceneNode("Tabs", Place.Centre(660, 80)) { group, new HorizontalLayout { Spacing = 12, FillWidth = true, FillHeight = true } });
        string[] names = ["OWNED", "RENTAL", "STANDARD"];
        Toggle[] toggles = [.. names.Select(name => AddTab(name, tabs, group))];
        toggles[0].IsOn = true;

        Do("click the last tab", () => Player.Click(toggles[2].Node));
        Check("only the last one is on", () => group.Selected == toggles[2] && toggles.Count(toggle => toggle.IsOn) == 1);
        Do("click it again", () => Player.Click(toggles[2].Node));
        Check("it stays on", () => toggles[2].IsOn);
    }

    private static Toggle AddTab(string name, SceneNode tabs, ToggleGroup group)
    {
        var toggle = new Toggle { Group = group };
        var label = new SceneNode("Text", Place.Fill(10, 0, 10, 8)) { new Label { Text = name, Style = TextStyles.OnButton(ButtonColor.Blue, 32), MinSize = 16 } };
        var look = new ButtonLook(ButtonColor.Grey) { Top = label };
        toggle.Changed += isOn => look.Color = isOn ? ButtonColor.Blue : ButtonColor.Grey;
        new SceneNode(name, Place.Fill()) { new Image(), toggle, look, label }.Enter(tabs);
        return toggle;
    }
}
