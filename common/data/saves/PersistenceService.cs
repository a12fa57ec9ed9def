/*
 * Gives the game one static entry to stored values, which are addressed by key, domain, scope and
 * user. Calls are passed on unchanged to whichever implementation ServiceProvider holds at that
 * moment, so a swap counts from the next call on, and nothing here carries values over to the new
 * one. The queue of troubles lies beside the implementation and isn't touched by a swap.
 */
using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;

namespace Korvelin.Persistence;

/// <summary>What outlives the game: see <see cref="IPersistenceService"/>, of which this calls the current one.</summary>
public static class PersistenceService
{
    /// <summary>The domain of values that name none.</summary>
    public const string DefaultDomain = "_";

    /// <summary>The user of values that name none.</summary>
    public const string DefaultUser = "_";

    /// <summary>
    /// VolatilePersistenceService reports this until someone sets a version.
    /// </summary>
    public const int UnknownDataVersion = -1;

    private static readonly PerGame<ConcurrentQueue<SaveTrouble>> troubles = new(() => new());

    /// <summary>What the player is still to be told about his saves. Any thread may add to it.</summary>
    public static ConcurrentQueue<SaveTrouble> Troubles => troubles.Value;

    /// <summary>Setting null brings the default back.</summary>
    [AllowNull]
    public static IPersistenceService Implementation
    {
        get => ServiceProvider<IPersistenceService, LocalPersistenceService>.Implementation;
        set => ServiceProvider<IPersistenceService, LocalPersistenceService>.Implementation = value;
    }

    public static int DataVersion
    {
        get => Implementation.DataVersion;
        set => Implementation.DataVersion = value;
    }

    /// <summary>
    /// A domain or user left out goes on as null, not as DefaultDomain or DefaultUser: the
    /// implementation settles what null means. The scope is User unless named, so a Device value
    /// needs its scope in Get, Set and Delete alike, or the call is about another value.
    /// </summary>
    public static T? Get<T>(string key, string? domain = null, PersistenceScope scope = PersistenceScope.User, string? userId = null, T? defaultValue = default) =>
        Implementation.Get(key, domain, scope, userId, defaultValue);

    /// <summary>
    /// With an int, Get returns a plain int, so by default an absent value and a stored 0 may look
    /// the same. Here the result can be null, but defaultValue can't: left out, it reaches the
    /// implementation as 0.
    /// </summary>
    public static T? GetNullableValue<T>(string key, string? domain = null, PersistenceScope scope = PersistenceScope.User, string? userId = null, T defaultValue = default) where T : struct =>
        Implementation.GetNullableValue(key, domain, scope, userId, defaultValue);

    public static IReadOnlyCollection<string> GetDomains(PersistenceScope scope = PersistenceScope.User, string? userId = null) =>
        Implementation.GetDomains(scope, userId);

    public static IReadOnlyCollection<string> GetDomainKeys(string? domain = null, PersistenceScope scope = PersistenceScope.User, string? userId = null) =>
        Implementation.GetDomainKeys(domain, scope, userId);

    public static bool IsOutdated(string? domain = null, PersistenceScope scope = PersistenceScope.User, string? userId = null) =>
        Implementation.IsOutdated(domain, scope, userId);

    public static IReadOnlyCollection<string> GetPersistedUserIds() => Implementation.GetPersistedUserIds();

    public static void Set<T>(string key, T? value, string? domain = null, PersistenceScope scope = PersistenceScope.User, string? userId = null) =>
        Implementation.Set(key, value, domain, scope, userId);

    /// <summary>
    /// Nothing here pairs this with StopBulkSave: the caller does, in a finally if the work between
    /// can throw.
    /// </summary>
    public static void StartBulkSave() => Implementation.StartBulkSave();

    public static void StopBulkSave() => Implementation.StopBulkSave();

    public static void Delete(string key, string? domain = null, PersistenceScope scope = PersistenceScope.User, string? userId = null) =>
        Implementation.Delete(key, domain, scope, userId);

    public static void DeleteDomain(string? domain = null, PersistenceScope scope = PersistenceScope.User, string? userId = null) =>
        Implementation.DeleteDomain(domain, scope, userId);

    /// <inheritdoc cref="IPersistenceService.ReadAll"/>
    public static bool ReadAll() => Implementation.ReadAll();

    /// <inheritdoc cref="IPersistenceService.WriteAll"/>
    public static bool WriteAll() => Implementation.WriteAll();

    /// <inheritdoc cref="IPersistenceService.Forget"/>
    public static void Forget() => Implementation.Forget();
}
