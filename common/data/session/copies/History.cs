namespace Korvelin.Holdry;

/// <summary>
/// What a copy continues: for each of the player's computers a number that rises as he plays there. The copies' times don't tell
/// that: once the server was set back to a backup, an older game may come later.
/// </summary>
internal sealed class History
{
    /// <summary>Among the summaries, where all versions of the game and its server let it pass.</summary>
    public const string Key = "history";

    /// <summary>In place of a computer: all that was played up to this number, wherever.</summary>
    private const string Everywhere = "";

    private readonly Dictionary<string, long> played;

    /// <param name="copy">One of an older version, which tells nothing, continues all that came before it.</param>
    public History(DataInfo copy) => played = copy.SummarizedState?.GetValueOrDefault(Key) is { } told
        ? told.Where(entry => entry.Value is int or long).ToDictionary(entry => entry.Key, entry => Convert.ToInt64(entry.Value))
        : new() { [Everywhere] = copy.Timestamp };

    public bool Continues(History other) => other.played.All(entry => entry.Value <= Math.Max(Get(entry.Key), Get(Everywhere)));

    public void Add(History other)
    {
        foreach (var (computer, number) in other.played)
        {
            played[computer] = Math.Max(Get(computer), number);
        }
    }

    public void PlayOn(string computer) => played[computer] = played.Values.Append(0).Max() + 1;

    public void WriteTo(DataInfo copy) => copy.SummarizedState![Key] = played.ToDictionary(entry => entry.Key, object? (entry) => entry.Value);

    private long Get(string computer) => played.GetValueOrDefault(computer);
}
