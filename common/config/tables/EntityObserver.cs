namespace Korvelin.Configuration;

/// <summary>Knows one row of a table.</summary>
public abstract class EntityObserver<TableType, EntityType, KeyType> : DataAsset
    where TableType : Table<KeyType, EntityType>, new()
    where EntityType : class
    where KeyType : notnull
{
    public required KeyType entityKey;

    public EntityType Entity => ConfigurationService.Get<TableType>().TryGetValue(entityKey, out var entity)
        ? entity
        : throw new KeyNotFoundException($"Key \"{entityKey}\" is not present in the configuration table!");
}
