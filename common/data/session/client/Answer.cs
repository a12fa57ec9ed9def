using System.Net;

namespace Korvelin.Holdry;

/// <summary>What came of a request.</summary>
/// <param name="Status">Null when there was no answer.</param>
/// <param name="Reason">Why it is no success.</param>
/// <param name="Text">As the server wrote it.</param>
/// <param name="Body">The same read as JSON; null when it is something else.</param>
internal sealed record Answer(HttpStatusCode? Status, string Reason, string Text, Dictionary<string, object?>? Body)
{
    public bool IsSuccess => Status is >= HttpStatusCode.OK and < HttpStatusCode.MultipleChoices;

    /// <summary>Null also for another kind of value.</summary>
    public string? GetText(string member) => Body?.GetValueOrDefault(member) as string;

    /// <summary>The text may hold the player's token.</summary>
    public override string ToString() => $"{Status} {Reason}";
}
