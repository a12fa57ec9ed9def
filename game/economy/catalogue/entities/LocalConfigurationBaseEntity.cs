namespace Korvelin.Qel;

/// <summary>A row of the catalogue's tables.</summary>
public abstract class LocalConfigurationBaseEntity(int id, string textId) : LocalBaseEntity(id, textId)
{
    /// <summary>Other tables are read when they are first asked for, on whatever thread: a fault in them spoils only this entry.</summary>
    protected static Lazy<T> Later<T>(Func<T> read) => new(read, LazyThreadSafetyMode.PublicationOnly);
}
