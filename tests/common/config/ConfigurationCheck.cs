using System.Collections;
using System.Text.Json;
using System.Text.RegularExpressions;
using Korvelin.Configuration;
using Korvelin.Core;

namespace Tests.Common.Config;

/// <summary>Finds all that is wrong with a table, for whoever edits it.</summary>
internal static class ConfigurationCheck
{
    /// <summary>The game itself reads tables and texts leniently: it forgives a comma after the last row, and no comments.</summary>
    private static readonly JsonSerializerOptions strict = new() { AllowTrailingCommas = true };

    /// <returns>Where a text is not written as it should be: a quote is missing, say. Null: nowhere.</returns>
    public static string? FindSlip(string address, string text)
    {
        try
        {
            JsonSerializer.Deserialize<JsonElement>(text, strict);
            return null;
        }
        catch (JsonException slip)
        {
            return new ContentException(address, ContentJson.Explain(slip)).Message;
        }
    }

    /// <summary>None of a table with a slip.</summary>
    public static IEnumerable<Dictionary<string, object?>> ReadRows(string json) =>
        FindSlip("", json) is null && Json.Deserialize(json) is List<object?> rows ? rows.OfType<Dictionary<string, object?>>() : [];

    public static IEnumerable<string> FindFaults(TableRuntimeInfo info, string json)
    {
        if (FindSlip($"{FetchablesReader.BasePath}/{info.FileName}", json) is { } slip)
        {
            return [slip];
        }

        var table = (ITable)Activator.CreateInstance(info.TableType)!;
        var faults = (Json.Deserialize(json) as List<object?> ?? [null])
            .Select(row => row is Dictionary<string, object?> cells ? FindFault(info, table, cells) : "One of its rows is no object.")
            .OfType<string>()
            .ToArray();
        // Rows that are left out would spoil the whole.
        return (faults.Length > 0 || Try(table.Check) is not { } fault ? faults : [fault])
            .Select(one => one.StartsWith("Row ", StringComparison.Ordinal) ? $"{info.FileName}, r{Shorten(one[1..])}" : $"{info.FileName}: {Shorten(one)}");
    }

    public static IEnumerable<string> FindLost(params Type[] tables) => tables.Select(TableRuntimeInfo.Of).SelectMany(FindLost);

    /// <summary>What it names, and nobody has.</summary>
    public static IEnumerable<string> FindLost(TableRuntimeInfo info) =>
        from column in Column.AllOf(info.TableType.BaseType!.GetGenericArguments()[1])
        let names = column.Names
        where names is not null
        let table = GetTable(info.TableType)
        from key in table.Keys.Cast<object>()
        let value = column.Read(table[key]!)
        from name in value as IEnumerable<object> ?? (value is Array items ? items.Cast<object>() : [value])
        where name is not "" && !names.IsThere(name)
        select $"{info.FileName}, row {Shorten($"{key}")}: there is no {names.Thing} {name}, which \"{column.Name}\" names.";

    public static IDictionary GetTable(Type type) =>
        (IDictionary)typeof(ConfigurationService).GetMethod(nameof(ConfigurationService.Get))!.MakeGenericMethod(type).Invoke(null, null)!;

    /// <summary>Of a cell that it can't read, the game names the column alone.</summary>
    private static string? FindFault(TableRuntimeInfo info, ITable table, Dictionary<string, object?> cells)
    {
        var fault = Try(() => table.AddRow(cells));
        return fault?.StartsWith("Failed to convert field ", StringComparison.Ordinal) == true ? $"Row {string.Join(", ", FindKeyColumns(info).Select(column => cells.GetValueOrDefault(column.Name)))}: {fault}" : fault;
    }

    /// <summary>They come first.</summary>
    private static IEnumerable<Column> FindKeyColumns(TableRuntimeInfo info)
    {
        var types = info.TableType.BaseType!.GetGenericArguments();
        return Column.AllOf(types[1]).Take(types[0] == typeof(string) || types[0].IsPrimitive ? 1 : types[0].GetProperties().Length);
    }

    /// <summary>A key of two columns, "Key { BundleId = 11, ProductId = 3 }", becomes "11, 3".</summary>
    private static string Shorten(string text) => Regex.Replace(text, @"Key \{ (.*?) \}", key => Regex.Replace(key.Groups[1].Value, @"\w+ = ", ""));

    private static string? Try(Action read)
    {
        try
        {
            read();
            return null;
        }
        catch (FormatException fault)
        {
            return fault.Message;
        }
    }
}
