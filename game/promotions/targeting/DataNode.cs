namespace Korvelin.PromoSystem;

/// <summary>A question about the player, and what follows from each answer. A leaf has only its value.</summary>
public sealed class DataNode
{
    /// <summary>The first one whose condition the answer meets goes on.</summary>
    public IReadOnlyList<DataNode> Entries { get; init; } = [];

    /// <summary>Goes on when none does.</summary>
    public DataNode? Default { get; init; }

    public object? Value { get; init; }

    /// <summary>Among which answers this node is the one that goes on.</summary>
    public UserPropertyInfo? UserPropertyInfo { get; init; }

    /// <summary>The question: see <see cref="DataAccessDelegate"/>.</summary>
    public int MethodId { get; init; }

    public object[] Parameters { get; init; } = [];

    /// <summary>Under this name the answer is kept: it stays what it was the first time.</summary>
    public string? PersistenceKey { get; init; }

    /// <summary>Each of these events lets the question be asked anew.</summary>
    public IReadOnlyList<string> PersistenceResetEvents { get; init; } = [];

    public IEnumerable<DataNode> WithAllBelow => [this, .. Entries.Append(Default).OfType<DataNode>().SelectMany(node => node.WithAllBelow)];

    public object? Resolve()
    {
        if (Entries.Count > 0 && Ask() is { } answer)
        {
            foreach (var entry in Entries)
            {
                if (entry.UserPropertyInfo!.Check(answer))
                {
                    return entry.Resolve();
                }
            }
        }

        return Default is null ? Value : Default.Resolve();
    }

    public object? GetPersistenceKeyValue()
    {
        var kept = PromoSystem.Instance.DataAccessPersistenceManager;
        if (kept.TryToGetPersistenceInfo(PersistenceKey!, out var info))
        {
            return info.Value;
        }

        var answer = PromoManager.DataAccessDelegate.Execute(MethodId, Parameters);
        kept.StoreDataAccessPersistenceInfo(PersistenceKey!, PersistenceResetEvents, answer);
        return answer;
    }

    private object? Ask() => PersistenceKey is null ? PromoManager.DataAccessDelegate.Execute(MethodId, Parameters) : GetPersistenceKeyValue();
}
