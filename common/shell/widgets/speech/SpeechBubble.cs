/*
 * Lays a wrapping label, inset from the edges, over a balloon; isFromRight mirrors only the
 * balloon's picture, never the text.
 */
namespace Rackmoor;

/// <summary>What somebody says.</summary>
public static class SpeechBubble
{
    public static SceneNode Create(string text, RectTransform place, bool isFromRight = false) => new("Speech", place)
    {
        new Image { Picture = new SpeechBalloon(isFromRight) },
        new SceneNode("Text", Place.Fill(28, 10, 28, 10)) { new Label { Text = text, Style = TextStyles.Speech, Wraps = true, MinSize = 18 } },
    };
}
