using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Rackmoor.Services.Host;

/// <summary>Reads and writes within one transaction. Values in the braces of a text become parameters, never part of it.</summary>
public sealed class Records(SqliteConnection connection, SqliteTransaction transaction)
{
    /// <returns>How many records have changed.</returns>
    public int Change(FormattableString text)
    {
        using var command = Create(text);
        return command.ExecuteNonQuery();
    }

    public T? Find<T>(FormattableString text, Func<SqliteDataReader, T> read) => FindAll(text, read).FirstOrDefault();

    public List<T> FindAll<T>(FormattableString text, Func<SqliteDataReader, T> read)
    {
        using var command = Create(text);
        using var rows = command.ExecuteReader();
        var found = new List<T>();
        while (rows.Read())
        {
            found.Add(read(rows));
        }

        return found;
    }

    private SqliteCommand Create(FormattableString text)
    {
        var names = Enumerable.Range(1, text.ArgumentCount).Select(number => $"$v{number}").ToArray<object>();
        var command = new SqliteCommand(string.Format(CultureInfo.InvariantCulture, text.Format, names), connection, transaction);
        for (var index = 0; index < names.Length; index++)
        {
            command.Parameters.AddWithValue((string)names[index], text.GetArgument(index) ?? DBNull.Value);
        }

        return command;
    }
}
