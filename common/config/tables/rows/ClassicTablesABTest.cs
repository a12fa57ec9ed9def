/*
 * Keeps on/off rows by their text key, which GetPrimaryKey takes from the row itself; the observer
 * is closed over the same table, row and key types.
 */
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Which players get the classic tables.</summary>
public sealed class ClassicTablesABTest : Table<string, ClassicTablesABTestEntity>
{
    protected override string GetPrimaryKey(ClassicTablesABTestEntity entity) => entity.Key;
}

public sealed class ClassicTablesABTestEntity
{
    public required string Key { get; init; }

    /// <summary>
    /// False unless the row sets it.
    /// </summary>
    public bool Enabled { get; init; }
}

public sealed class ClassicTablesAbTestEntityObserver : EntityObserver<ClassicTablesABTest, ClassicTablesABTestEntity, string>;
