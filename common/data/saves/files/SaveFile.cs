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

/// <summary>One save, in a file and the one that was written before it.</summary>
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
    private readonly string folder = System.IO.Path.GetDirectoryName(path)!;
    private readonly List<string> damaged = [];

    public string Path => path;

    /// <summary>What is damaged gets another name with the next write, and never takes the place of a whole copy.</summary>
    /// <exception cref="IOException">The disk doesn't give it out.</exception>
    public ImmutableSortedDictionary<string, byte[]> Read(out SaveCondition condition)
    {
        FinishReplacing();
        foreach (var file in new[] { save, backup }.Where(File.Exists))
        {
            try
            {
                var values = SaveBytes.Read(File.ReadAllBytes(file), password);
                condition = damaged.Count > 0 ? SaveCondition.OlderCopy : SaveCondition.Whole;
                return values;
            }
            catch (FormatException e)
            {
                damaged.Add(file);
                Application.Log.Warning($"The save {file} is damaged: {e.Message}");
            }
        }

        condition = damaged.Count > 0 ? SaveCondition.Lost : SaveCondition.Whole;
        return ImmutableSortedDictionary.Create<string, byte[]>(StringComparer.Ordinal);
    }

    /// <summary>Puts the new file beside the old one.</summary>
    public void Prepare(ImmutableSortedDictionary<string, byte[]> values)
    {
        FinishReplacing();
        disk.Create(next);
        disk.Fill(next, SaveBytes.Write(values, password));
        disk.FlushFolder(folder);
    }

    /// <summary>What was prepared takes its place. Broken off at any step, it can be called again.</summary>
    public void Replace()
    {
        if (File.Exists(next))
        {
            foreach (var file in damaged)
            {
                disk.Rename(file, FindFreeName(file));
            }

            damaged.Clear();
            if (File.Exists(save))
            {
                disk.Rename(save, backup);
            }

            disk.Rename(next, save);
        }

        disk.FlushFolder(folder);
    }

    /// <summary>The older one first: else it would be back after a kill in between.</summary>
    public void Delete()
    {
        foreach (var file in new[] { backup, save }.Where(File.Exists))
        {
            disk.Delete(file);
            disk.FlushFolder(folder);
        }
    }

    /// <summary>Only between its two steps the save is missing beside its backup. By then the new file is whole.</summary>
    private void FinishReplacing()
    {
        if (!File.Exists(save) && File.Exists(backup) && File.Exists(next))
        {
            disk.Rename(next, save);
        }
    }

    private static string FindFreeName(string file)
    {
        for (var i = 1; ; i++)
        {
            var name = $"{file}.damaged{i}";
            if (!File.Exists(name))
            {
                return name;
            }
        }
    }
}
