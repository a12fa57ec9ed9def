using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Rackmoor.Services.Reports;

/// <summary>What a question finds, in columns that are as wide as they must be.</summary>
internal sealed class Table
{
    private const int WidestColumn = 120;

    private readonly List<string[]> rows = [];

    public Table(SqliteConnection connection, string sql, params (string Name, object? Value)[] values)
    {
        using var command = new SqliteCommand(sql, connection);
        foreach (var (name, value) in values)
        {
            command.Parameters.AddWithValue(name, value ?? DBNull.Value);
        }

        using var found = command.ExecuteReader();
        rows.Add([.. Enumerable.Range(0, found.FieldCount).Select(found.GetName)]);
        while (found.Read())
        {
            rows.Add([.. Enumerable.Range(0, found.FieldCount).Select(column => Show(Convert.ToString(found.GetValue(column), CultureInfo.InvariantCulture)!))]);
        }
    }

    public bool IsEmpty => rows.Count == 1;

    /// <summary>Columns without a value are left out. Numbers stand on the right.</summary>
    public override string ToString()
    {
        var columns = Enumerable.Range(0, rows[0].Length)
            .Select(column => rows.ConvertAll(row => row[column].Length <= WidestColumn ? row[column] : $"{row[column][..WidestColumn]}…"))
            .Where(column => column.Skip(1).Any(value => value.Length > 0))
            .Select(column =>
            {
                var (width, isNumber) = (column.Max(value => value.Length), column.Skip(1).All(value => value.Length == 0 || char.IsAsciiDigit(value[^1]) || value[^1] == '%'));
                return column.ConvertAll(value => isNumber ? value.PadLeft(width) : value.PadRight(width));
            })
            .ToArray();
        return string.Join('\n', rows.Select((_, row) => string.Join("  ", columns.Select(column => column[row])).TrimEnd()));
    }

    /// <summary>Anybody can report anything. A terminal would obey some of it: that becomes a sign which stands for it.</summary>
    private static string Show(string value) => string.Concat(value.ReplaceLineEndings(" ").Select(letter => char.GetUnicodeCategory(letter) switch
    {
        UnicodeCategory.Control => letter < ' ' ? (char)('\u2400' + letter) : '␡',
        UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator => '�',
        _ => letter,
    }));
}
