using System.Runtime.InteropServices;

namespace Runa;

/// <summary>
/// Memory for pixels, of which a game needs much and for a short time. The runtime would keep each piece long after its use;
/// this one is free at once.
/// </summary>
internal sealed unsafe class PixelMemory(int length) : IDisposable
{
    private byte* start = (byte*)NativeMemory.Alloc((nuint)length);
    private int size = length;

    ~PixelMemory() => Free();

    /// <summary>Empty after its end. Whoever works with it holds on to the texture meanwhile.</summary>
    public Span<byte> Bytes => new(start, size);

    public void Dispose()
    {
        Free();
        GC.SuppressFinalize(this);
    }

    private void Free()
    {
        NativeMemory.Free(start);
        start = null;
        size = 0;
    }
}
