namespace Korvelin.Qel;

/// <summary>What every entry of a catalogue has: two of the same kind and number are equal.</summary>
public abstract class LocalBaseEntity(int id, string textId) : IBaseEntity
{
    public int Id => id;

    public string TextId => textId;

    public bool Equals(IBaseEntity? other) => other is not null && other.Id == Id && other.GetType() == GetType();

    public sealed override bool Equals(object? obj) => Equals(obj as IBaseEntity);

    public sealed override int GetHashCode() => Id;

    public sealed override string ToString() => TextId;
}
