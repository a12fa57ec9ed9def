/*
 * Holds one colour for each layer of a frame; the properties read the fields afresh each time, so
 * the next ColorFrame.UpdateSkin sees a changed field.
 */
namespace Rackmoor;

/// <summary>The colours of a <see cref="ColorFrame"/>.</summary>
public sealed class ColorFrameSkin : DataAsset
{
    public Color backgroundColor = Color.White;
    public Color gradientColor = Color.White;
    public Color bevelColor = Color.White;
    public Color frameColor = Color.Black;

    public Color BackgroundColor => backgroundColor;

    public Color GradientColor => gradientColor;

    public Color BevelColor => bevelColor;

    public Color FrameColor => frameColor;
}
