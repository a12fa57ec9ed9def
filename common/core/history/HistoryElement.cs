namespace Korvelin.Core;

/// <summary>The undo stack of one target: a snapshot for each save, the newest on top.</summary>
public abstract class HistoryElement<TMemento, TTarget>(TTarget target) : IHistoryElement
    where TMemento : Memento<TTarget>
{
    /// <summary>The snapshot taken last or, after one was dropped, the newest that is left.</summary>
    public TMemento? CurrentMemento { get; protected set; }

    public Stack<TMemento> Mementos { get; } = new();

    public TTarget Target { get; set; } = target;

    /// <summary>From the newest to the oldest.</summary>
    public IEnumerator<TMemento> MementosEnumerator => Mementos.GetEnumerator();

    public bool HasMementos() => Mementos.Count > 0;

    public virtual void SaveMemento()
    {
        CurrentMemento = Capture();
        Mementos.Push(CurrentMemento);
    }

    public virtual void DeletePreviousMemento()
    {
        if (HasMementos())
        {
            Mementos.Pop();
            CurrentMemento = HasMementos() ? Mementos.Peek() : null;
        }
    }

    public virtual void LoadPreviousMemento()
    {
        DeletePreviousMemento();

        // With nothing before the newest snapshot the target stays as it is.
        if (HasMementos())
        {
            CurrentMemento?.LoadToTarget();
        }
    }

    public virtual void ClearMementos() => Mementos.Clear();

    public void RewriteMemento()
    {
        DeletePreviousMemento();
        SaveMemento();
    }

    /// <summary>Takes a snapshot of the target's present state.</summary>
    protected abstract TMemento Capture();
}
