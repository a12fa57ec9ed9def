namespace Korvelin.Qel;

/// <summary>A row of the catalogue's tables.</summary>
public abstract class LocalConfigurationBaseEntity(int id, string textId) : IBaseEntity
{
    public int Id => id;

    public string TextId => textId;

    public bool Equals(IBaseEntity? other) => other is not null && other.Id == Id && other.GetType() == GetType();

    public sealed override bool Equals(object? obj) => Equals(obj as IBaseEntity);

    public sealed override int GetHashCode() => Id;

    public sealed override string ToString() => TextId;

    /// <summary>Other tables are read when they are first asked for, on whatever thread: a fault in them spoils only this entry.</summary>
    protected static Lazy<T> Later<T>(Func<T> read) => new(read, LazyThreadSafetyMode.PublicationOnly);
}
