using System.Collections;

namespace Korvelin.Rackmoor;

/// <summary>Empties the collections of a record and of all records in it, and leaves the other values.</summary>
internal sealed class CollectionsReset : RecordFields
{
    public override void Record(string name, IRecord record) => record.NameFields(this);

    public override void Sealed(string name, SealedRecord record) => record.Keep(null);

    public override void Collection(string name, ICollection collection)
    {
        if (collection is IDictionary map)
        {
            map.Clear();
        }
        else
        {
            ((IList)collection).Clear();
        }
    }
}
