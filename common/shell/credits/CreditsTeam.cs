/*
 * Holds the team by name; each member stores only the key of a role, and RoleRef looks up its row
 * on each read.
 */
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Who has made the game.</summary>
[TableSchema("CreditsTeam")]
public sealed class CreditsTeam() : Table<string, CreditsTeamEntity>(row => row.Name);

public sealed class CreditsTeamEntity
{
    public required string Name { get; init; }

    [NamesRow<CreditsRoles>]
    public string Role { get; init; } = "";

    public CreditsRole RoleRef => ConfigurationService.Get<CreditsRoles>()[Role];
}
