/*
 * Leaves storing to the derived class and settles the names under which it stores. A scope and a
 * user become one short text, which can be turned back into the user's id, and a missing user or
 * domain becomes the default one. SetSelfAsImplementation puts the service in place for
 * PersistenceService; the two virtual hooks do nothing unless overridden.
 */
namespace Korvelin.Persistence;

/// <summary>What all of them share: how users and domains are named.</summary>
public abstract class AbstractPersistenceService : DataAsset, IPersistenceService, IServiceImplementation
{
    /// <summary>
    /// Must not begin with the user prefix, or GetUserIdFromScopeName would take the device for a
    /// user.
    /// </summary>
    protected const string DeviceScope = "d";
    protected const string UserScopePrefix = "u";

    public abstract int DataVersion { get; set; }

    public abstract T? Get<T>(string key, string? domain, PersistenceScope scope, string? userId, T? defaultValue);

    /// <summary>
    /// Asks for a T? and not a T, so an implementation of Get has to cope with nullable types.
    /// </summary>
    public T? GetNullableValue<T>(string key, string? domain, PersistenceScope scope, string? userId, T defaultValue) where T : struct =>
        Get<T?>(key, domain, scope, userId, defaultValue);

    public abstract IReadOnlyCollection<string> GetDomains(PersistenceScope scope, string? userId);

    public abstract IReadOnlyCollection<string> GetDomainKeys(string? domain, PersistenceScope scope, string? userId);

    public abstract bool IsOutdated(string? domain, PersistenceScope scope, string? userId);

    public abstract IReadOnlyCollection<string> GetPersistedUserIds();

    public abstract void Set<T>(string key, T? value, string? domain, PersistenceScope scope, string? userId);

    public abstract void StartBulkSave();

    public abstract void StopBulkSave();

    public abstract void Delete(string key, string? domain, PersistenceScope scope, string? userId);

    public abstract void DeleteDomain(string? domain, PersistenceScope scope, string? userId);

    public abstract bool ReadAll();

    public abstract bool WriteAll();

    public abstract void Forget();

    public void SetSelfAsImplementation() => PersistenceService.Implementation = this;

    public virtual void OnSetAsImplementation(object? previousImplementation)
    {
    }

    public virtual void OnRemovedAsImplementation()
    {
    }

    /// <summary>
    /// User "anna" gives "uanna", and a null or empty id gives the prefix with the default user.
    /// For the device the id is ignored and the result is "d".
    /// </summary>
    protected static string GetScopeName(PersistenceScope scope, string? userId) =>
        scope == PersistenceScope.User ? UserScopePrefix + (string.IsNullOrEmpty(userId) ? PersistenceService.DefaultUser : userId) : DeviceScope;

    /// <summary>Null for the device's scope.</summary>
    protected static string? GetUserIdFromScopeName(string scopeName) =>
        scopeName.StartsWith(UserScopePrefix, StringComparison.Ordinal) ? scopeName[UserScopePrefix.Length..] : null;

    /// <summary>
    /// Null and the empty text mean the same domain.
    /// </summary>
    protected static string GetSanitizedDomain(string? domain) => string.IsNullOrEmpty(domain) ? PersistenceService.DefaultDomain : domain;
}
