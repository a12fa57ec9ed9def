using System.Collections.Immutable;

namespace Korvelin.Persistence;

/// <summary>What reading a save found besides its values.</summary>
internal enum SaveCondition
{
    Whole,

    /// <summary>The last one is damaged: the one before it counts.</summary>
    OlderCopy,

    /// <summary>Nothing of it can be read.</summary>
    Lost,
}

/// <summary>
/// One save, in a file and the one that was written before it. At every moment one of them is whole: a write that breaks off
/// leaves the save as it was before or after it.
/// </summary>
/// <param name="disk">Does the steps.</param>
/// <param name="path">The path of both without the letter that tells them apart.</param>
/// <param name="password">With which they are encrypted.</param>
internal sealed class SaveFile(Disk disk, string path, string password)
{
    public const char SaveSuffix = 's';
    public const char BackupSuffix = 'b';

    private readonly string save = path + SaveSuffix;
    private readonly string backup = path + BackupSuffix;
    private readonly string next = path + ".new";
    private readonly string folder = Path.GetDirectoryName(path)!;

    public string Name => save;

    /// <summary>What is damaged is kept under another name, and never takes the place of a whole copy.</summary>
    /// <exception cref="IOException">The disk doesn't give it out.</exception>
    public ImmutableSortedDictionary<string, byte[]> Read(out SaveCondition condition)
    {
        DropUnfinished();

        // An earlier game has found the damage, and ended before it wrote anything.
        condition = !File.Exists(save) && File.Exists(backup) && File.Exists(GetKeptName(save, 1)) ? SaveCondition.Lost : SaveCondition.Whole;
        foreach (var file in new[] { save, backup })
        {
            if (!File.Exists(file))
            {
                continue;
            }

            try
            {
                var values = SaveBytes.Read(File.ReadAllBytes(file), password);
                condition = condition == SaveCondition.Lost ? SaveCondition.OlderCopy : condition;
                return values;
            }
            catch (FormatException e)
            {
                var kept = FindFreeName(file);
                disk.Rename(file, kept);
                condition = SaveCondition.Lost;
                Application.Log.Warning($"The save {file} is damaged and kept as {kept}: {e.Message}");
            }
        }

        return ImmutableSortedDictionary.Create<string, byte[]>(StringComparer.Ordinal);
    }

    public void Write(ImmutableSortedDictionary<string, byte[]> values)
    {
        if (values.IsEmpty)
        {
            Delete();
            return;
        }

        disk.Create(next);
        disk.Fill(next, SaveBytes.Write(values, password));
        if (File.Exists(save))
        {
            disk.Rename(save, backup);
        }

        disk.Rename(next, save);
        disk.FlushFolder(folder);
    }

    /// <summary>The older one first: else it would be back after a kill in between.</summary>
    private void Delete()
    {
        foreach (var file in new[] { backup, save }.Where(File.Exists))
        {
            disk.Delete(file);
            disk.FlushFolder(folder);
        }
    }

    private void DropUnfinished()
    {
        try
        {
            if (File.Exists(next))
            {
                disk.Delete(next);
            }
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            // Nobody reads it, and the next write begins it anew.
        }
    }

    private static string GetKeptName(string file, int number) => $"{file}.damaged{number}";

    private static string FindFreeName(string file)
    {
        for (var i = 1; ; i++)
        {
            var name = GetKeptName(file, i);
            if (!File.Exists(name))
            {
                return name;
            }
        }
    }
}
