/*
 * Keeps only the key and looks the row up at each access, so after a reload of the tables it gives
 * the new row.
 */
namespace Korvelin.Configuration;

/// <summary>Knows one row of a table.</summary>
public abstract class EntityObserver<TableType, EntityType, KeyType> : DataAsset
    where TableType : Table<KeyType, EntityType>
    where EntityType : class
    where KeyType : notnull
{
    public required KeyType entityKey;

    public EntityType Entity => Find(ConfigurationService.Get<TableType>());

    /// <summary>
    /// Waits for a load of the table that is under way, where Entity would throw.
    /// </summary>
    public async Task<EntityType> EntityAsync() => Find(await ConfigurationService.GetAsync<TableType>());

    private EntityType Find(TableType table) => table.TryGetValue(entityKey, out var entity)
        ? entity
        : throw new KeyNotFoundException($"Key \"{entityKey}\" is not present in the configuration table \"{TableRuntimeInfo.Of(typeof(TableType)).Schema.TableName}\"!");
}
