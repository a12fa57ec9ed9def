namespace Runa;

/// <summary>
/// Pixels that can be drawn: rows from the top, red, green, blue, alpha, with alpha multiplied in. The display keeps its
/// own copy, made when the texture is first drawn.
/// </summary>
public class Texture2D : RunaObject, IDisposable
{
    private byte[] pixels;

    public Texture2D(int width, int height, byte[] pixels)
    {
        if (pixels.Length != width * height * 4)
        {
            throw new ArgumentException($"A texture of {width} x {height} has {width * height * 4} bytes, not {pixels.Length}.");
        }

        Width = width;
        Height = height;
        this.pixels = pixels;
    }

    private protected Texture2D(int width, int height)
    {
        Width = width;
        Height = height;
        pixels = [];
    }

    public int Width { get; private protected set; }

    public int Height { get; private protected set; }

    public ReadOnlySpan<byte> Pixels => pixels;

    /// <summary>Goes on beyond its edges, for cloth and patterns; else its last pixels do.</summary>
    public bool Repeats { get; init; }

    /// <summary>The pixels themselves. Who paints over them calls <see cref="SetPixels"/>, which tells the display.</summary>
    public byte[] Buffer => pixels;

    /// <summary>Grows with each change of the pixels, so that the display knows when its copy is old.</summary>
    public int Version { get; private set; }

    /// <summary>The display's own copy; it frees it with the texture.</summary>
    public IDisposable? DeviceCopy { get; set; }

    public void SetPixels(byte[] value)
    {
        if (value.Length != pixels.Length)
        {
            throw new ArgumentException($"{this} holds {pixels.Length} bytes, not {value.Length}.");
        }

        pixels = value;
        Version++;
    }

    public void Dispose()
    {
        DeviceCopy?.Dispose();
        DeviceCopy = null;
        IsDestroyed = true;
        GC.SuppressFinalize(this);
    }
}

/// <summary>A texture that a camera draws into.</summary>
public sealed class RenderTexture(int width, int height) : Texture2D(width, height);
