/*
 * Checks that a toggle group keeps one toggle on and that listeners hear only of real changes. Add
 * puts toggles into the shared group and writes their events to one list, so the order between
 * toggles can be compared too.
 */
namespace Tests.Engine.Ui;

public sealed class ToggleTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly ToggleGroup group = new();
    private readonly List<string> heard = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void OneOfAGroupIsOnAndOnlyChangesAreTold()
    {
        var (first, second) = (Add("first"), Add("second"));
        first.IsOn = true;
        first.IsOn = true;
        second.IsOn = true;
        // The repeated assignment adds nothing, and the first toggle reports that it is off before
        // the second reports that it is on.
        Assert.Equal(["first True", "first False", "second True"], heard);

        // It is the only one: it stays on, until another takes its place.
        heard.Clear();
        second.IsOn = false;
        second.SetWithoutNotify(false);
        Assert.True(second.IsOn);
        first.SetWithoutNotify(true);
        // Without notice the group still switches both toggles; only the events are left out.
        Assert.Equal((first, false), (group.Selected, second.IsOn));
        Assert.Empty(heard);

        group.AllowsNone = true;
        first.IsOn = false;
        Assert.Null(group.Selected);
    }

    [Fact]
    public void ADestroyedToggleLeavesItsGroup()
    {
        var gone = Add("gone");
        gone.IsOn = true;
        gone.Node.Destroy();
        game.Step();
        Assert.Null(group.Selected);
        Assert.Empty(group.Toggles);
    }

    private Toggle Add(string name)
    {
        var toggle = new Toggle { Group = group };
        toggle.Changed += isOn => heard.Add($"{name} {isOn}");
        game.Show(new SceneNode(name) { toggle });
        return toggle;
    }
}
