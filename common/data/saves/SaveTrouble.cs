namespace Korvelin.Persistence;

/// <summary>What the player should know about his saves.</summary>
public enum SaveTrouble
{
    /// <summary>The last save was damaged, and the one before it was read.</summary>
    OlderCopy,

    /// <summary>Something of what was saved can't be read and begins anew. The file is kept.</summary>
    Unreadable,

    /// <summary>Nothing can be written now.</summary>
    NotWritten,
}
