using System.IO.Compression;
using System.Text;
using System.Text.Json;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Accounts;

/// <summary>What a copy tells of the player without being unpacked.</summary>
internal static class CopySummary
{
    /// <param name="metadata">Of a copy that was taken in.</param>
    /// <param name="name">What is asked for.</param>
    /// <returns>Null when his game says nothing of it.</returns>
    public static JsonElement? Find(string metadata, string name)
    {
        using var packed = new GZipStream(new MemoryStream(Convert.FromBase64String(metadata)), CompressionMode.Decompress);
        using var description = JsonDocument.Parse(packed);
        try
        {
            return description.RootElement.GetProperty("summary").TryGetProperty("progression", out var record)
                && record.TryGetProperty(name, out var text) && text.ValueKind == JsonValueKind.String
                    ? Input.ReadObject(Encoding.UTF8.GetBytes(text.GetString()!), name)
                    : null;
        }
        catch (Exception error) when (error is BadInputException or InvalidOperationException)
        {
            return null;
        }
    }

    /// <returns>Null when it isn't there, or is none.</returns>
    public static string? FindText(JsonElement told, string name)
    {
        try
        {
            return told.TryGetProperty(name, out var text) ? text.GetString() : null;
        }
        catch (InvalidOperationException)
        {
            // Something else, or half a character pair: JSON can write it, no text can hold it.
            return null;
        }
    }
}
