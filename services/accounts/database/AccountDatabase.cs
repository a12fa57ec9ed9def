using Microsoft.Data.Sqlite;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Accounts;

/// <summary>All that the accounts service keeps. What it has confirmed survives whatever happens to the program or the power.</summary>
public sealed class AccountDatabase(ServeOptions options) : IDisposable
{
    private const int DamagedFile = 11;

    private readonly string file = Path.Combine(options.Data, "accounts.db");
    private readonly SemaphoreSlim turn = new(1, 1);
    private SqliteConnection? connection;

    /// <summary>Does something wholly or not at all, and one thing after the other.</summary>
    /// <returns>What the work says, once it is safe on the disk.</returns>
    public async Task<T> Run<T>(Func<Records, T> work)
    {
        await turn.WaitAsync().ConfigureAwait(false);
        try
        {
            connection ??= Open();
            using var transaction = connection.BeginTransaction();
            var result = work(new(connection, transaction));
            transaction.Commit();
            return result;
        }
        catch (SqliteException)
        {
            // The next one begins afresh: the disk may have room again, or another file be in place.
            connection?.Dispose();
            connection = null;
            throw;
        }
        finally
        {
            turn.Release();
        }
    }

    public void Dispose()
    {
        connection?.Dispose();
        turn.Dispose();
    }

    private SqliteConnection Open()
    {
        var opened = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        try
        {
            opened.Open();
            using var command = opened.CreateCommand();
            command.CommandText = Schema.Text;
            command.ExecuteNonQuery();
            command.CommandText = "PRAGMA quick_check(1)";
            return command.ExecuteScalar() is "ok" ? opened : throw new SqliteException($"{file} is damaged", DamagedFile);
        }
        catch
        {
            opened.Dispose();
            throw;
        }
    }
}
