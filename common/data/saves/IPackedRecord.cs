using MessagePack;

namespace Korvelin.Persistence;

/// <summary>A record that can be stored as one value: a list of its fields, which are known by their places.</summary>
public interface IPackedRecord
{
    int FieldCount { get; }

    void WriteField(int place, ref MessagePackWriter writer);

    /// <summary>Fields that the stored list lacks keep their value.</summary>
    void ReadField(int place, ref MessagePackReader reader);
}
