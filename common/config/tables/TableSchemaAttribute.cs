namespace Korvelin.Configuration;

/// <summary>Makes a class a table of the game: it is then loaded from "table_" and its name.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class TableSchemaAttribute(string tableName, string version = "1.0.2", DataSourceType dataType = DataSourceType.Legacy) : Attribute
{
    public string TableName { get; } = tableName;

    public Version SchemaVersion { get; } = Version.Parse(version);

    public DataSourceType DataType { get; } = dataType;
}

public enum DataSourceType
{
    Legacy,
    LiveOps,
}

/// <summary>Which tables this game can read.</summary>
public static class SchemaVersionManager
{
    private static readonly Version MinimumCompatibleGeneratorVersion = new(0, 4, 0);
    private static readonly Version MaxCompatibleGeneratorVersion = new(2, 0, 0);

    public static bool IsCompatibleVersion(Version versionToCompare) =>
        versionToCompare >= MinimumCompatibleGeneratorVersion && versionToCompare < MaxCompatibleGeneratorVersion;
}
