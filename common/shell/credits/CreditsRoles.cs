using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>What people have done for the game, in the order of the credits.</summary>
[TableSchema("CreditsRoles")]
public sealed class CreditsRoles() : Table<string, CreditsRole>(row => row.Role);

public sealed class CreditsRole
{
    /// <summary>The key of its text.</summary>
    [NamesText]
    public required string Role { get; init; }

    public int Order { get; init; }
}
