using System.Runtime.Serialization;

namespace Korvelin.Rackmoor;

/// <summary>
/// A part of the save whose class only one field of the game knows. It stays as it was read until that field opens it, and a
/// fault in it costs nothing else.
/// </summary>
public sealed class SealedRecord
{
    private object? stored;
    private IRecord? opened;
    private Type? declared;

    /// <summary>Null when there is nothing in it, or nothing that can be read.</summary>
    /// <typeparam name="T">The class, or a base whose <see cref="KnownTypeAttribute"/>s name the classes that may lie here.</typeparam>
    public T? Open<T>() where T : class, IRecord
    {
        if (stored is { } text)
        {
            stored = null;
            try
            {
                Set((T)RecordReader.ReadAlone(typeof(T), text));
            }
            catch (FormatException e)
            {
                Application.Log.Warning($"The saved {typeof(T).Name} can't be read and begins anew: {e.Message}");
            }
        }

        return (T?)opened;
    }

    public void Set<T>(T? record) where T : class, IRecord => (stored, opened, declared) = (null, record, typeof(T));

    internal void Keep(object? text) => (stored, opened) = (text, null);

    internal object? Write() => opened is null ? stored : RecordText.WriteTree(opened, declared!);
}
