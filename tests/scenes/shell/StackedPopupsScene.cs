/*
 * Opens one sample popup from the button of another and checks which of them takes clicks. Esc
 * must close just the upper one, after which the lower has to work again and can open it once
 * more.
 */
namespace Rackmoor.Scenes;

/// <summary>A popup over another one. Esc closes the upper one first.</summary>
public sealed class StackedPopupsScene : TestScene
{
    protected override void Build()
    {
        // Made first because the lower popup takes its Enter as the action of its button.
        var upper = SamplePopup.Create("SECOND", "This one lies on top.");
        var lower = SamplePopup.Create("FIRST", "The next one covers me.", upper.Enter, place: Place.Centre(980, 640));
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        var open = Add(GameButton.Create("OPEN", ButtonColor.Orange, lower.Enter, Place.Centre(220, 92)));

        Do("open the first", () => Player.Click(open));
        Until("it is there", () => SamplePopup.IsReady(lower));
        Do("open the second from it", () => Player.Click(SamplePopup.FindButton(lower)));
        Until("it lies on top", () => SamplePopup.IsReady(upper));
        // Two things are asked of the covered cross: it refuses clicks, but its state is not
        // Disabled, which would change its look.
        Check("the first takes no clicks, and doesn't look switched off", () =>
            SamplePopup.FindCross(lower).GetComponent<Button>() is { IsOperable: false, State: not ControlState.Disabled });
        Do("press Esc", () => Player.Tap(KeyCode.Escape));
        Until("the first is on top again", () => SamplePopup.IsClosed(upper) && SamplePopup.IsReady(lower));
        Do("open the second again", () => Player.Click(SamplePopup.FindButton(lower)));
        Until("it lies on top again", () => SamplePopup.IsReady(upper));
    }
}
