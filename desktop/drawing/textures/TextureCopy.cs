/*
 * Brings a texture's pixels to the card when its version has changed, and makes each smaller level
 * from the one before. DeviceTextures calls Refresh whenever it hands out the copy. Pixels of a
 * final texture are released after that, so ReturnPixels must read them back from the card before
 * another copy takes this one's place.
 */
using System.Buffers;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using CardTexture = Microsoft.Xna.Framework.Graphics.Texture2D;

namespace Runa.Desktop;

/// <summary>One texture's pixels on the graphics card, in full size and, where it is drawn small, in halves of that.</summary>
internal sealed class TextureCopy(GraphicsDevice device, Texture2D source, bool hasSmallerLevels) : IDisposable
{
    /// <summary>
    /// Bytes written in one call at most, unless a single row is longer.
    /// </summary>
    private const int BandSize = 1 << 20;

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
        // Needs the pixels in memory, so it must come before they are released.
        Solid = SolidPart.Find(changed);
        Write(0, changed.Pixels, changed.Width, changed.Height);
        // While larger is null, the next level is made from the texture's own pixels; later from
        // the rented array of the level before.
        var (width, height, larger) = (changed.Width, changed.Height, (byte[]?)null);
        for (var level = 1; level < Texture.LevelCount; level++)
        {
            // A side never falls below 1: 5 x 2 becomes 2 x 1, then 1 x 1.
            var (halfWidth, halfHeight) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
            var half = Shrink(larger is null ? changed.Pixels : larger, width, height, halfWidth, halfHeight);
            // Only now, as the level just made was read from it.
            GiveBack(larger);
            (larger, width, height) = (half, halfWidth, halfHeight);
            Write(level, half, width, height);
        }

        GiveBack(larger);
        // Last, because both the full size and the first smaller level read these pixels.
        if (changed.IsFinal)
        {
            changed.ReleasePixels();
        }
    }

    /// <summary>Another copy will need them.</summary>
    public void ReturnPixels(Texture2D released)
    {
        // Only level 0 is read, since a new copy makes its smaller levels itself.
        if (released.Pixels.IsEmpty)
        {
            var pixels = new byte[released.Width * released.Height * 4];
            Texture.GetData(0, null, pixels, 0, pixels.Length);
            released.SetPixels(pixels);
        }
    }

    public void Dispose() => Texture.Dispose();

    private static void GiveBack(byte[]? pixels)
    {
        if (pixels is not null)
        {
            ArrayPool<byte>.Shared.Return(pixels);
        }
    }

    /// <summary>The card's library takes arrays only: some rows at a time, so that a small one will do.</summary>
    private void Write(int level, ReadOnlySpan<byte> pixels, int width, int height)
    {
        // A width of 1024 gives 256 rows at a time, so a height of 600 is written as 256, 256 and
        // 88.
        var rows = Math.Clamp(BandSize / (width * 4), 1, height);
        // The rented array may be longer than asked for, so the byte count is passed along with
        // it.
        var band = ArrayPool<byte>.Shared.Rent(rows * width * 4);
        for (var y = 0; y < height; y += rows)
        {
            var count = Math.Min(rows, height - y);
            pixels.Slice(y * width * 4, count * width * 4).CopyTo(band);
            Texture.SetData(level, new(0, y, width, count), band, 0, count * width * 4);
        }

        ArrayPool<byte>.Shared.Return(band);
    }

    /// <summary>
    /// The caller must give the returned array back to the pool. Only its first toWidth * toHeight
    /// * 4 bytes are the picture.
    /// </summary>
    private static unsafe byte[] Shrink(ReadOnlySpan<byte> pixels, int width, int height, int toWidth, int toHeight)
    {
        var smaller = ArrayPool<byte>.Shared.Rent(toWidth * toHeight * 4);
        // The pixmaps only point to this memory, so it must stay pinned until the scaling is done.
        fixed (byte* from = pixels, to = smaller)
        {
            using var large = new SKPixmap(new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)from);
            using var small = new SKPixmap(new(toWidth, toHeight, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)to);
            large.ScalePixels(small, new SKSamplingOptions(SKFilterMode.Linear));
        }

        return smaller;
    }
}
