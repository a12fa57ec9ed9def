using System.Text;
using Korvelin.Persistence;

namespace Korvelin.Analytics;

/// <summary>Keeps what the collector has said of each player of this computer, for starts without it.</summary>
/// <param name="disk">Writes it down.</param>
/// <param name="path">Of the file.</param>
/// <param name="collector">Who has said it. What another one said doesn't count.</param>
internal sealed class ServerContentPersistence(Disk disk, string path, string collector)
{
    private const string CollectorKey = "collector";
    private const int MostProperties = 100;

    private readonly Lock fileLock = new();
    private readonly Dictionary<string, OrderedDictionary<string, UserProperty>> propertiesByUser = [];
    private string? userId;

    /// <summary>What the file is to hold; empty for none. Workers read it.</summary>
    private volatile string text = "";

    /// <summary>Any thread may read the file, before anything else happens.</summary>
    public void Load()
    {
        try
        {
            if (!File.Exists(path) || Json.Deserialize(File.ReadAllText(path)) is not Dictionary<string, object?> users || !collector.Equals(users.GetValueOrDefault(CollectorKey)))
            {
                return;
            }

            foreach (var (user, contents) in users)
            {
                Store(user, (contents as List<object?> ?? []).Select(UserProperty.Read).OfType<UserProperty>());
            }
        }
        catch (Exception e) when (e is FormatException || e.IsDiskRefusal())
        {
            Application.Log.Warning($"The player's groups can't be read: {e.Message}");
        }
    }

    /// <summary>What was said of the player before holds no longer, and what was said of the new one does.</summary>
    public void OnUserIdChanged(string newUserId)
    {
        Withdraw(GetStored(userId));
        userId = newUserId;
        foreach (var property in GetStored(userId))
        {
            property.Dispatch();
        }
    }

    /// <param name="user">Of whom it speaks; perhaps he plays no more.</param>
    /// <param name="contents">Its items.</param>
    /// <param name="isComplete">What it leaves out is withdrawn.</param>
    public void OnServerResponse(string user, IReadOnlyList<object?> contents, bool isComplete)
    {
        UserProperty[] told = [.. contents.Select(UserProperty.Read).OfType<UserProperty>().Take(MostProperties)];
        if (told.Length < contents.Count)
        {
            Application.Log.Warning($"{contents.Count - told.Length} things that the collector says of the player can't be understood.");
        }

        var gone = isComplete ? GetStored(user).ExceptBy(told.Select(property => property.Name), property => property.Name).ToArray() : [];
        if (told.Length + gone.Length == 0)
        {
            return;
        }

        if (isComplete)
        {
            propertiesByUser.Remove(user);
        }

        Store(user, told);
        if (user == userId)
        {
            Withdraw(gone);
            Array.ForEach(told, property => property.Dispatch());
        }

        Save();
    }

    /// <summary>The player wants no reports.</summary>
    public void Forget()
    {
        Withdraw(GetStored(userId));
        propertiesByUser.Clear();
        Save();
    }

    private static void Withdraw(IEnumerable<UserProperty> properties)
    {
        foreach (var property in properties)
        {
            (property with { Value = null }).Dispatch();
        }
    }

    private UserProperty[] GetStored(string? user) => user is not null && propertiesByUser.TryGetValue(user, out var stored) ? [.. stored.Values] : [];

    private void Store(string user, IEnumerable<UserProperty> properties)
    {
        foreach (var property in properties)
        {
            if (!propertiesByUser.TryGetValue(user, out var stored))
            {
                propertiesByUser[user] = stored = [];
            }

            if (stored.Count < MostProperties || stored.ContainsKey(property.Name))
            {
                stored[property.Name] = property;
            }
        }
    }

    private void Save()
    {
        var users = propertiesByUser.ToDictionary(user => user.Key, object? (user) => user.Value.Values.Select(property => property.ToDictionary()).ToList());
        text = users.Count == 0 ? "" : Json.Serialize(new Dictionary<string, object?>(users) { [CollectorKey] = collector });
        Application.Workers.Run(Write).ReportErrors(this);
    }

    private void Write()
    {
        try
        {
            lock (fileLock)
            {
                if (text is { Length: > 0 } newest)
                {
                    disk.Replace(path, Encoding.UTF8.GetBytes(newest));
                }
                else
                {
                    disk.Delete(path);
                }
            }
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            Application.Log.Warning($"The player's groups can't be written: {e.Message}");
        }
    }
}
