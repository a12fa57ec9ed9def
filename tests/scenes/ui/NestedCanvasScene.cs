namespace Rackmoor.Scenes;

/// <summary>A button that a lesson points at is lifted over the dark that covers everything else.</summary>
public sealed class NestedCanvasScene : TestScene
{
    protected override void Build()
    {
        var (plays, shops) = (0, 0);
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        var play = Add(GameButton.Create("PLAY", ButtonColor.Green, () => plays++, Place.Centre(260, 110, -200)));
        var shop = Add(GameButton.Create("SHOP", ButtonColor.Orange, () => shops++, Place.Centre(260, 110, 200)));
        var dimmer = Add(Dimmer.Create());
        dimmer.Add(new Canvas { OverrideSorting = true, SortingOrder = 10 });
        play.Add(new Canvas { OverrideSorting = true, SortingOrder = 11 });

        Do("click the button in the dark", () => Player.Click(shop));
        Do("click the one that stands out", () => Player.Click(play));
        Check("only the lifted one was clicked", () => (plays, shops) == (1, 0));
        Do("lower it again", () => play.GetComponent<Canvas>()!.OverrideSorting = false);
        Do("click it", () => Player.Click(play));
        Check("the dark keeps the pointer off", () => plays == 1);
        Do("lift it", () => play.GetComponent<Canvas>()!.OverrideSorting = true);
    }
}
