using System.Numerics;

namespace Runa;

/// <summary>Shows a picture, painted for the size that the rectangle has on the screen.</summary>
public class Image : Graphic
{
    private PictureView view = new();

    public Picture? Picture { get; set; }

    /// <summary>A picture that has a size of its own.</summary>
    public Sprite? Sprite
    {
        get;
        set
        {
            field = value;
            Picture = value?.Picture;
        }
    }

    /// <summary>Has the picture painted in the background before it is shown. Asked again now and then, it stays painted.</summary>
    public Task Prepare() => Picture is null ? Task.CompletedTask : Application.Pictures.Prepare(Picture, Node.Rect.Rect.Size, PixelsPerUnit);

    /// <summary>Takes the picture away. A slow one that comes next doesn't find it still there.</summary>
    public void Clear() => (Picture, view) = (null, new());

    protected internal override void Draw(DrawList list, in Matrix4x4 toPixels, Color tint)
    {
        if (Picture is not null)
        {
            view.Draw(list, Picture, Node.Rect.Rect, PixelsPerUnit, toPixels, tint, Material);
        }
    }
}
