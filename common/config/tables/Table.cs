namespace Korvelin.Configuration;

public interface ITable
{
    void Read(string address);
}

/// <summary>Rows by their keys, in the order of their file.</summary>
public abstract class Table<KeyType, EntityType> : OrderedDictionary<KeyType, EntityType>, ITable
    where KeyType : notnull
    where EntityType : class
{
    public void Read(string address)
    {
        foreach (var entity in Application.Content.ReadJson<EntityType[]>(address))
        {
            if (!TryAdd(GetPrimaryKey(entity), entity))
            {
                throw new ContentException(address, $"it has two rows for {GetPrimaryKey(entity)}");
            }
        }
    }

    protected abstract KeyType GetPrimaryKey(EntityType entity);
}
