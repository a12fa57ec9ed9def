namespace Korvelin.Rackmoor;

/// <summary>A part of what is saved of the player.</summary>
public interface IRecord
{
    /// <summary>
    /// Names each saved field once, in the order in which the file has them: the same list serves to write, to read and to
    /// empty the record. What is not named here is not saved.
    /// </summary>
    void NameFields(RecordFields fields);
}
