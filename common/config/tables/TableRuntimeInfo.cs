using System.Collections.Immutable;
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Korvelin.Configuration;

/// <summary>A table class and what it says of itself.</summary>
public sealed record TableRuntimeInfo(Type TableType, TableSchemaAttribute Schema)
{
    /// <summary>Every table of the game. Whoever adds a class needs to tell nobody.</summary>
    public static ImmutableArray<TableRuntimeInfo> AllTablesRuntimeInfo { get; } =
    [
        .. from assembly in AppDomain.CurrentDomain.GetAssemblies()
           where assembly == typeof(ITable).Assembly || assembly.GetReferencedAssemblies().Any(name => name.Name == typeof(ITable).Assembly.GetName().Name)
           from type in FindHeirsOfGenerics(assembly)
           where type.IsDefined(typeof(TableSchemaAttribute))
           select Of(type),
    ];

    public string FileName => $"table_{Schema.TableName}.json";

    /// <summary>Else the table stays empty.</summary>
    public bool IsCompatible => Schema.DataType != DataSourceType.Legacy || SchemaVersionManager.IsCompatibleVersion(Schema.SchemaVersion);

    public static TableRuntimeInfo Of(Type tableType) => new(tableType, tableType.GetCustomAttribute<TableSchemaAttribute>()!);

    /// <summary>Goes by the file's own lists: to load every class for a look at it takes several times as long.</summary>
    private static unsafe IEnumerable<Type> FindHeirsOfGenerics(Assembly assembly)
    {
        if (!assembly.TryGetRawMetadata(out var metadata, out var length))
        {
            return [];
        }

        var reader = new MetadataReader(metadata, length);
        return reader.TypeDefinitions
            .Where(type => reader.GetTypeDefinition(type).BaseType.Kind == HandleKind.TypeSpecification)
            .Select(type => assembly.ManifestModule.ResolveType(MetadataTokens.GetToken(type)));
    }
}
