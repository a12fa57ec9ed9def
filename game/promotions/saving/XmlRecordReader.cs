/*
 * Rebuilds a record from the XML that XmlRecordWriter made. The text is first read whole into a
 * tree of Elements; then each record gets a reader over its own children and calls it back from
 * NameFields, naming its fields one by one. Fields are found by name, so their order in the text
 * doesn't matter, while the items of a collection keep theirs. Text that can't be understood ends
 * in a FormatException, which StorageUtils takes as nothing saved.
 */
using System.Collections;
using System.Collections.Frozen;
using System.Globalization;
using System.Reflection;
using System.Runtime.Serialization;
using System.Xml;

namespace Korvelin.PromoSystem;

/// <summary>Gives a record's fields what its XML holds. Fields that it lacks keep their value, or none where that may be.</summary>
internal sealed class XmlRecordReader : RecordFields
{
    /// <summary>
    /// Keyed by the runtime's names, such as Int32 or Single, since the writer puts GetType().Name
    /// into the attribute.
    /// </summary>
    private static readonly FrozenDictionary<string, Type> PlainTypes = new[] { typeof(int), typeof(bool), typeof(float), typeof(string) }.ToFrozenDictionary(type => type.Name);

    private readonly Dictionary<string, Element> members;

    private XmlRecordReader(Element record)
    {
        members = new(record.Children.Count);
        foreach (var member in record.Children)
        {
            // If a name occurs twice, the last one counts.
            members[member.Name] = member;
        }
    }

    /// <exception cref="FormatException">The text holds no such record or value.</exception>
    public static T Read<T>(byte[] text) where T : notnull
    {
        try
        {
            using var reader = XmlReader.Create(new MemoryStream(text));
            reader.MoveToContent();
            return (T)Read(ReadElement(reader), typeof(T));
        }
        catch (Exception e) when (e is XmlException or OverflowException)
        {
            // Broken XML and numbers out of range become the one exception that callers expect. A
            // FormatException from the conversions passes through as it is.
            throw new FormatException(e.Message, e);
        }
    }

    public override T Value<T>(string name, T value) => members.TryGetValue(name, out var stored) ? (T)Read(stored, typeof(T)) : value;

    /// <summary>
    /// Differs from Value when the element is missing: the writer leaves out null, so absence has
    /// to yield the default and not the value already there.
    /// </summary>
    public override T? Optional<T>(string name, T? value) where T : default => members.TryGetValue(name, out var stored) ? (T)Read(stored, typeof(T)) : default;

    public override void Record(string name, IRecord record)
    {
        if (members.TryGetValue(name, out var stored))
        {
            // Fills the existing object in place, so the record itself isn't replaced.
            record.NameFields(new XmlRecordReader(stored));
        }
    }

    public override void Sealed(string name, SealedRecord record) => throw new NotSupportedException();

    public override void List(string name, IList list) => Collection(name, list);

    public override void Collection(string name, ICollection collection)
    {
        var list = (IList)collection;
        // Emptied even when nothing is stored, so items set by the constructor don't survive a
        // load.
        list.Clear();
        if (members.TryGetValue(name, out var stored))
        {
            // The collection's own class must be generic, with the item type as its first
            // argument, as in List<T>. The items' element names are ignored.
            var declared = list.GetType().GetGenericArguments()[0];
            stored.Children.ForEach(item => list.Add(Read(item, declared)));
        }
    }

    /// <summary>
    /// Expects the reader on a start tag and leaves it just behind the element's end, which lets
    /// the loop below go on with the next sibling.
    /// </summary>
    private static Element ReadElement(XmlReader reader)
    {
        var element = new Element(reader.LocalName, reader.GetAttribute(XmlRecordWriter.Type));
        // An element like <a/> has no end tag of its own. Going on to the loop would take the
        // parent's end tag for it.
        if (reader.IsEmptyElement)
        {
            reader.Read();
            return element;
        }

        reader.Read();
        while (reader.NodeType != XmlNodeType.EndElement)
        {
            if (reader.NodeType == XmlNodeType.Element)
            {
                element.Children.Add(ReadElement(reader));
            }
            else
            {
                element.Text += reader.Value;
                reader.Read();
            }
        }

        reader.Read();
        return element;
    }

    private static object Read(Element stored, Type declared)
    {
        if (typeof(IRecord).IsAssignableFrom(declared))
        {
            // The class may hide its parameterless constructor, but it must have one.
            var record = (IRecord)Activator.CreateInstance(FindClass(declared, stored.Type), nonPublic: true)!;
            record.NameFields(new XmlRecordReader(stored));
            return record;
        }

        // For a field declared as object only the type attribute tells what the text is. A missing
        // or unlisted type is refused.
        var type = declared == typeof(object) ? PlainTypes.GetValueOrDefault(stored.Type ?? "") ?? throw new FormatException($"A value can't be a {stored.Type}.") : declared;
        // Enums are stored by name, so renaming a member makes older saves unreadable. Numbers are
        // read in the invariant culture, as they were written, whatever the player's language.
        return type.IsEnum
            ? Enum.TryParse(type, stored.Text, out var named) ? named! : throw new FormatException($"{type.Name} has no {stored.Text}.")
            : Convert.ChangeType(stored.Text, type, CultureInfo.InvariantCulture);
    }

    /// <summary>The text can name only what the record's class allows: it could create anything else.</summary>
    private static Type FindClass(Type declared, string? name) =>
        name is null && !declared.IsAbstract
            ? declared
            : declared.GetCustomAttributes<KnownTypeAttribute>(inherit: false).FirstOrDefault(known => known.Type!.Name == name)?.Type ?? throw new FormatException($"There is no {declared.Name} of class {name}.");

    private sealed class Element(string name, string? type)
    {
        public string Name => name;

        public string? Type => type;

        public string Text { get; set; } = "";

        public List<Element> Children { get; } = [];
    }
}
