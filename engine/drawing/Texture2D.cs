namespace Runa;

/// <summary>
/// Pixels that can be drawn: rows from the top, red, green, blue, alpha, with alpha multiplied in. The display keeps its
/// own copy, made when the texture is first drawn.
/// </summary>
public class Texture2D : RunaObject, IDisposable
{
    private PixelMemory pixels;

    public Texture2D(int width, int height, ReadOnlySpan<byte> pixels) : this(width, height, new PixelMemory(width * height * 4)) => SetPixels(pixels);

    /// <summary>Its pixels are still to be painted.</summary>
    internal Texture2D(int width, int height) : this(width, height, new PixelMemory(width * height * 4))
    {
    }

    private protected Texture2D(int width, int height, PixelMemory pixels)
    {
        Width = width;
        Height = height;
        this.pixels = pixels;
    }

    public int Width { get; private protected set; }

    public int Height { get; private protected set; }

    /// <summary>Empty once the display has taken them over.</summary>
    public ReadOnlySpan<byte> Pixels => pixels.Bytes;

    /// <summary>They don't change any more: the display may have them alone, and what it holds is all there is.</summary>
    public bool IsFinal { get; init; }

    /// <summary>Bytes that it takes, with the display's copy.</summary>
    public long MemorySize => Pixels.Length + (DeviceCopy is null ? 0 : Width * Height * 4L);

    /// <summary>Goes on beyond its edges, for cloth and patterns; else its last pixels do.</summary>
    public bool Repeats { get; init; }

    /// <summary>The pixels themselves. Who paints over them calls <see cref="TellChange"/>.</summary>
    internal Span<byte> Buffer => pixels.Bytes;

    /// <summary>Grows with each change of the pixels, so that the display knows when its copy is old.</summary>
    public int Version { get; private set; }

    /// <summary>The display's own copy; it frees it with the texture.</summary>
    public IDisposable? DeviceCopy { get; set; }

    public void SetPixels(ReadOnlySpan<byte> value)
    {
        if (value.Length != Width * Height * 4)
        {
            throw new ArgumentException($"{this} holds {Width * Height * 4} bytes, not {value.Length}.");
        }

        if (pixels.Bytes.IsEmpty)
        {
            pixels = new(value.Length);
        }

        value.CopyTo(pixels.Bytes);
        TellChange();
    }

    /// <summary>The display's copy is old.</summary>
    internal void TellChange() => Version++;

    /// <summary>The display has its copy: these need no memory any more.</summary>
    public void ReleasePixels() => pixels.Dispose();

    public void Dispose()
    {
        pixels.Dispose();
        DeviceCopy?.Dispose();
        DeviceCopy = null;
        IsDestroyed = true;
        GC.SuppressFinalize(this);
    }
}

/// <summary>A texture that a camera draws into.</summary>
public sealed class RenderTexture(int width, int height) : Texture2D(width, height, new PixelMemory(0));
