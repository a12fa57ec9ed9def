using System.Collections;

namespace Korvelin.Rackmoor;

/// <summary>What is done with the fields that a record names: they are written, read or emptied.</summary>
public abstract class RecordFields
{
    /// <summary>A number, flag, text, date or name of an enumeration. Returns what the field is to hold.</summary>
    public virtual T Value<T>(string name, T value) where T : notnull => value;

    /// <summary>A value or record that may be missing.</summary>
    public virtual T? Optional<T>(string name, T? value) => value;

    /// <summary>A record within the record.</summary>
    public abstract void Record(string name, IRecord record);

    /// <summary>A record that another copy replaces when it is read.</summary>
    public abstract void Sealed(string name, SealedRecord record);

    /// <summary>A list that another copy replaces when it is read.</summary>
    public virtual void List(string name, IList list)
    {
    }

    /// <summary>A list or map that grows with the player's progress. It is emptied before another player's copy is read.</summary>
    public abstract void Collection(string name, ICollection collection);
}
