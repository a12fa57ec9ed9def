/*
 * Turns trees of null, booleans, numbers, texts, maps and lists into MessagePack and back. Write
 * and Read call themselves for nested values, with ReadMap and ReadList taking the containers. The
 * types don't all survive the way: numbers come back as int, long or double, maps as Dictionary
 * and lists as List, whatever they were before.
 */
using System.Collections;
using MessagePack;

namespace Korvelin.Persistence;

/// <summary>Packs what JSON can hold, and reads it as <see cref="Json"/> does: whole numbers are as small as they can be.</summary>
internal static class PlainValues
{
    public static void Write(ref MessagePackWriter writer, object? value)
    {
        switch (value)
        {
            case null:
                writer.WriteNil();
                break;
            case bool flag:
                writer.Write(flag);
                break;
            case int number:
                writer.Write(number);
                break;
            case long number:
                writer.Write(number);
                break;
            // Read returns a double for this too, so 0.1f comes back as about 0.100000001.
            case float number:
                writer.Write(number);
                break;
            case double number:
                writer.Write(number);
                break;
            case string text:
                writer.Write(text);
                break;
            // Keys must be strings, or the cast throws. The header goes first with the count, so
            // the map mustn't change while it is written.
            case IDictionary map:
                writer.WriteMapHeader(map.Count);
                foreach (DictionaryEntry entry in map)
                {
                    writer.Write((string)entry.Key);
                    Write(ref writer, entry.Value);
                }

                break;
            case IList list:
                writer.WriteArrayHeader(list.Count);
                foreach (var element in list)
                {
                    Write(ref writer, element);
                }

                break;
            default:
                throw new NotSupportedException($"A {value.GetType()} is no plain value.");
        }
    }

    public static object? Read(ref MessagePackReader reader)
    {
        switch (reader.NextMessagePackType)
        {
            case MessagePackType.Boolean:
                return reader.ReadBoolean();
            case MessagePackType.Integer:
                var number = reader.ReadInt64();
                // The cast to object keeps the two types apart: without it the int would be
                // widened to long again. So a long 5 comes back as an int, and 3000000000 as a
                // long.
                return number is >= int.MinValue and <= int.MaxValue ? (int)number : (object)number;
            case MessagePackType.Float:
                return reader.ReadDouble();
            case MessagePackType.String:
                return reader.ReadString();
            case MessagePackType.Array:
                return ReadList(ref reader);
            case MessagePackType.Map:
                return ReadMap(ref reader);
            // Nil ends here as well, since Skip consumes it. Binary data and extensions are passed
            // over and read as null.
            default:
                reader.Skip();
                return null;
        }
    }

    /// <summary>Null for nothing.</summary>
    public static Dictionary<string, object?>? ReadMap(ref MessagePackReader reader)
    {
        if (reader.TryReadNil())
        {
            return null;
        }

        // Counts the nesting and throws when it is too deep, before the recursion can exhaust the
        // stack. The step is taken back at the end, so that neighbours don't count as nested.
        MessagePackSecurity.UntrustedData.DepthStep(ref reader);
        var map = new Dictionary<string, object?>();
        for (var count = reader.ReadMapHeader(); count > 0; count--)
        {
            // Of two equal keys the last one wins.
            map[reader.ReadString() ?? ""] = Read(ref reader);
        }

        reader.Depth--;
        return map;
    }

    private static List<object?> ReadList(ref MessagePackReader reader)
    {
        MessagePackSecurity.UntrustedData.DepthStep(ref reader);
        var list = new List<object?>();
        for (var count = reader.ReadArrayHeader(); count > 0; count--)
        {
            list.Add(Read(ref reader));
        }

        reader.Depth--;
        return list;
    }
}
