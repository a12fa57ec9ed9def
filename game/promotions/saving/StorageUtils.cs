using System.Diagnostics.CodeAnalysis;
using Korvelin.Persistence;

namespace Korvelin.PromoSystem;

/// <summary>Keeps the records of offers among the player's saves: as XML, each under its key.</summary>
public static class StorageUtils
{
    public static void SaveToDisk<T>(T value, string key, string domain) where T : notnull => PersistenceService.Set(key, XmlRecordWriter.Write(value), domain);

    /// <returns>False when nothing was saved, or nothing that can be read: whoever asks begins anew.</returns>
    public static bool LoadFromDisk<T>(string key, string domain, [NotNullWhen(true)] out T? value) where T : notnull
    {
        value = default;
        if (PersistenceService.Get<byte[]>(key, domain) is not { Length: > 0 } saved)
        {
            return false;
        }

        try
        {
            value = XmlRecordReader.Read<T>(saved);
            return true;
        }
        catch (FormatException e)
        {
            Application.Log.Warning($"What was saved of {key} in {domain} can't be read: {e.Message}");
            return false;
        }
    }

    public static void DeleteFromDisk(string key, string domain) => PersistenceService.Delete(key, domain);
}
