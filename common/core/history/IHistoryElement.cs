namespace Korvelin.Core;

/// <summary>The undo stack of one thing.</summary>
public interface IHistoryElement
{
    /// <summary>Drops the newest snapshot and puts the thing back to the one before it.</summary>
    void LoadPreviousMemento();

    /// <summary>Drops the newest snapshot.</summary>
    void DeletePreviousMemento();

    void SaveMemento();

    void ClearMementos();

    /// <summary>Replaces the newest snapshot by one of the present state.</summary>
    void RewriteMemento();
}
