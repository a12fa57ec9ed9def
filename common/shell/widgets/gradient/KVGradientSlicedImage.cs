namespace Rackmoor;

/// <summary>A frame that fades from one colour to another. Another skin shows another state: to be had, or not.</summary>
public sealed class KVGradientSlicedImage(Picture frame, KVGradientSlicedImageColors skin) : Image
{
    public KVGradientSlicedImageColors Skin
    {
        get;
        set
        {
            field = value;
            Picture = new GradientFrame(frame, value);
        }
    }
    = skin;

    protected override void OnWake() => Picture = new GradientFrame(frame, Skin);
}
