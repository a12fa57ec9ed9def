/*
 * Packs a record as an array with one element per field, or nil for null, and reads it back so
 * that records with fewer or more fields than the type has now still load.
 */
using MessagePack;

namespace Korvelin.Persistence;

/// <summary>Writes and reads records by the places of their fields.</summary>
internal static class PackedRecords
{
    public static void Write(ref MessagePackWriter writer, IPackedRecord? record)
    {
        if (record is null)
        {
            writer.WriteNil();
            return;
        }

        // The header promises FieldCount elements, so WriteField must write exactly one value for
        // each place.
        writer.WriteArrayHeader(record.FieldCount);
        for (var place = 0; place < record.FieldCount; place++)
        {
            record.WriteField(place, ref writer);
        }
    }

    public static IPackedRecord? Read(ref MessagePackReader reader, Type type)
    {
        if (reader.TryReadNil())
        {
            return null;
        }

        MessagePackSecurity.UntrustedData.DepthStep(ref reader);
        // The type needs a parameterless constructor, public or not. With three fields and two
        // stored elements, the third keeps what that constructor gave it.
        var record = (IPackedRecord)Activator.CreateInstance(type, nonPublic: true)!;
        for (var (place, count) = (0, reader.ReadArrayHeader()); place < count; place++)
        {
            if (place < record.FieldCount)
            {
                record.ReadField(place, ref reader);
            }
            else
            {
                reader.Skip();
            }
        }

        reader.Depth--;
        return record;
    }
}
