using System.Text.Json.Serialization;

namespace Rackmoor.Services.Accounts;

/// <summary>Something that the operator gives to a player, or takes from him.</summary>
/// <param name="Item">A product of the game.</param>
/// <param name="Delta">Below 0 it is taken.</param>
internal sealed record Message(
    [property: JsonPropertyName("item")] string Item,
    [property: JsonPropertyName("delta")] int Delta)
{
    [JsonPropertyOrder(-1)]
    [JsonPropertyName("action")]
    public string Action => Delta < 0 ? "Remove" : "Add";

    /// <summary>What the player hasn't been sent yet. From now on it counts as sent: he must never get a gift twice.</summary>
    /// <returns>Null when there is nothing.</returns>
    public static List<Message>? TakeWaiting(Records records, long account, TimeProvider clock)
    {
        var waiting = records.FindAll(
            $"SELECT item, delta FROM messages WHERE account = {account} AND sent IS NULL ORDER BY id",
            row => new Message(row.GetString(0), row.GetInt32(1)));
        if (waiting.Count == 0)
        {
            return null;
        }

        records.Change($"UPDATE messages SET sent = {clock.GetUtcNow().ToUnixTimeSeconds()} WHERE account = {account} AND sent IS NULL");
        return waiting;
    }
}
