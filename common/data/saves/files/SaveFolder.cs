using System.Collections.Immutable;

namespace Korvelin.Persistence;

/// <summary>Writes many saves as one: whenever that breaks off, all of them are old or all are new.</summary>
internal sealed class SaveFolder(Disk disk, SaveNames names)
{
    private const string Password = "list";

    /// <summary>Names the saves of which the new files count already, though some may not have taken their places.</summary>
    private readonly string list = Path.Combine(names.Root, "list");

    /// <exception cref="IOException">Nothing was written.</exception>
    public void Write(IReadOnlyCollection<(SaveFile File, ImmutableSortedDictionary<string, byte[]> Values)> saves)
    {
        Finish();
        foreach (var (file, values) in saves.Where(save => !save.Values.IsEmpty))
        {
            file.Prepare(values);
        }

        (SaveFile File, bool IsDeleted)[] written = [.. saves.Select(save => (save.File, save.Values.IsEmpty))];
        if (written.Length <= 1)
        {
            Replace(written);
            return;
        }

        WriteList(written);
        try
        {
            Replace(written);
            DropList();
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            Application.Log.Warning($"The saves are written, but can't take their places yet: {e.Message}");
        }
    }

    /// <summary>Goes on where a write was broken off after its files had begun to count.</summary>
    /// <exception cref="IOException">Something refuses to take its place.</exception>
    public void Finish()
    {
        if (File.Exists(list))
        {
            Replace(ReadList());
            DropList();
        }
    }

    private static void Replace((SaveFile File, bool IsDeleted)[] saves)
    {
        foreach (var (file, isDeleted) in saves)
        {
            if (isDeleted)
            {
                file.Delete();
            }
            else
            {
                file.Replace();
            }
        }
    }

    private void WriteList((SaveFile File, bool IsDeleted)[] saves)
    {
        var next = list + ".new";
        disk.Create(next);
        disk.Fill(next, SaveBytes.Write(saves.ToImmutableSortedDictionary(save => names.Shorten(save.File.Path), save => save.IsDeleted ? Array.Empty<byte>() : [1], StringComparer.Ordinal), Password));
        disk.Rename(next, list);
        disk.FlushFolder(names.Root);
    }

    /// <summary>Should the list come back after a loss of power, it would name what the next write has only begun.</summary>
    private void DropList()
    {
        disk.Delete(list);
        disk.FlushFolder(names.Root);
    }

    private (SaveFile File, bool IsDeleted)[] ReadList()
    {
        try
        {
            return [.. SaveBytes.Read(File.ReadAllBytes(list), Password).Select(entry => (new SaveFile(disk, names.Lengthen(entry.Key), ""), entry.Value.Length == 0))];
        }
        catch (Exception e) when (e is FormatException or ArgumentException)
        {
            Application.Log.Warning($"The list of saves {list} is damaged: {e.Message}");
            return [];
        }
    }
}
