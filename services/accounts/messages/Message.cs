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
}
