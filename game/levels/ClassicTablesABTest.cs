using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Which players get the classic tables.</summary>
[TableSchema("classicTablesABTest")]
public sealed class ClassicTablesABTest() : Table<string, ClassicTablesABTestEntity>(row => row.Key);

public sealed class ClassicTablesABTestEntity
{
    public required string Key { get; init; }

    public bool Enabled { get; init; }
}

public sealed class ClassicTablesAbTestEntityObserver : EntityObserver<ClassicTablesABTest, ClassicTablesABTestEntity, string>;
