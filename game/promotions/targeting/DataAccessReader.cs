/*
 * Turns JSON into a DataAccess<T>: either a plain value, or a DataNode tree together with the
 * value it falls back on. The factory makes a Reader for the T at hand, which looks the question
 * up in TargetingKey, reads its parameters and builds the nodes by recursion through ReadTree and
 * ReadNode. Branch.Read makes the condition of an entry. Unknown questions and conditions of the
 * wrong type fail here with a JsonException, because the conditions later cast the answer without
 * testing its type first.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Korvelin.Rackmoor.Promos;

namespace Korvelin.PromoSystem;

/// <summary>
/// Reads a value or a tree: { "ask": "MaxUnlockedLevel", "when": [{ "min": 9, "max": 15, "then": true }], "else": false }. It
/// can only ask what <see cref="TargetingKey"/> lists, with conditions that fit the answer.
/// </summary>
internal sealed class DataAccessReader : JsonConverterFactory
{
    public override bool CanConvert(Type typeToConvert) => typeToConvert.IsGenericType && typeToConvert.GetGenericTypeDefinition() == typeof(DataAccess<>);

    public override JsonConverter CreateConverter(Type typeToConvert, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Reader<>).MakeGenericType(typeToConvert.GetGenericArguments()))!;

    private sealed class Reader<T> : JsonConverter<DataAccess<T>> where T : notnull
    {
        public override DataAccess<T> Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
        {
            // Disposed when Read returns, so nothing lazy may leave it: the spreads in ReadTree
            // run ReadParameters and ReadNode while the elements can still be read.
            using var document = JsonDocument.ParseValue(ref reader);
            var value = document.RootElement;
            if (!IsTree(value))
            {
                return new(ReadValue(value));
            }

            var root = ReadTree(value, null);
            // The value beside the tree is the one reached when no condition is met, found without
            // asking anything about the player.
            return new(FindLeaf(root), root);

            T ReadValue(JsonElement element) => element.Deserialize<T>(options) ?? throw new JsonException("a value is missing");

            // A branch may hold a further tree instead of a value. Either way the condition goes
            // on the node that is entered, since DataNode.Resolve tests the entries and not their
            // parent.
            DataNode ReadNode(JsonElement element, UserPropertyInfo? condition) =>
                IsTree(element) ? ReadTree(element, condition) : new() { Value = ReadValue(element), UserPropertyInfo = condition };

            DataNode ReadTree(JsonElement element, UserPropertyInfo? condition)
            {
                var tree = element.Deserialize<Tree>(options)!;
                // Names are matched exactly, so a difference in case counts as an unknown
                // question.
                var key = TargetingKey.Find(tree.Ask) ?? throw new JsonException($"nobody answers \"{tree.Ask}\"");
                return new()
                {
                    UserPropertyInfo = condition,
                    MethodId = key.Id,
                    Parameters = [.. key.ReadParameters(tree.Of)],
                    PersistenceKey = tree.Keep,
                    PersistenceResetEvents = tree.Until,
                    Entries = [.. tree.When.Select(entry => ReadNode(entry.Then, entry.Read(key)))],
                    Default = ReadNode(tree.Else, null),
                };
            }
        }

        /// <summary>
        /// Writes the fallback value alone; the questions and branches are not written.
        /// </summary>
        public override void Write(Utf8JsonWriter writer, DataAccess<T> value, JsonSerializerOptions options) => JsonSerializer.Serialize(writer, value.Value, options);

        /// <summary>
        /// An object without "ask" is a plain value, so a T that is itself an object can still be
        /// read, as long as it has no property of that name.
        /// </summary>
        private static bool IsTree(JsonElement element) => element.ValueKind == JsonValueKind.Object && element.TryGetProperty("ask", out _);

        /// <summary>
        /// Follows "else" down to a node without one: a tree whose "else" is a tree with "else": 5
        /// gives 5. That node is a leaf made by ReadNode, so its Value is a T.
        /// </summary>
        private static T FindLeaf(DataNode node) => node.Default is { } next ? FindLeaf(next) : (T)node.Value!;
    }

    private sealed record Tree
    {
        public required string Ask { get; init; }

        /// <summary>Of which product, cue or test.</summary>
        public JsonElement? Of { get; init; }

        /// <summary>The name under which the answer is kept.</summary>
        public string? Keep { get; init; }

        /// <summary>The events after which it is asked anew.</summary>
        public string[] Until { get; init; } = [];

        public required Branch[] When { get; init; }

        public required JsonElement Else { get; init; }
    }

    private sealed record Branch
    {
        public float? Min { get; init; }

        public float? Max { get; init; }

        public JsonElement? Is { get; init; }

        public required JsonElement Then { get; init; }

        /// <summary>
        /// Picks the condition by the type of the answer and the kind of "is". For an int, "is": 7
        /// becomes the range 7 to 7, and "min": 9 alone becomes 9 to int.MaxValue. A float takes
        /// bounds only, a bool or string takes "is" only. Mixing "is" with bounds, giving neither,
        /// or asking for 2.5 of an int ends in the last arm and throws. Min &gt; Max is false when
        /// either is missing, so one open end passes.
        /// </summary>
        public UserPropertyInfo Read(TargetingKey key) => Min > Max ? throw new JsonException($"no answer to \"{key.Name}\" lies between {Min} and {Max}") : (key.Answer.Name, Is?.ValueKind) switch
        {
            (nameof(Boolean), JsonValueKind.True or JsonValueKind.False) when HasNoBounds => new BoolUserPropertyInfo(Is!.Value.GetBoolean()),
            (nameof(String), JsonValueKind.String) when HasNoBounds => new StringUserPropertyInfo(Is!.Value.GetString()!),
            (nameof(Int32), JsonValueKind.Number) when HasNoBounds && Is!.Value.TryGetInt32(out var exact) => new IntUserPropertyInfo(exact, exact),
            (nameof(Int32), null) when !HasNoBounds => new IntUserPropertyInfo((int)(Min ?? int.MinValue), Max is { } max ? (int)max : int.MaxValue),
            (nameof(Single), null) when !HasNoBounds => new FloatUserPropertyInfo(Min ?? float.MinValue, Max ?? float.MaxValue),
            _ => throw new JsonException($"a condition doesn't fit the answer to \"{key.Name}\""),
        };

        private bool HasNoBounds => Min is null && Max is null;
    }
}
