using System.Diagnostics;
using System.Runtime.CompilerServices;
using Npgsql;
using Tests.Services.Accounts;

namespace Tests.Services;

/// <summary>start/to-postgres.sh, as an operator calls it. It runs only where ./test has a PostgreSQL server.</summary>
public sealed class ToPostgresTests
{
    /// <summary>The second line alone would end a table for PostgreSQL.</summary>
    private const string OddName = "Jörg\n\\.\n\t\"猫\" \\N O'Neil";

    [PostgresFact]
    public async Task EachPlayerGoesOnAndNewOnesCountOn()
    {
        using var server = new ServerInside(inFiles: true);
        using var odd = new Device(server, "odd");
        using var other = new Device(server, "other");
        await odd.SignIn();
        await odd.Ask("PUT", "link", new { provider = "apple", credentials = "odd" });
        await odd.SignIn("odd", "apple", OddName);
        await odd.Ask("PUT", "store", Device.Copy(7));
        var copy = await odd.Read("store");
        await other.SignIn();

        var database = CreateDatabase();
        server.MoveTo(database, () =>
        {
            Assert.Equal(0, Move(server.Folder, database));
            Assert.NotEqual(0, Move(server.Folder, database));
        });

        using var oddLater = new Device(server, "odd");
        using var otherLater = new Device(server, "other");
        using var newcomer = new Device(server, "new");
        Assert.Equal("1", (await oddLater.SignIn(odd.LoginToken)).Answer!["uid"]!.GetValue<string>());
        Assert.Equal(OddName, Ask(database, "SELECT name FROM names"));
        Assert.Equal(copy, await oddLater.Read("store"));
        Assert.Equal("2", (await otherLater.SignIn(other.LoginToken)).Answer!["uid"]!.GetValue<string>());
        Assert.Equal("3", (await newcomer.SignIn()).Answer!["uid"]!.GetValue<string>());
    }

    private static string CreateDatabase()
    {
        var name = $"move_{Guid.NewGuid():N}";
        Ask(ServerInside.TestDatabase!, $"CREATE DATABASE {name}");
        return $"{new NpgsqlConnectionStringBuilder(ServerInside.TestDatabase) { Database = name }}";
    }

    private static object? Ask(string database, string text)
    {
        using var connection = new NpgsqlConnection(database);
        connection.Open();
        using var command = new NpgsqlCommand(text, connection);
        return command.ExecuteScalar();
    }

    private static int Move(string folder, string database, [CallerFilePath] string file = "")
    {
        using var process = Process.Start(Path.Combine(Path.GetDirectoryName(file)!, "../../start/to-postgres.sh"), [folder, database]);
        process.WaitForExit();
        return process.ExitCode;
    }

    private sealed class PostgresFactAttribute : FactAttribute
    {
        public PostgresFactAttribute() => Skip =
            ServerInside.TestDatabase is null ? "There is no PostgreSQL server"
            : !File.Exists("/usr/bin/sqlite3") ? "sqlite3 is not installed"
            : null;
    }
}
