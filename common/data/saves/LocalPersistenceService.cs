/*
 * Holds all domains in memory as immutable maps from key to bytes, and answers questions from
 * there. Find leads to a domain and first has Read load the files if that hasn't happened yet. Set
 * and the deletions build a new map and give it to Change, which swaps it in and plans the write.
 * dataLock guards the domains and flags; where diskLock is needed too, it is taken first, and the
 * opposite order could deadlock.
 */
using System.Collections.Immutable;

namespace Korvelin.Persistence;

/// <summary>
/// Keeps each domain of each user in a file. All are read before anything is asked for. What is set is written a moment later
/// by another thread: nobody waits for the disk but who asks for it.
/// </summary>
public sealed partial class LocalPersistenceService : AbstractPersistenceService
{
    private const string InternalDomain = "kvpersistence";
    private const string VersionKey = "v";

    /// <summary>A key that no value has. It stays until the save is changed, so that the next game learns of it too.</summary>
    private const string OutdatedMark = "";

    /// <summary>
    /// A plain object and not a Lock, because StopBulkSave and Write use Monitor.PulseAll and
    /// Monitor.Wait on it.
    /// </summary>
    private readonly object dataLock = new();
    private readonly Dictionary<string, Domain> domains = [];
    private readonly Disk disk;
    private readonly SaveNames names;
    private readonly SaveFolder folder;
    /// <summary>
    /// Also true after Forget, so that no question reads the folder while it is being emptied.
    /// </summary>
    private bool isRead;
    private bool isForgotten;
    /// <summary>
    /// The message logged last, so that repeated tries with the same cause give one warning.
    /// </summary>
    private string? refusal;

    public LocalPersistenceService() : this(new())
    {
    }

    internal LocalPersistenceService(Disk disk)
    {
        this.disk = disk;
        names = new(Path.Combine(Application.Host.DataFolder, "kv1"));
        folder = new(disk, names);
    }

    /// <summary>Raised on any thread.</summary>
    public event Action<SaveTrouble>? Troubled;

