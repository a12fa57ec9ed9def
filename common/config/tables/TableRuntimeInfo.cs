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

    /// <summary>Goes by the program file's own lists: to load each class for a look at it would take longer than to read all tables.</summary>
    private static unsafe void AddTables(Assembly assembly, ImmutableArray<TableRuntimeInfo>.Builder found)
    {
        if (!assembly.TryGetRawMetadata(out var metadata, out var length))
        {
            return;
        }

        var reader = new MetadataReader(metadata, length);
        foreach (var type in reader.TypeDefinitions)
        {
            if (IsTable(reader, reader.GetTypeDefinition(type).BaseType))
            {
                found.Add(Of(assembly.ManifestModule.ResolveType(MetadataTokens.GetToken(type))));
            }
        }
    }

    private static bool IsTable(MetadataReader reader, EntityHandle baseType)
    {
        if (baseType.Kind != HandleKind.TypeSpecification)
        {
            return false;
        }

        // Two bytes say that it is a generic class, then comes which.
        var signature = reader.GetBlobReader(reader.GetTypeSpecification((TypeSpecificationHandle)baseType).Signature);
        signature.Offset = 2;
        var generic = signature.ReadTypeHandle();
        var (space, name) = generic.Kind == HandleKind.TypeDefinition
            ? (reader.GetTypeDefinition((TypeDefinitionHandle)generic).Namespace, reader.GetTypeDefinition((TypeDefinitionHandle)generic).Name)
            : (reader.GetTypeReference((TypeReferenceHandle)generic).Namespace, reader.GetTypeReference((TypeReferenceHandle)generic).Name);
        return reader.StringComparer.Equals(name, typeof(Table<,>).Name) && reader.StringComparer.Equals(space, typeof(Table<,>).Namespace!);
    }
}
