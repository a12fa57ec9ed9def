using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>What the opponents in tournaments are called.</summary>
[TableSchema("botNames")]
public sealed class BotNames() : Table<string, BotName>(row => row.Key);

public sealed class BotName
{
    public required string Key { get; init; }
}
