using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Runtime.Serialization;
using static Korvelin.Rackmoor.RecordText;

namespace Korvelin.Rackmoor;

/// <summary>Gives a record's fields what the JSON text holds.</summary>
/// <param name="members">The record in the text.</param>
/// <param name="numbered">Objects that stand in several places, by their number.</param>
internal sealed class RecordReader(Dictionary<string, object?> members, Dictionary<int, object> numbered) : RecordFields
{
    /// <summary>Reads a record that no other one is part of.</summary>
    public static object ReadAlone(Type type, object stored) => new RecordReader([], []).Read(type, stored);

    public void ReadInto(IRecord record)
    {
        Remember(record);
        record.NameFields(this);
    }

    public override T Value<T>(string name, T value) =>
        members.TryGetValue(name, out var stored) && stored is not null ? (T)Read(typeof(T), stored) : value;

    public override T? Optional<T>(string name, T? value) where T : default
    {
        if (!members.TryGetValue(name, out var stored))
        {
            return value;
        }

        return stored is null ? default : (T)Read(Nullable.GetUnderlyingType(typeof(T)) ?? typeof(T), stored);
    }

    public override void Record(string name, IRecord record)
    {
        if (members.TryGetValue(name, out var stored))
        {
            new RecordReader(As<Dictionary<string, object?>>(stored), numbered).ReadInto(record);
        }
    }

    public override void Sealed(string name, SealedRecord record)
    {
        if (members.TryGetValue(name, out var stored))
        {
            record.Keep(stored);
        }
    }

    public override void List(string name, IList list)
    {
        if (members.ContainsKey(name))
        {
            list.Clear();
            Collection(name, list);
        }
    }

    public override void Collection(string name, ICollection collection)
    {
        if (!members.TryGetValue(name, out var stored))
        {
            return;
        }

        if (collection is IDictionary map)
        {
            ReadMap(map, stored);
        }
        else
        {
            ReadList((IList)collection, stored);
        }
    }

    private static T As<T>(object? stored) => stored is T value ? value : throw new FormatException($"There is {stored ?? "nothing"} in place of {typeof(T).Name}.");

    private void Remember(object read)
    {
        if (members.TryGetValue(Id, out var number))
        {
            numbered[As<int>(number)] = read;
        }
    }

    private object Read(Type type, object? stored)
    {
        if (typeof(IRecord).IsAssignableFrom(type) || typeof(IList).IsAssignableFrom(type))
        {
            return ReadObject(type, stored);
        }

        if (type.IsEnum)
        {
            return Enum.TryParse(type, As<string>(stored), out var named) ? named! : throw new FormatException($"{type.Name} has no {stored}.");
        }

        return System.Type.GetTypeCode(type) switch
        {
            TypeCode.Int32 => As<int>(stored),
            TypeCode.Int64 => stored is int small ? (long)small : As<long>(stored),
            TypeCode.Single => stored is int or long ? Convert.ToSingle(stored, CultureInfo.InvariantCulture) : (float)As<double>(stored),
            TypeCode.Boolean => As<bool>(stored),
            TypeCode.String => As<string>(stored),
            _ when type == typeof(TimeSpan) => TimeSpan.TryParseExact(As<string>(stored), "c", CultureInfo.InvariantCulture, out var span) ? span : throw new FormatException($"{stored} is no time span."),
            TypeCode.DateTime => DateTime.Parse(As<string>(stored), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind),
            _ => throw new NotSupportedException($"A record can't hold a {type}."),
        };
    }

    private object ReadObject(Type type, object? stored)
    {
        var map = stored as Dictionary<string, object?>;
        if (map is not null && map.TryGetValue(Reference, out var number))
        {
            return numbered.TryGetValue(As<int>(number), out var known) && type.IsInstanceOfType(known) ? known : throw new FormatException($"There is no object {number}.");
        }

        var read = Activator.CreateInstance(FindClass(type, map), nonPublic: true)!;
        if (read is IRecord record)
        {
            new RecordReader(As<Dictionary<string, object?>>(stored), numbered).ReadInto(record);
        }
        else
        {
            ReadList((IList)read, stored);
        }

        return read;
    }

    /// <summary>The text can name only what the record's class allows: it could create anything else.</summary>
    private static Type FindClass(Type declared, Dictionary<string, object?>? stored)
    {
        var name = stored?.GetValueOrDefault(RecordText.Type) as string;
        var type = declared.GetCustomAttributes<KnownTypeAttribute>(inherit: false).FirstOrDefault(known => known.Type!.FullName == name)?.Type ?? declared;
        return type.IsAbstract ? throw new FormatException($"There is no {declared.Name} of class {name}.") : type;
    }

    private void ReadList(IList list, object? stored)
    {
        if (stored is Dictionary<string, object?> map)
        {
            new RecordReader(map, numbered).Remember(list);
            stored = map.GetValueOrDefault(Elements);
        }

        var (type, elements) = (list.GetType().GetGenericArguments()[0], As<List<object?>>(stored));
        for (var i = 0; i < elements.Count; i++)
        {
            var element = Read(type, elements[i]);
            if (i < list.Count)
            {
                list[i] = element;
            }
            else
            {
                list.Add(element);
            }
        }
    }

    private void ReadMap(IDictionary map, object? stored)
    {
        var types = map.GetType().GetGenericArguments();
        if (types[0] == typeof(string))
        {
            foreach (var (key, value) in As<Dictionary<string, object?>>(stored))
            {
                map[key] = Read(types[1], value);
            }

            return;
        }

        foreach (var entry in As<List<object?>>(stored).Select(As<Dictionary<string, object?>>))
        {
            map[Read(types[0], entry.GetValueOrDefault("Key"))] = Read(types[1], entry.GetValueOrDefault("Value"));
        }
    }
}
