/*
 * Holds values in nested concurrent dictionaries and never touches the disk. Set creates the
 * levels on its way, while reading and deleting go through Find or a lookup and create none. Scope
 * names and sanitized domains come from the base class, and all methods must use the same ones to
 * meet the same entry. Forget drops the values for good, as there is no file to read them from
 * again.
 */
using System.Collections.Concurrent;
using System.Globalization;

namespace Korvelin.Persistence;

/// <summary>Keeps everything until the game ends, and writes nothing: for whatever is not the player's own game.</summary>
public sealed class VolatilePersistenceService : AbstractPersistenceService
{
    /// <summary>
    /// Scope name, then sanitized domain, then key. The stored object is the one that was set, not
    /// a copy: changing a list after Set changes what Get returns.
    /// </summary>
    private readonly ConcurrentDictionary<string, ConcurrentDictionary<string, ConcurrentDictionary<string, object>>> scopesDomainsKeys = new();

    public override int DataVersion { get; set; } = PersistenceService.UnknownDataVersion;

    public override T? Get<T>(string key, string? domain, PersistenceScope scope, string? userId, T? defaultValue) where T : default
    {
        if (Find(domain, scope, userId)?.GetValueOrDefault(key) is not { } stored)
        {
            return defaultValue;
        }

        if (stored is T value)
        {
            return value;
        }

        // Only primitives are converted. A stored int 5 asked for as long gives 5, the text "12"
        // as int gives 12, but 300 as byte overflows and gives the default. An enum, decimal or
        // nullable of another type gets the default at once.
        try
        {
            return typeof(T).IsPrimitive ? (T)Convert.ChangeType(stored, typeof(T), CultureInfo.InvariantCulture) : defaultValue;
        }
        catch (Exception e) when (e is FormatException or InvalidCastException or OverflowException)
        {
            return defaultValue;
        }
    }

    public override IReadOnlyCollection<string> GetDomains(PersistenceScope scope, string? userId) =>
        scopesDomainsKeys.TryGetValue(GetScopeName(scope, userId), out var domains) ? [.. domains.Keys] : [];

    public override IReadOnlyCollection<string> GetDomainKeys(string? domain, PersistenceScope scope, string? userId) =>
        Find(domain, scope, userId) is { } keys ? [.. keys.Keys] : [];

    public override bool IsOutdated(string? domain, PersistenceScope scope, string? userId) => false;

    /// <summary>
    /// Scope names without a user give null, which OfType drops.
    /// </summary>
    public override IReadOnlyCollection<string> GetPersistedUserIds() =>
        [.. scopesDomainsKeys.Keys.Select(GetUserIdFromScopeName).OfType<string>().Where(id => id.Length > 0)];

    public override void Set<T>(string key, T? value, string? domain, PersistenceScope scope, string? userId) where T : default
    {
        // Null is never stored, so Get can take null for absence.
        if (value is null)
        {
            Delete(key, domain, scope, userId);
            return;
        }

        scopesDomainsKeys.GetOrAdd(GetScopeName(scope, userId), _ => new()).GetOrAdd(GetSanitizedDomain(domain), _ => new())[key] = value;
    }

    public override void StartBulkSave()
    {
    }

    public override void StopBulkSave()
    {
    }

    public override void Delete(string key, string? domain, PersistenceScope scope, string? userId) =>
        Find(domain, scope, userId)?.TryRemove(key, out _);

    public override void DeleteDomain(string? domain, PersistenceScope scope, string? userId)
    {
        if (scopesDomainsKeys.TryGetValue(GetScopeName(scope, userId), out var domains))
        {
            domains.TryRemove(GetSanitizedDomain(domain), out _);
        }
    }

    public override bool ReadAll() => true;

    public override bool WriteAll() => true;

    /// <summary>
    /// DataVersion stays as it was set.
    /// </summary>
    public override void Forget() => scopesDomainsKeys.Clear();

    private ConcurrentDictionary<string, object>? Find(string? domain, PersistenceScope scope, string? userId) =>
        scopesDomainsKeys.TryGetValue(GetScopeName(scope, userId), out var domains) ? domains.GetValueOrDefault(GetSanitizedDomain(domain)) : null;
}
