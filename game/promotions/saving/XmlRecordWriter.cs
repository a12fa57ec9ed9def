/*
 * Turns a record or plain value into XML bytes that XmlRecordReader can read back. A record's
 * NameFields calls this object for each field, and WriteElement calls NameFields in turn for
 * nested records, so the tree follows the objects. Both classes share RecordFields, so one
 * NameFields serves for saving and loading, and a renamed field no longer finds its old value.
 */
using System.Collections;
using System.Globalization;
using System.Xml;

namespace Korvelin.PromoSystem;

/// <summary>Writes the fields that a record names as elements, in that order.</summary>
internal sealed class XmlRecordWriter(XmlWriter writer) : RecordFields
{
    /// <summary>Names the class of a record where others could stand, and the type of a plain value.</summary>
    internal const string Type = "type";

    private static readonly XmlWriterSettings Settings = new() { OmitXmlDeclaration = true };

    /// <param name="value">A record or a plain value.</param>
    public static byte[] Write(object value)
    {
        using var bytes = new MemoryStream();
        // This writer must be closed before the bytes are taken, as it may still hold text that
        // hasn't reached the stream.
        using (var writer = XmlWriter.Create(bytes, Settings))
        {
            new XmlRecordWriter(writer).WriteElement(value.GetType().Name, value, value.GetType());
        }

        return bytes.ToArray();
    }

    public override T Value<T>(string name, T value)
    {
        WriteElement(name, value, typeof(T));
        // Handed back unchanged, since a record assigns the result to its field and only reading
        // may alter it.
        return value;
    }

    public override T? Optional<T>(string name, T? value) where T : default
    {
        if (value is not null)
        {
            // Null leaves no element at all, which Optional in the reader turns back into the
            // default.
            WriteElement(name, value, typeof(T));
        }

        return value;
    }

    public override void Record(string name, IRecord record) => WriteElement(name, record, record.GetType());

    public override void Sealed(string name, SealedRecord record) => throw new NotSupportedException();

    public override void List(string name, IList list) => Collection(name, list);

    public override void Collection(string name, ICollection collection)
    {
        writer.WriteStartElement(name);
        // Items are compared with this type, so a derived record in a list of its base class gets
        // a type attribute.
        var declared = collection.GetType().GetGenericArguments()[0];
        foreach (var item in collection)
        {
            WriteElement(declared.Name, item, declared);
        }

        writer.WriteEndElement();
    }

    private void WriteElement(string name, object value, Type declared)
    {
        writer.WriteStartElement(name);
        // The attribute is written only where the declared type wouldn't tell the reader enough.
        // The name lacks its namespace and, for records, has to match a KnownType of the declared
        // class.
        if (value.GetType() != declared)
        {
            writer.WriteAttributeString(Type, value.GetType().Name);
        }

        if (value is IRecord record)
        {
            record.NameFields(this);
        }
        else
        {
            // Convert would write True with a capital; XML's usual form is lower case, and the
            // reader accepts it.
            writer.WriteString(value is bool flag ? flag ? "true" : "false" : Convert.ToString(value, CultureInfo.InvariantCulture));
        }

        writer.WriteEndElement();
    }
}