    /// <summary>
    /// Stored like any other value, in a domain of its own for the device, and so written together
    /// with the rest.
    /// </summary>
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
            // The map never changes once it is taken, so the bytes can be decoded after the lock
            // is left.
            values = Find(domain, scope, userId).Values;
        }

        // GetNullableValue comes with an int? where an int was stored, hence the bare type. Null
        // or a value of another type fails the test and gives the default.
        return values.TryGetValue(key, out var bytes) && StoredValue.Read(bytes, Nullable.GetUnderlyingType(typeof(T)) ?? typeof(T)) is T value ? value : defaultValue;
    }

    public override IReadOnlyCollection<string> GetDomains(PersistenceScope scope, string? userId)
    {
        lock (dataLock)
        {
            Read();
            // Find adds an empty domain even for a mere question; those and the emptied ones are
            // left out.
            return [.. domains.Values.Where(domain => domain.Scope == GetScopeName(scope, userId) && !domain.Values.IsEmpty).Select(domain => domain.Name).Order(StringComparer.Ordinal)];
        }
    }

    public override IReadOnlyCollection<string> GetDomainKeys(string? domain, PersistenceScope scope, string? userId)
    {
        lock (dataLock)
        {
            return [.. Find(domain, scope, userId).Values.Keys.Where(key => key != OutdatedMark)];
        }
    }

    public override bool IsOutdated(string? domain, PersistenceScope scope, string? userId)
    {
        lock (dataLock)
        {
            return Find(domain, scope, userId).Values.ContainsKey(OutdatedMark);
        }
    }

    public override IReadOnlyCollection<string> GetPersistedUserIds()
    {
        lock (dataLock)
        {
            Read();
            // Users whose values were all deleted since still count. The device has no user id,
            // and OfType drops its null.
            return [.. domains.Values.Where(domain => domain.HasHeldValues).Select(domain => GetUserIdFromScopeName(domain.Scope)).OfType<string>().Distinct().Order(StringComparer.Ordinal)];
        }
    }

    public override void Set<T>(string key, T? value, string? domain, PersistenceScope scope, string? userId) where T : default
    {
        if (value is null)
        {
            Delete(key, domain, scope, userId);
            return;
        }

        // Done before the lock, so other threads don't wait for it, and a value that can't be
        // turned into bytes leaves the domain as it was.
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
            // Removing a key that isn't there returns the same map, by which Change sees that
            // there is nothing to write.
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

    public override bool ReadAll()
    {
        lock (diskLock)
        {
            lock (dataLock)
            {
                // What was set since Forget lived in memory alone and is dropped here, before the
                // folder is read afresh.
                if (isForgotten)
                {
                    domains.Clear();
                    changed.Clear();
                    (isRead, isForgotten) = (false, false);
                }

                try
                {
                    Read();
                    return true;
                }
                catch (Exception e) when (e.IsDiskRefusal())
                {
                    if (refusal != e.Message)
                    {
                        refusal = e.Message;
                        Application.Log.Warning($"The saves can't be read: {refusal}");
                    }

                    return false;
                }
            }
        }
    }

    /// <summary>
    /// Needs dataLock. Never returns null: an unknown domain is created empty, and gets to the disk
    /// only when something is set in it.
    /// </summary>
    private Domain Find(string? domainName, PersistenceScope scope, string? userId)
    {
        Read();
        var (name, scopeName) = (GetSanitizedDomain(domainName), GetScopeName(scope, userId));
        if (!domains.TryGetValue(GetPath(name, scopeName), out var domain))
        {
            domains.Add(GetPath(name, scopeName), domain = Create(name, scopeName));
        }

        return domain;
    }

    /// <summary>From then on the memory counts. Where it breaks off, it goes on the next time.</summary>
    private void Read()
    {
        if (isRead)
        {
            return;
        }

        folder.Finish();
        // Those in memory were read by an earlier try that broke off. Distinct matters because a
        // save listed twice would make the Add below throw.
        foreach (var (name, scope) in names.ListFiles().Distinct().Where(save => !domains.ContainsKey(GetPath(save.Domain, save.Scope))).ToArray())
        {
            var domain = Create(name, scope);
            domain.Values = domain.File.Read(out var condition);
            // Added only once its file has been read: if the disk refuses, the next try takes this
            // one again.
            domains.Add(GetPath(name, scope), domain);
            if (condition != SaveCondition.Whole)
            {
                // At once: else the next game would find the damage again.
                domain.Values = domain.Values.SetItem(OutdatedMark, []);
                if (!TryWrite([(domain.File, domain.Values)]))
                {
                    // The mark isn't lost when the disk refuses it: the next write takes the
                    // domain along.
                    changed.Add(domain);
                }

                Troubled?.Invoke(condition == SaveCondition.OlderCopy ? SaveTrouble.OlderCopy : SaveTrouble.Unreadable);
            }
        }

        // Set last, so an exception on the way leaves it false and the next call goes on with the
        // remaining files.
        isRead = true;
    }

    /// <summary>
    /// Domain "shop" of user "anna" gives "shop/uanna", and that of the device "shop/d".
    /// </summary>
    private static string GetPath(string domain, string scope) => $"{domain}/{scope}";

    private Domain Create(string name, string scope) => new(name, scope, new(disk, names.GetPath(name, scope), GetPath(name, scope)));

    private sealed class Domain(string name, string scope, SaveFile file)
    {
        public string Name { get; } = name;

        public string Scope { get; } = scope;

        public SaveFile File { get; } = file;

        /// <summary>
        /// Once true it stays so, even when the values are emptied.
        /// </summary>
        public bool HasHeldValues { get; private set; }

        /// <summary>
        /// Replaced as a whole under dataLock, so a write can keep the state it took while newer
        /// values are set.
        /// </summary>
        public ImmutableSortedDictionary<string, byte[]> Values
        {
            get;
            set
            {
                field = value;
                HasHeldValues |= !value.IsEmpty;
            }
        }
        = ImmutableSortedDictionary.Create<string, byte[]>(StringComparer.Ordinal);
    }
}
