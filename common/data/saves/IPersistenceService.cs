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

    /// <summary>
    /// What this thread sets until <see cref="StopBulkSave"/> reaches the disk as one thing, or not at all. It can be called
    /// several times; then as many calls end it.
    /// </summary>
    void StartBulkSave();

    void StopBulkSave();

    void Delete(string key, string? domain, PersistenceScope scope, string? userId);

    void DeleteDomain(string? domain, PersistenceScope scope, string? userId);

    /// <summary>
    /// Reads all that is stored, before anything is asked for; false when the disk doesn't give some of it out now. Then it
    /// can be tried again, and nothing else may be done.
    /// </summary>
    bool ReadAll();

    /// <summary>
    /// Writes all that was set, and returns when it lies on the disk; false when it can't be written. It waits for other
    /// threads that hold writing back, and takes longer than a frame: only a worker may call it, or the game's end.
    /// </summary>
    /// <exception cref="InvalidOperationException">This thread itself holds writing back.</exception>
    bool WriteAll();

    /// <summary>Drops all that is in memory: someone empties the folder of the saves. Nothing is written again before <see cref="ReadAll"/>.</summary>
    void Forget();
}
