using Microsoft.Data.Sqlite;

namespace Rackmoor.Services.Host;

/// <summary>A file in which a server keeps its records. What it has confirmed survives whatever happens to the program or the power.</summary>
public abstract class Database : IDisposable
{
    /// <summary>In seconds. Whoever holds the file longer, as a backup may, must not hold up all players.</summary>
    private const int Patience = 5;

    private readonly string file;
    private readonly SemaphoreSlim turn = new(1, 1);
    private readonly SqliteConnection connection;

    /// <exception cref="IOException">The file can't be used.</exception>
    protected Database(string file, string schema)
    {
        this.file = file;
        connection = new(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false, DefaultTimeout = Patience }.ToString());
        try
        {
            connection.Open();
            Ask($"PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA secure_delete = ON; {schema}");
        }
        catch (SqliteException error)
        {
            connection.Dispose();
            throw new IOException($"{file} can't be used: {error.Message}", error);
        }
    }

    /// <summary>Does something wholly or not at all, and one thing after the other.</summary>
    /// <returns>What the work says, once it is safe on the disk.</returns>
    public async Task<T> Run<T>(Func<Records, T> work)
    {
        await turn.WaitAsync().ConfigureAwait(false);
        try
        {
            using var transaction = connection.BeginTransaction();
            var result = work(new(connection, transaction));
            transaction.Commit();
            return result;
        }
        finally
        {
            turn.Release();
        }
    }

    /// <summary>
    /// Takes what was deleted out of the files as well. It waits for nobody: while another program reads them, a part may stay
    /// until the next time.
    /// </summary>
    public async Task Shred()
    {
        await turn.WaitAsync().ConfigureAwait(false);
        try
        {
            Ask("PRAGMA wal_checkpoint(TRUNCATE)");
        }
        finally
        {
            turn.Release();
        }
    }

    /// <summary>Reads the whole file.</summary>
    /// <exception cref="IOException">It is damaged.</exception>
    public void Check()
    {
        if (Ask("PRAGMA quick_check(1)") is not "ok")
        {
            throw new IOException($"{file} is damaged.");
        }
    }

    public void Dispose()
    {
        connection.Dispose();
        turn.Dispose();
        GC.SuppressFinalize(this);
    }

    private object? Ask(string text)
    {
        using var command = connection.CreateCommand();
        command.CommandText = text;
        return command.ExecuteScalar();
    }
}
