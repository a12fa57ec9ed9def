using System.Numerics;

namespace Rackmoor;

/// <summary>A picture over which a flash of light can sweep. Several that share a frame are crossed by one and the same flash.</summary>
public sealed class KVShinyImage : Image
{
    private readonly PictureView flashView = new();
    private Material? flash;

    /// <summary>What the flash crosses from the lower left to the upper right corner; the picture itself unless it is set.</summary>
    public RectTransform? shineReferenceFrame;

    /// <param name="time">Where the flash is; null when there is none.</param>
    /// <param name="sharpness">The flash reaches one part in so many of the frame's width to each side.</param>
    /// <param name="slope">How much it leans.</param>
    public void Shine(float? time, float sharpness, float slope)
    {
        if (time is null)
        {
            flash = null;
            return;
        }

        flash ??= new(ShineShader.Shader) { name = "Shine" };
        flash.Set(ShineShader.Flash, new Vector4(time.Value, sharpness, slope, 0));
    }

    protected override void Draw(DrawList list, in Matrix4x4 toPixels, Color tint)
    {
        base.Draw(list, toPixels, tint);
        if (flash is not null && Picture is not null)
        {
            flashView.Draw(list, Picture, Node.Rect.Rect, PixelsPerUnit, toPixels, tint, flash);
            PlaceInFrame(flashView.Cover);
        }
    }

    /// <summary>Tells the shader where the texture, with its margins, lies in the frame.</summary>
    private void PlaceInFrame(Rect cover)
    {
        var frame = shineReferenceFrame ?? Node.Rect;
        var corner = InFrame(cover.X, cover.Top);
        var right = InFrame(cover.Right, cover.Top) - corner;
        var down = InFrame(cover.X, cover.Y) - corner;
        flash!.Set(ShineShader.Corner, new Vector4(corner, 0, 0));
        flash.Set(ShineShader.Axes, new Vector4(right.X, right.Y, down.X, down.Y));

        Vector2 InFrame(float x, float y)
        {
            var inside = frame.ToLocal(Transform.ToWorld(new(x, y, 0)));
            return (new Vector2(inside.X, inside.Y) - frame.Rect.Min) / frame.Rect.Size;
        }
    }
}
