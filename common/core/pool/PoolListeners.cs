namespace Korvelin.Framework.Pooling;

/// <summary>For components of a pooled object, or of one below it.</summary>
public interface IOnPool
{
    /// <summary>The object has been made for a pool. That happens once.</summary>
    void OnPool();
}

public interface IOnSpawn
{
    /// <summary>The object has been handed out and is active.</summary>
    void OnSpawn();
}

public interface IOnDespawn
{
    /// <summary>The object is back in its pool.</summary>
    void OnDespawn();
}
