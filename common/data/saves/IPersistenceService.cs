namespace Korvelin.Persistence;

/// <summary>
/// Keeps values by their key, in domains; each user has his own and so has the device. Values are whole and long numbers,
/// flags, texts, bytes, maps of texts to texts or bytes, and any <see cref="IPackedRecord"/>. It can be used from any thread.
/// </summary>
public interface IPersistenceService
{
    /// <summary>-1 when none was stored.</summary>
    int DataVersion { get; set; }

    /// <summary>The default when nothing is stored there, or something else than a <typeparamref name="T"/>.</summary>
    T? Get<T>(string key, string? domain, PersistenceScope scope, string? userId, T? defaultValue);

    /// <summary>The same for a value that may be missing.</summary>
    T? GetNullableValue<T>(string key, string? domain, PersistenceScope scope, string? userId, T defaultValue) where T : struct;

    IReadOnlyCollection<string> GetDomains(PersistenceScope scope, string? userId);

    IReadOnlyCollection<string> GetDomainKeys(string? domain, PersistenceScope scope, string? userId);

    /// <summary>What was saved there last can't be read any more: it holds what was saved before, or nothing.</summary>
    bool IsOutdated(string? domain, PersistenceScope scope, string? userId);

    /// <summary>The users of whom anything was stored.</summary>
    IReadOnlyCollection<string> GetPersistedUserIds();

    /// <summary>Stores the value, and returns before it lies on the disk. Null deletes the key.</summary>
    void Set<T>(string key, T? value, string? domain, PersistenceScope scope, string? userId);

    /// <summary>Holds all writing back: what is set until <see cref="StopBulkSave"/> is written together.</summary>
    void StartBulkSave();

    void StopBulkSave();

    void Delete(string key, string? domain, PersistenceScope scope, string? userId);

    void DeleteDomain(string? domain, PersistenceScope scope, string? userId);

    /// <summary>
    /// Writes all that was set, and returns when it lies on the disk; false when some of it can't be written. It takes
    /// longer than a frame: only a worker may call it, or the game's end.
    /// </summary>
    bool WriteAll();

    /// <summary>Drops all that is in memory, also what is not written yet: someone empties the folder of the saves.</summary>
    void Forget();
}
