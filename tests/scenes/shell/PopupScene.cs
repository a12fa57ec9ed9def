/*
 * Opens the same sample popup again and again and closes it in a different way each time, then
 * leaves it open.
 */
namespace Rackmoor.Scenes;

/// <summary>A popup opened by a click, closed by its cross, its button and Esc.</summary>
public sealed class PopupScene : TestScene
{
    protected override void Build()
    {
        var popup = SamplePopup.Create("HELLO", "Close me with the cross, the button or Esc.");
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        var open = Add(GameButton.Create("OPEN", ButtonColor.Orange, popup.Enter, Place.Centre(220, 92)));

        // The cross is looked up inside the lambda because the popup's nodes can be found only
        // once it is open.
        Close("its cross", () => Player.Click(SamplePopup.FindCross(popup)));
        Close("its button", () => Player.Click(SamplePopup.FindButton(popup)));
        Close("Esc", () => Player.Tap(KeyCode.Escape));
        Do("open it again", () => Player.Click(open));
        Until("it is there", () => SamplePopup.IsReady(popup));

        // Adds four steps per way. The last one waits for the closed popup, so the next round can
        // click the button beneath it.
        void Close(string way, Action act)
        {
            Do("click the button", () => Player.Click(open));
            Until("the popup is there", () => SamplePopup.IsReady(popup));
            Do($"close it with {way}", act);
            Until("it is gone", () => SamplePopup.IsClosed(popup));
        }
    }
}
