namespace Korvelin.Framework.Pooling;

/// <summary>A template's own wishes for its pool: one of its settings.</summary>
public sealed class PoolSettings
{
    public int poolSize = 1;

    /// <summary>At this many copies the one that has been out longest is taken back for the next. 0 or less: no limit.</summary>
    public int maxPoolSize = -1;

    public int PoolSize => poolSize;

    public int MaxPoolSize => maxPoolSize;
}
