using System.Collections.Immutable;
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Korvelin.Configuration;

/// <summary>A table class and what it says of itself.</summary>
public sealed record TableRuntimeInfo(Type TableType, TableSchemaAttribute Schema)
{
    /// <summary>Every table of the game. Whoever adds a class needs to tell nobody.</summary>
    public static ImmutableArray<TableRuntimeInfo> AllTablesRuntimeInfo { get; } = FindAll();

    public string FileName => $"table_{Schema.TableName}.json";

    /// <summary>Else the table stays empty.</summary>
    public bool IsCompatible => Schema.DataType != DataSourceType.Legacy || SchemaVersionManager.IsCompatibleVersion(Schema.SchemaVersion);

    public static TableRuntimeInfo Of(Type tableType) => new(tableType, tableType.GetCustomAttribute<TableSchemaAttribute>()!);

    private static ImmutableArray<TableRuntimeInfo> FindAll()
    {
        var found = ImmutableArray.CreateBuilder<TableRuntimeInfo>();
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
        {
            AddTables(assembly, found);
        }

        return found.ToImmutable();
    }

    /// <summary>Goes by the file's own lists: to load each class for a look at it takes several times as long.</summary>
    private static unsafe void AddTables(Assembly assembly, ImmutableArray<TableRuntimeInfo>.Builder found)
    {
        if (!assembly.TryGetRawMetadata(out var metadata, out var length))
        {
            return;
        }

        var reader = new MetadataReader(metadata, length);
        if (assembly != typeof(ITable).Assembly && !RefersToTables(reader))
        {
            return;
        }

        foreach (var handle in reader.TypeDefinitions)
        {
            if (reader.GetTypeDefinition(handle).BaseType.Kind == HandleKind.TypeSpecification
                && assembly.ManifestModule.ResolveType(MetadataTokens.GetToken(handle)) is var type
                && type.IsDefined(typeof(TableSchemaAttribute), inherit: false))
            {
                found.Add(Of(type));
            }
        }
    }

    private static bool RefersToTables(MetadataReader reader)
    {
        foreach (var handle in reader.AssemblyReferences)
        {
            if (reader.StringComparer.Equals(reader.GetAssemblyReference(handle).Name, "Common"))
            {
                return true;
            }
        }

        return false;
    }
}
