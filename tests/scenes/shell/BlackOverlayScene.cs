/*
 * Clicks one button while the overlay darkens, while it clears and after it has gone; the click
 * counter and two flags set by the fades' callbacks tell the steps what happened.
 */
namespace Rackmoor.Scenes;

/// <summary>The screen turns black and clear again. Meanwhile no click gets through.</summary>
public sealed class BlackOverlayScene : TestScene
{
    protected override void Build()
    {
        var (clicks, isBlack, isClear) = (0, false, false);
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        var button = Add(GameButton.Create("CLICK", ButtonColor.Green, () => clicks++, Place.Centre(220, 92)));

        Do("turn it black", () => BlackOverlayService.Instance.FadeIn(onCompleteCallback: () => isBlack = true));
        // No wait stands between the fade and this click, so it tests the overlay before it is
        // fully black.
        Do("click through it", () => Player.Click(button));
        Until("it is black", () => isBlack);
        Do("let it clear", () => BlackOverlayService.Instance.FadeOut(onCompleteCallback: () => isClear = true));
        Do("click before it is clear", () => Player.Click(button));
        Until("it is clear", () => isClear);
        Check("no click came through", () => clicks == 0);
        // Shows that the zero came from the overlay and not from a dead button.
        Do("click now", () => Player.Click(button));
        Check("this one counts", () => clicks == 1);
    }
}
