namespace Korvelin.Persistence;

/// <summary>Whose a stored value is.</summary>
public enum PersistenceScope
{
    /// <summary>Everyone's who plays on this machine.</summary>
    Device = 0,

    User = 1,
}
