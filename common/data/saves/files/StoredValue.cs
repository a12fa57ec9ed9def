using System.Buffers;
using MessagePack;

namespace Korvelin.Persistence;

/// <summary>The bytes in which a single value is kept.</summary>
internal static class StoredValue
{
    public static byte[] Write(object value)
    {
        var bytes = new ArrayBufferWriter<byte>();
        var writer = new MessagePackWriter(bytes);
        switch (value)
        {
            case int or long or bool or string:
                PlainValues.Write(ref writer, value);
                break;
            case byte[] data:
                writer.Write(data);
                break;
            case Dictionary<string, string> texts:
                writer.WriteMapHeader(texts.Count);
                foreach (var (key, text) in texts.OrderBy(entry => entry.Key, StringComparer.Ordinal))
                {
                    writer.Write(key);
                    writer.Write(text);
                }

                break;
            case Dictionary<string, byte[]> many:
                writer.WriteMapHeader(many.Count);
                foreach (var (key, data) in many.OrderBy(entry => entry.Key, StringComparer.Ordinal))
                {
                    writer.Write(key);
                    writer.Write(data);
                }

                break;
            case IPackedRecord record:
                PackedRecords.Write(ref writer, record);
                break;
            default:
                throw new NotSupportedException($"A {value.GetType()} can't be kept: see {nameof(IPersistenceService)}.");
        }

        writer.Flush();
        return bytes.WrittenSpan.ToArray();
    }

    /// <summary>Null when they hold something else than a value of this type.</summary>
    public static object? Read(byte[] bytes, Type type)
    {
        try
        {
            var reader = new MessagePackReader(bytes);
            return type == typeof(int) ? reader.ReadInt32()
                : type == typeof(long) ? reader.ReadInt64()
                : type == typeof(bool) ? reader.ReadBoolean()
                : type == typeof(string) ? reader.ReadString()
                : type == typeof(byte[]) ? reader.ReadBytes()?.ToArray()
                : type == typeof(Dictionary<string, string>) ? ReadMap(ref reader, static (ref reader) => reader.ReadString()!)
                : type == typeof(Dictionary<string, byte[]>) ? ReadMap(ref reader, static (ref reader) => reader.ReadBytes()!.Value.ToArray())
                : typeof(IPackedRecord).IsAssignableFrom(type) ? PackedRecords.Read(ref reader, type)
                : null;
        }
        catch (Exception e) when (e is MessagePackSerializationException or EndOfStreamException or OverflowException)
        {
            return null;
        }
    }

    private delegate T ReadOne<T>(ref MessagePackReader reader);

    private static Dictionary<string, T> ReadMap<T>(ref MessagePackReader reader, ReadOne<T> read)
    {
        var map = new Dictionary<string, T>();
        for (var count = reader.ReadMapHeader(); count > 0; count--)
        {
            var key = reader.ReadString()!;
            map[key] = read(ref reader);
        }

        return map;
    }
}
