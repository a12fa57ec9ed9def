using System.Collections.Immutable;
using System.Text.Json;

namespace Rackmoor.Services.Content;

/// <summary>When an offer comes and goes. Whoever has it already keeps what he has: a change counts only for an offer with another id.</summary>
internal sealed class OfferTerms
{
    private static readonly ImmutableArray<string> Lasting = ["startDate", "endOfActivationDate", "endDate", "start", "wakeUp", "badgeEnd", "interrupt", "resume", "kill", "reset", "popup"];

    private readonly Dictionary<string, JsonElement> terms;

    private OfferTerms(string id, Dictionary<string, JsonElement> terms) => (Id, this.terms) = (id, terms);

    public string Id { get; }

    public static bool IsOffer(string address) => address.StartsWith("promotions/", StringComparison.Ordinal) && address.Count(letter => letter == '/') > 1 && address.EndsWith(".json", StringComparison.Ordinal);

    /// <returns>Null when nothing can be read there: no game shows that offer.</returns>
    public static OfferTerms? Read(string address, byte[] offer)
    {
        try
        {
            var root = JsonDocument.Parse(offer, new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true }).RootElement;
            var id = root.TryGetProperty("offerId", out var given) ? given.GetString() : Path.GetFileNameWithoutExtension(address);
            return new($"{Path.GetDirectoryName(address)}/{id}", Lasting.Where(name => root.TryGetProperty(name, out _)).ToDictionary(name => name, root.GetProperty));
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            return null;
        }
    }

    /// <summary>The first of them that is another one now. Null: none.</summary>
    public string? FindChange(OfferTerms before) => Lasting.FirstOrDefault(name =>
        terms.TryGetValue(name, out var now) != before.terms.TryGetValue(name, out var was) || (terms.ContainsKey(name) && !IsSame(now, was)));

    /// <summary>Whom an offer is for counts at once.</summary>
    private static bool IsSame(JsonElement one, JsonElement other)
    {
        if (one.ValueKind != JsonValueKind.Object || other.ValueKind != JsonValueKind.Object)
        {
            return JsonElement.DeepEquals(one, other);
        }

        var (members, others) = (Read(one), Read(other));
        return members.Count == others.Count && members.All(member => others.TryGetValue(member.Key, out var value) && JsonElement.DeepEquals(member.Value, value));

        static Dictionary<string, JsonElement> Read(JsonElement trigger) => trigger.EnumerateObject().Where(member => member.Name != "willActivate").ToDictionary(member => member.Name, member => member.Value);
    }
}
