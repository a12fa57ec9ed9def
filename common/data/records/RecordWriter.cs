/*
 * Turns a record into nested dictionaries, lists and plain values for the JSON text. Write picks
 * the form by the value's class; a record gets a new writer through NameFields, whose calls add
 * the members and lead back to Write for nested values. One SharedObjects goes through the whole
 * walk, which RecordText.WriteTree repeats when an object turned up twice, because its first place
 * was passed before that was known.
 */
using System.Collections;
using static Korvelin.Rackmoor.RecordText;

namespace Korvelin.Rackmoor;

/// <summary>Gathers a record's fields for the JSON text.</summary>
internal sealed class RecordWriter(Dictionary<string, object?> members, SharedObjects shared) : RecordFields
{
    /// <summary>
    /// Texts compare by their code units and other keys by the invariant culture, so the order
    /// doesn't hang on the device's language.
    /// </summary>
    private static readonly Comparer<object> KeyOrder = Comparer<object>.Create(static (one, other) =>
        one is string text ? string.CompareOrdinal(text, (string)other) : Comparer.DefaultInvariant.Compare(one, other));

    public static object? Write(object? value, Type declared, SharedObjects shared) => value switch
    {
        null => null,
        DateTime date => date.ToString("O"),
        TimeSpan span => span.ToString("c"),
        IRecord record => WriteRecord(record, Nullable.GetUnderlyingType(declared) ?? declared, shared),
        IDictionary map => WriteMap(map, shared),
        IList list => WriteList(list, shared),
        _ => value,
    };

    /// <summary>
    /// The value goes back unchanged, so a record that assigns the result to its field keeps what
    /// it had. A name used twice makes Add throw.
    /// </summary>
    public override T Value<T>(string name, T value)
    {
        members.Add(name, Write(value, typeof(T), shared));
        return value;
    }

    public override T? Optional<T>(string name, T? value) where T : default
    {
        members.Add(name, Write(value, typeof(T), shared));
        return value;
    }

    public override void Record(string name, IRecord record) => members.Add(name, Write(record, record.GetType(), shared));

    /// <summary>
    /// The tree is taken as it is; numbers within it count apart from those in shared.
    /// </summary>
    public override void Sealed(string name, SealedRecord record) => members.Add(name, record.Write());

    public override void List(string name, IList list) => members.Add(name, Write(list, list.GetType(), shared));

    public override void Collection(string name, ICollection collection) => members.Add(name, Write(collection, collection.GetType(), shared));

    private static Dictionary<string, object?> WriteRecord(IRecord record, Type declared, SharedObjects shared)
    {
        var members = new Dictionary<string, object?>();
        int? number = null;
        // Visited before its fields, so a record that holds itself ends in a reference and not in
        // endless recursion. A struct is boxed anew in each place and has no identity to share.
        if (!declared.IsValueType && !shared.Visit(record, out number))
        {
            return new() { [Reference] = number };
        }

        record.NameFields(new RecordWriter(members, shared));
        if (number is not null)
        {
            members.Add(Id, number);
        }

        // A base class declared and a derived one found: only then must the reader be told the
        // class.
        if (record.GetType() != declared)
        {
            members.Add(RecordText.Type, record.GetType().FullName);
        }

        return members;
    }

    private static object WriteList(IList list, SharedObjects shared)
    {
        if (!shared.Visit(list, out var number))
        {
            return new Dictionary<string, object?> { [Reference] = number };
        }

        var (declared, elements) = (list.GetType().GetGenericArguments()[0], new List<object?>(list.Count));
        foreach (var element in list)
        {
            elements.Add(Write(element, declared, shared));
        }

        // A JSON array can't carry a number, so a shared list is wrapped: $id 1 beside $content
        // with the elements.
        return number is null ? elements : new Dictionary<string, object?> { [Id] = number, [Elements] = elements };
    }

    /// <summary>JSON has texts alone as names. Equal maps give the same text, whatever was added first.</summary>
    private static object WriteMap(IDictionary map, SharedObjects shared)
    {
        var types = map.GetType().GetGenericArguments();
        var (members, entries) = (new Dictionary<string, object?>(), new List<object?>());
        foreach (var key in map.Keys.Cast<object>().Order(KeyOrder))
        {
            var value = Write(map[key], types[1], shared);
            if (key is string name)
            {
                members.Add(name, value);
            }
            else
            {
                entries.Add(new Dictionary<string, object?> { ["Key"] = Write(key, types[0], shared), ["Value"] = value });
            }
        }

        // The key's class decides, not the content: an empty map with text keys gives an empty
        // object, any other an empty array.
        return types[0] == typeof(string) ? members : entries;
    }
}
