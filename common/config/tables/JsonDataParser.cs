/*
 * Creates an empty table by reflection, fills it row by row from the JSON text, and lets it check
 * itself once all rows are in. A failure on the way leaves as a TableLoadingException with the
 * table's name, so the loader gets a filled table or none.
 */
namespace Korvelin.Configuration;

/// <summary>Makes a table of its file: a list of rows. It may run on any thread.</summary>
internal static class JsonDataParser
{
    public static ITable Read(TableRuntimeInfo info, IFileReader reader)
    {
        try
        {
            var table = (ITable)Activator.CreateInstance(info.TableType)!;
            // An incompatible table is returned empty and unchecked, and its file is not read.
            if (info.IsCompatible)
            {
                AddRows(table, info, reader.ReadFileAsText(info.FileName));
            }

            return table;
        }
        catch (Exception e)
        {
            throw new TableLoadingException(info.Schema.TableName, e);
        }
    }

    private static void AddRows(ITable table, TableRuntimeInfo info, string json)
    {
        // IFileReader gives an empty text for a missing file, so that case ends here too.
        if (json.Length == 0)
        {
            throw new FormatException($"File \"{info.FileName}\" failed to load!");
        }

        if (Json.Deserialize(json) is not List<object?> rows)
        {
            throw new FormatException($"Failed to deserialize json data! \n json: {json}");
        }

        foreach (var row in rows)
        {
            table.AddRow(row as Dictionary<string, object?> ?? throw new FormatException("One of its rows is no object."));
        }

        table.Check();
    }
}

public sealed class TableLoadingException(string tableName, Exception reason)
    : Exception($"The configuration table \"{tableName}\" failed to load: \"{reason.Message}\"", reason)
{
    public string TableName { get; } = tableName;
}
