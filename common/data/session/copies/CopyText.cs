using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using ICSharpCode.SharpZipLib.GZip;

namespace Korvelin.Holdry;

/// <summary>The texts in which copies travel: JSON, packed, in Base64. Equal records give equal texts on every machine.</summary>
internal static class CopyText
{
    /// <summary>In bytes. Nobody has played that much.</summary>
    private const int LongestText = 16 << 20;

    /// <summary>Not the system's packer: its next version may find a shorter text.</summary>
    public static string Pack(Dictionary<string, object?> content)
    {
        using var packed = new MemoryStream();
        using (var packer = new GZipOutputStream(packed) { ModifiedTime = DateTime.UnixEpoch, IsStreamOwner = false })
        {
            packer.Write(Encoding.UTF8.GetBytes(Json.Serialize(content)));
        }

        return Convert.ToBase64String(packed.GetBuffer(), 0, (int)packed.Length);
    }

    /// <exception cref="FormatException">It is no such text.</exception>
    public static Dictionary<string, object?> Unpack(string text)
    {
        try
        {
            using var packed = new GZipStream(new MemoryStream(Convert.FromBase64String(text)), CompressionMode.Decompress);
            using var unpacked = new MemoryStream();
            var buffer = new byte[1 << 16];
            while (packed.Read(buffer) is > 0 and var count)
            {
                unpacked.Write(buffer, 0, count);
                if (unpacked.Length > LongestText)
                {
                    throw new FormatException($"The copy is longer than {LongestText} bytes.");
                }
            }

            return Json.Deserialize(Encoding.UTF8.GetString(unpacked.GetBuffer(), 0, (int)unpacked.Length)) as Dictionary<string, object?>
                ?? throw new FormatException("The copy holds no map.");
        }
        catch (Exception e) when (e is InvalidDataException or OverflowException)
        {
            throw new FormatException("The copy can't be unpacked.", e);
        }
    }

    public static string GetDigest(string dataText) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(dataText)));
}
