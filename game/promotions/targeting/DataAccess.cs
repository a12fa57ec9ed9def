using System.Text.Json.Serialization;

namespace Korvelin.PromoSystem;

/// <summary>A value of an offer's file. It stands there as it is, or as a tree of questions about the player.</summary>
[JsonConverter(typeof(DataAccessReader))]
public sealed class DataAccess<T>(T value, DataNode? rootNode = null) where T : notnull
{
    /// <summary>As it was found last.</summary>
    public T Value { get; private set; } = value;

    /// <summary>All that it may ask.</summary>
    public IEnumerable<DataNode> Questions => rootNode?.WithAllBelow ?? [];

    public static implicit operator DataAccess<T>(T value) => new(value);

    /// <summary>Asks anew.</summary>
    public T Process()
    {
        if (rootNode?.Resolve() is T found)
        {
            Value = found;
        }

        return Value;
    }
}
