using System.Collections.Immutable;

namespace Korvelin.Persistence;

/// <summary>
/// Keeps each domain of each user in a file. What is set is written a moment later by another thread: nobody waits for the
/// disk but who asks for it.
/// </summary>
public sealed partial class LocalPersistenceService : AbstractPersistenceService
{
    private const string InternalDomain = "kvpersistence";
    private const string VersionKey = "v";

    private readonly Lock dataLock = new();
    private readonly Dictionary<string, Domain> domains = [];
    private readonly Disk disk;

    public LocalPersistenceService() : this(new())
    {
    }

    internal LocalPersistenceService(Disk disk)
    {
        this.disk = disk;
        names = new(Path.Combine(Application.Host.DataFolder, "kv1"));
    }

    /// <summary>Raised on any thread.</summary>
    public event Action<SaveTrouble>? Troubled;

    public override int DataVersion
    {
        get => Get(VersionKey, InternalDomain, PersistenceScope.Device, null, PersistenceService.UnknownDataVersion);
        set => Set(VersionKey, value, InternalDomain, PersistenceScope.Device, null);
    }

    public override T? Get<T>(string key, string? domain, PersistenceScope scope, string? userId, T? defaultValue) where T : default
    {
        ImmutableSortedDictionary<string, byte[]> values;
        lock (dataLock)
        {
            values = Find(domain, scope, userId).Values;
        }

        return values.TryGetValue(key, out var bytes) && StoredValue.Read(bytes, Nullable.GetUnderlyingType(typeof(T)) ?? typeof(T)) is T value ? value : defaultValue;
    }

    public override IReadOnlyCollection<string> GetDomains(PersistenceScope scope, string? userId)
    {
        lock (dataLock)
        {
            return [.. ListScopes().GetValueOrDefault(GetScopeName(scope, userId)) ?? []];
        }
    }

    public override IReadOnlyCollection<string> GetDomainKeys(string? domain, PersistenceScope scope, string? userId)
    {
        lock (dataLock)
        {
            return [.. Find(domain, scope, userId).Values.Keys];
        }
    }

    public override bool IsOutdated(string? domain, PersistenceScope scope, string? userId)
    {
        lock (dataLock)
        {
            return Find(domain, scope, userId).IsOutdated;
        }
    }

    public override IReadOnlyCollection<string> GetPersistedUserIds()
    {
        lock (dataLock)
        {
            return [.. ListScopes().Keys.Select(GetUserIdFromScopeName).OfType<string>()];
        }
    }

    public override void Set<T>(string key, T? value, string? domain, PersistenceScope scope, string? userId) where T : default
    {
        if (value is null)
        {
            Delete(key, domain, scope, userId);
            return;
        }

        var bytes = StoredValue.Write(value);
        lock (dataLock)
        {
            var found = Find(domain, scope, userId);
            Change(found, found.Values.SetItem(key, bytes));
        }
    }

    public override void Delete(string key, string? domain, PersistenceScope scope, string? userId)
    {
        lock (dataLock)
        {
            var found = Find(domain, scope, userId);
            Change(found, found.Values.Remove(key));
        }
    }

    public override void DeleteDomain(string? domain, PersistenceScope scope, string? userId)
    {
        lock (dataLock)
        {
            var found = Find(domain, scope, userId);
            Change(found, found.Values.Clear());
        }
    }

    /// <summary>Reads the domain when it is first used. From then on the memory counts.</summary>
    private Domain Find(string? domainName, PersistenceScope scope, string? userId)
    {
        var (name, scopeName) = (GetSanitizedDomain(domainName), GetScopeName(scope, userId));
        var path = $"{name}/{scopeName}";
        if (domains.TryGetValue(path, out var domain))
        {
            return domain;
        }

        domain = new(name, scopeName, new(disk, names.GetPath(name, scopeName), path));
        Read(domain);
        domains.Add(path, domain);
        return domain;
    }

    private void Read(Domain domain)
    {
        try
        {
            domain.Values = domain.File.Read(out var condition);
            if (condition != SaveCondition.Whole)
            {
                domain.IsOutdated = true;
                Troubled?.Invoke(condition == SaveCondition.OlderCopy ? SaveTrouble.OlderCopy : SaveTrouble.Unreadable);
            }
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            // Perhaps all is well with it, and only now it can't be read: then nothing may take its place.
            (domain.IsOutOfReach, domain.IsOutdated) = (true, true);
            Application.Log.Warning($"The save {domain.File.Name} can't be read: {e.Message}");
            Troubled?.Invoke(SaveTrouble.NotWritten);
        }
    }

    /// <summary>The domains of each scope; a scope that once held something stays.</summary>
    private SortedDictionary<string, SortedSet<string>> ListScopes()
    {
        if (scopes is not null)
        {
            return scopes;
        }

        scopes = new(StringComparer.Ordinal);
        foreach (var (domain, scope) in names.ListFiles())
        {
            List(domain, scope, true);
        }

        foreach (var domain in domains.Values)
        {
            List(domain.Name, domain.Scope, !domain.Values.IsEmpty);
        }

        return scopes;
    }

    private void List(string domain, string scope, bool holdsData)
    {
        if (scopes is null)
        {
            return;
        }

        if (holdsData)
        {
            (scopes.TryGetValue(scope, out var found) ? found : scopes[scope] = new(StringComparer.Ordinal)).Add(domain);
        }
        else
        {
            scopes.GetValueOrDefault(scope)?.Remove(domain);
        }
    }

    private sealed class Domain(string name, string scope, SaveFile file)
    {
        public string Name { get; } = name;

        public string Scope { get; } = scope;

        public SaveFile File { get; } = file;

        public ImmutableSortedDictionary<string, byte[]> Values { get; set; } = ImmutableSortedDictionary.Create<string, byte[]>(StringComparer.Ordinal);

        /// <inheritdoc cref="IPersistenceService.IsOutdated"/>
        public bool IsOutdated { get; set; }

        /// <summary>Its file couldn't be read: it isn't written either.</summary>
        public bool IsOutOfReach { get; set; }
    }
}
