/*
 * Unpacks a gzip catalogue into text and limits its size while doing so, before ContentCatalogData
 * parses it.
 */
using System.IO.Compression;
using System.Text;

namespace Korvelin.FetchableAssets;

internal static class CompressedCatalog
{
    /// <exception cref="InvalidDataException">It can't be unpacked, or would be larger than any catalogue.</exception>
    public static string Decompress(byte[] compressed)
    {
        using var packed = new GZipStream(new MemoryStream(compressed), CompressionMode.Decompress);
        // One byte more than allowed: a full buffer means too large, while exactly 4194304 bytes
        // still pass.
        var text = new byte[ContentCatalogData.LargestText + 1];
        // A single Read may bring less than there is, so this reads on until the buffer is full or
        // the data ends.
        var length = packed.ReadAtLeast(text, text.Length, throwOnEndOfStream: false);
        return length < text.Length ? Encoding.UTF8.GetString(text, 0, length) : throw new InvalidDataException("The catalogue is too large.");
    }
}
