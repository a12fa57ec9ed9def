/*
 * Stacks four images of one size and tints each with its colour from a skin. Create builds the
 * layers, colours them through UpdateSkin and only then puts them into a node. The colours are
 * copied and not bound, so a change to the skin, or another skin in the field, shows once
 * UpdateSkin is called again.
 */
namespace Rackmoor;

/// <summary>A framed plate that can wear other colours: each layer is white and takes the colour that the skin has for it.</summary>
public sealed class ColorFrame : SceneComponent
{
    /// <summary>Without one the layers keep their colours.</summary>
    public ColorFrameSkin? colorFrame;

    public required Image backgroundImage;
    public required Image gradientImage;
    public required Image bevelImage;
    public required Image frameImage;

    public static SceneNode Create(ColorFrameSkin skin, RectTransform place)
    {
        var frame = new ColorFrame
        {
            colorFrame = skin,
            backgroundImage = new() { Picture = new ColorFrameLayer(ColorFramePart.Background) },
            gradientImage = CreateLayer(ColorFramePart.Gradient),
            bevelImage = CreateLayer(ColorFramePart.Bevel),
            frameImage = CreateLayer(ColorFramePart.Frame),
        };
        frame.UpdateSkin();
        // The background lies on the node itself and the others on children that fill it, so the
        // layers share one rectangle.
        return new("Color frame", place)
        {
            frame,
            frame.backgroundImage,
            new SceneNode("Gradient", Place.Fill()) { frame.gradientImage },
            new SceneNode("Bevel", Place.Fill()) { frame.bevelImage },
            new SceneNode("Frame", Place.Fill()) { frame.frameImage },
        };
    }

    /// <summary>
    /// With no skin it touches nothing, so colours set from an earlier skin stay.
    /// </summary>
    public void UpdateSkin()
    {
        if (colorFrame is { } skin)
        {
            backgroundImage.Color = skin.BackgroundColor;
            bevelImage.Color = skin.BevelColor;
            gradientImage.Color = skin.GradientColor;
            frameImage.Color = skin.FrameColor;
        }
    }

    /// <summary>
    /// These layers take no pointer hits; the background is made without this helper and keeps the
    /// default of Image.
    /// </summary>
    private static Image CreateLayer(ColorFramePart part) => new() { Picture = new ColorFrameLayer(part), IsHitTarget = false };
}
