using System.Buffers;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using CardTexture = Microsoft.Xna.Framework.Graphics.Texture2D;

namespace Runa.Desktop;

/// <summary>One texture's pixels on the graphics card, in full size and, where it is drawn small, in halves of that.</summary>
internal sealed class TextureCopy(GraphicsDevice device, Texture2D source, bool hasSmallerLevels) : IDisposable
{
    private int version = -1;

    public CardTexture Texture { get; } = new(device, source.Width, source.Height, hasSmallerLevels, SurfaceFormat.Color);

    public bool HasSmallerLevels { get; } = hasSmallerLevels;

    /// <summary>Nothing shows through this part of it, in pixels from its lower left corner.</summary>
    public Rect Solid { get; private set; }

    public void Refresh(Texture2D changed)
    {
        if (version == changed.Version)
        {
            return;
        }

        version = changed.Version;
        Solid = SolidPart.Find(changed);
        var pixels = changed.Buffer;
        var (width, height) = (changed.Width, changed.Height);
        Texture.SetData(0, null, pixels, 0, width * height * 4);
        for (var level = 1; level < Texture.LevelCount; level++)
        {
            var (halfWidth, halfHeight) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
            var half = Shrink(pixels, width, height, halfWidth, halfHeight);
            GiveBack(pixels, changed);
            (pixels, width, height) = (half, halfWidth, halfHeight);
            Texture.SetData(level, null, pixels, 0, width * height * 4);
        }

        GiveBack(pixels, changed);
    }

    public void Dispose() => Texture.Dispose();

    private static void GiveBack(byte[] pixels, Texture2D changed)
    {
        if (pixels != changed.Buffer)
        {
            ArrayPool<byte>.Shared.Return(pixels);
        }
    }

    private static unsafe byte[] Shrink(byte[] pixels, int width, int height, int toWidth, int toHeight)
    {
        var smaller = ArrayPool<byte>.Shared.Rent(toWidth * toHeight * 4);
        fixed (byte* from = pixels, to = smaller)
        {
            using var large = new SKPixmap(new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)from);
            using var small = new SKPixmap(new(toWidth, toHeight, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)to);
            large.ScalePixels(small, new SKSamplingOptions(SKFilterMode.Linear));
        }

        return smaller;
    }
}
