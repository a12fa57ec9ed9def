namespace Rackmoor;

/// <summary>A frame that fades from one colour to another. Another skin shows another state: to be had, or not.</summary>
public sealed class KVGradientSlicedImage : Image
{
    private readonly Picture frame;

    public KVGradientSlicedImage(Picture frame, KVGradientSlicedImageColors skin)
    {
        this.frame = frame;
        Skin = skin;
    }

    public KVGradientSlicedImageColors Skin
    {
        get;
        set
        {
            field = value;
            Picture = new GradientFrame(frame, value);
        }
    }
}
