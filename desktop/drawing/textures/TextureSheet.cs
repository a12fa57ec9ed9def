using System.Buffers;
using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using CardTexture = Microsoft.Xna.Framework.Graphics.Texture2D;

namespace Runa.Desktop;

/// <summary>
/// A large texture that many small ones share: what lies on one sheet is drawn in one go. Above all a computer without a
/// graphics card gains by that.
/// </summary>
internal sealed class TextureSheet : IDisposable
{
    /// <summary>Around each texture its last pixels are repeated, so that a stretched one shows nothing of its neighbours.</summary>
    private const int Border = 1;

    // Memory that is touched for the first time takes its time too: a larger one would delay the first picture.
    private const int Size = 1024;
    private const int MostPixels = 1 << 18;
    private const int WhiteSize = 4;

    private readonly ShelfSpace space = new(Size);

    public TextureSheet(GraphicsDevice device)
    {
        Texture = new(device, Size, Size);
        space.Take(WhiteSize, WhiteSize);
        Texture.SetData(0, new(0, 0, WhiteSize, WhiteSize), Enumerable.Repeat(uint.MaxValue, WhiteSize * WhiteSize).ToArray(), 0, WhiteSize * WhiteSize);
    }

    public CardTexture Texture { get; }

    /// <summary>All coordinates end up on a white spot: for what has no texture.</summary>
    public static TexCoordChange White => new(new(WhiteSize / 2f / Size), Vector2.Zero);

    public static bool Takes(Texture2D texture) =>
        texture.Width <= Size / 2 && texture.Height <= Size / 2 && texture.Width * texture.Height <= MostPixels;

    /// <summary>Null when the sheet is full.</summary>
    public SheetPlace? Place(Texture2D texture)
    {
        lock (space)
        {
            return space.Take(texture.Width + 2 * Border, texture.Height + 2 * Border) is var (x, y)
                ? new(this, x, y, new(new Vector2(x + Border, y + Border) / Size, new Vector2(texture.Width, texture.Height) / Size))
                : null;
        }
    }

    /// <summary>Any thread may do it.</summary>
    public void Free(int x, int y)
    {
        lock (space)
        {
            space.Free(x, y);
        }
    }

    public void Write(Texture2D texture, int x, int y)
    {
        var (width, height) = (texture.Width + 2 * Border, texture.Height + 2 * Border);
        var source = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(texture.Pixels);
        var framed = ArrayPool<uint>.Shared.Rent(width * height);
        for (var row = 0; row < height; row++)
        {
            var from = source.Slice(Math.Clamp(row - Border, 0, texture.Height - 1) * texture.Width, texture.Width);
            var to = framed.AsSpan(row * width, width);
            from.CopyTo(to[Border..]);
            to[0] = from[0];
            to[^1] = from[^1];
        }

        Texture.SetData(0, new(x, y, width, height), framed, 0, width * height);
        ArrayPool<uint>.Shared.Return(framed);
    }

    public void Dispose() => Texture.Dispose();
}
