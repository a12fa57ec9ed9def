/*
 * Builds a panel with a label and a picture, and a black image that fills the screen and starts
 * out clear. Compose gives the same image to the popup and to the scene, so FadeInEnumerator
 * darkens the one on show.
 */
using System.Collections;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Tells that a video comes, and turns the screen black for it.</summary>
public sealed class InterstitialADBreakPopup : Popup
{
    private const float BlackFadeDuration = 0.2f;

    public required RawImage fadeOutImage;

    public static SceneNode Compose()
    {
        // No hit target, since it covers the screen even while it is clear.
        var black = new RawImage { Color = Color.Black.WithAlpha(0), IsHitTarget = false };
        var screen = PopupScreen.Create(new InterstitialADBreakPopup { fadeOutImage = black }, Panel.Create(LocalizationKeys.AD_BREAK_LABEL, null, Place.Centre(520, 330),
            new SceneNode("Picture", Place.Centre(180, 180, 0, -16)) { new Image { Picture = Icons.Rack } }));
        screen.Add(new SceneNode("Black", Place.Fill()) { black });
        return screen;
    }

    public IEnumerator FadeInEnumerator()
    {
        yield return fadeOutImage.FadeTo(1, BlackFadeDuration);
    }
}
